/*
 * Puts one primary button into the footer bar and derives its state from the form.
 */
import type { useForm } from '../helpers/useForm';
import { ButtonBigPrimary } from './ButtonBigPrimary';
import { ButtonsFooterWrapper } from './ButtonsFooterWrapper';

interface Props {
  form: Pick<ReturnType<typeof useForm>, 'canSubmit' | 'isBusy'>;
  label: string;
  onTap: () => void;
}

/** Sends a form, from the foot of its screen. */
export function FooterSubmit({ form: { canSubmit, isBusy }, label, onTap }: Props) {
  // A busy form shows as loading, not as disabled: with `canSubmit` false and `isBusy` true,
  // `isDisabled` is false.
  return (
    <ButtonsFooterWrapper>
      <ButtonBigPrimary isDisabled={!canSubmit && !isBusy} isLoading={isBusy} label={label} onTap={onTap} />
    </ButtonsFooterWrapper>
  );
}
