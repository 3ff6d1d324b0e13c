import type { TextInputProps } from 'react-native';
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

/** The return key is that of the address, which may be the form's last field. */
interface Props extends Pick<TextInputProps, 'returnKeyType'> {
  form: Pick<ReturnType<typeof useForm<Invitee>>, 'input' | 'isValid'>;
}

/** Whom an invitation is for, and where it goes. */
export function InviteeFields({ form, ...email }: Props) {
  return (
    <>
      <NameFields form={form} isOfSomebodyElse />
      <SectionGroupInputEmail
        {...form.input('email')}
        {...email}
        autoComplete="off"
        iconLeftNameAndroid="email"
        isRequired
      />
    </>
  );
}
