/*
 * Supplies what a form for a visitor's details needs: empty values, rules, the inputs and the
 * conversion for sending. A screen spreads `visitorInitial` and `visitorRules` into its own
 * `useForm`, hands that form to `VisitorFields`, and on submit passes the values through
 * `getVisitor`.
 */
import type { useForm } from '@/components/helpers/useForm';
import { InputPhoneNumber } from '@/components/inputs/InputPhoneNumber';
import { SectionGroupInputEmail } from '@/components/sections/SectionGroupInputText';
import { NameFields } from '@/suite/account/profile/NameFields';
import { isEmailFilledAndValid, isFilled, isPhoneNumberEmptyOrValid } from '@/utils/checks';

export const visitorInitial = { email: '', name: '', phoneNumber: '', surname: '' };

type VisitorValues = typeof visitorInitial;

/** In the order in which invalid fields get the focus. */
export const visitorRules = {
  name: isFilled,
  email: isEmailFilledAndValid,
  phoneNumber: isPhoneNumberEmptyOrValid,
};

/**
 * Renames the form's values to the names a visit request carries. Names and phone number lose
 * outer spaces, so ' Ann ' becomes 'Ann'; the email goes on as typed.
 */
export const getVisitor = ({ email, name, phoneNumber, surname }: VisitorValues) => ({
  visitorEmail: email,
  visitorName: name.trim(),
  visitorPhoneNumber: phoneNumber.trim(),
  visitorSurname: surname.trim(),
});

interface Props {
  /**
   * Just these two members are used, so the request form, which holds a host besides, fits too.
   */
  form: Pick<ReturnType<typeof useForm<VisitorValues>>, 'input' | 'isValid'>;
  /** Says what the address is for. */
  textEmail: string;
}

/** Who comes, and where the mail with the code goes. */
export function VisitorFields({ form, textEmail }: Props) {
  return (
    <>
      <NameFields form={form} isOfSomebodyElse />
      <SectionGroupInputEmail
        {...form.input('email')}
        autoComplete="off"
        footer={textEmail}
        iconLeftNameAndroid="email"
        isRequired
      />
      <InputPhoneNumber {...form.input('phoneNumber')} isOfSomebodyElse />
    </>
  );
}
