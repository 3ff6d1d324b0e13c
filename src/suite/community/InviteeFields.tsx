import type { useForm } from '@/components/helpers/useForm';
import { SectionGroupInputEmail } from '@/components/sections/SectionGroupInputText';
import { NameFields } from '@/suite/account/profile/NameFields';
import { isEmailFilledAndValid, isFilled } from '@/utils/checks';

interface Invitee {
  email: string;
  name: string;
  surname: string;
}

export const inviteeInitial: Invitee = { email: '', name: '', surname: '' };
export const inviteeRules = { name: isFilled, email: isEmailFilledAndValid };

interface Props {
  form: Pick<ReturnType<typeof useForm<Invitee>>, 'input' | 'isValid'>;
}

/** Whom an invitation is for, and where it goes. */
export function InviteeFields({ form }: Props) {
  return (
    <>
      <NameFields form={form} isOfSomebodyElse />
      <SectionGroupInputEmail {...form.input('email')} autoComplete="off" iconLeftNameAndroid="email" isRequired />
    </>
  );
}
