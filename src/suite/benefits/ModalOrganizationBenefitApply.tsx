/*
 * Lets a member apply for a benefit with a comment, then shows a success screen in the same modal.
 * `form.submit` runs the request; once it resolves, `isApplied` switches the view and the caller
 * is told through `onApplied`. Closing comes later, when the member taps done, and goes through
 * the survey hook.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { ModalBodyColumn, ModalBodyKeyboardAwareScrollView } from '@/components/bodies/ModalBodyScrollView';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonsFooterWrapper } from '@/components/buttons/ButtonsFooterWrapper';
import { useForm } from '@/components/helpers/useForm';
import { SectionGroupInputTextarea } from '@/components/sections/SectionGroupInputText';
import { triggerHapticFeedback } from '@/platform/haptics';
import { useAppDispatch } from '@/store/store';
import { PaymentSuccess } from '@/suite/payments/PaymentSuccess';
import { useCloseWithSurvey } from '@/suite/surveys/useSurvey';
import { fetchBenefitApply } from './requests';
import type { Benefit } from './types';

interface Props {
  benefit: Benefit;
  /**
   * Called as soon as the application is in, while the success screen is still open, so it
   * shouldn't count on the modal being gone.
   */
  onApplied: () => void;
  organizationId: string;
}

export default function ModalOrganizationBenefitApply({ benefit, onApplied, organizationId }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  // Closing can take a while, so `isClosing` is passed to the success screen to show it.
  const { isRunning: isClosing, run: closeWithSurvey } = useCloseWithSurvey(
    'SURVEY_ANSWER_TRIGGER_TYPE_BENEFIT_APPLY_SUCCESS',
  );
  // One way only: nothing sets it back, so a further application needs the modal opened anew.
  const [isApplied, setIsApplied] = useState(false);
  // No rules are given, so nothing here demands a comment; an empty one is sent as ''.
  const form = useForm({ initial: { comment: '' } });
  const apply = () =>
    form.submit(async ({ comment }) => {
      const userBenefitApplication = { comment, organizationRef: organizationId };
      // The lines below wait for this. If it rejects, there is no haptic feedback, no success
      // screen and no `onApplied`, and the form stays in view.
      await dispatch(fetchBenefitApply({ benefitId: benefit.id, userBenefitApplication }));
      triggerHapticFeedback('notificationSuccess');
      setIsApplied(true);
      onApplied();
    });

  // Has to come after all the hooks above, since React needs them called in the same order on each
  // render.
  if (isApplied) {
    // The text promises an email only when the benefit has confirmation emails turned on.
    return (
      <PaymentSuccess
        isClosing={isClosing}
        onDone={() => closeWithSurvey()}
        text={
          benefit.confirmationEmailEnabled
            ? intl.formatMessage({
                id: 'suite-modal-organization-benefit-apply-success-text',
                defaultMessage:
                  'The benefit application is successfully submitted. The confirmation email is on its way.',
              })
            : intl.formatMessage({ defaultMessage: 'The benefit application is successfully submitted.' })
        }
        title={intl.formatMessage({ defaultMessage: 'Good job!' })}
      />
    );
  }
  const comment = intl.formatMessage({
    id: 'suite-modal-organization-benefit-apply-note',
    defaultMessage: 'Comment',
  });
  // `isBusy` both disables the button and shows it loading, so a second tap can't send the
  // application twice while the first is on its way.
  return (
    <ModalBodyColumn>
      <ModalBodyKeyboardAwareScrollView>
        <SectionGroupInputTextarea
          {...form.input('comment')}
          header={benefit.title}
          headerIsLarge
          hideMarginTop
          label={comment}
          placeholder={comment}
          textHelper={intl.formatMessage({
            id: 'suite-modal-organization-benefit-apply-description',
            defaultMessage: 'Provide additional information for the benefit application, or ask any questions.',
          })}
        />
      </ModalBodyKeyboardAwareScrollView>
      <ButtonsFooterWrapper>
        <ButtonBigPrimary
          isDisabled={form.isBusy}
          isLoading={form.isBusy}
          label={intl.formatMessage({ defaultMessage: 'Submit' })}
          onTap={apply}
        />
      </ButtonsFooterWrapper>
    </ModalBodyColumn>
  );
}
