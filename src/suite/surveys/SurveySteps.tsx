/*
 * Takes a survey from its question to the thanks. `SurveySteps` shows the given answers first;
 * without a following question its button completes the survey at once. With one, the button sends
 * the first answer, turns to the open question, and the last button sends both together.
 * Completing goes through `useCompletion`, which the open question in `SurveyQuestions` shares, as
 * it does the body and the field.
 */
import { type ReactNode, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { ModalBodyColumn, ModalBodyKeyboardAwareScrollView } from '@/components/bodies/ModalBodyScrollView';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonsFooterWrapper } from '@/components/buttons/ButtonsFooterWrapper';
import { alertSuccess } from '@/components/feedback/alerts';
import { useAction } from '@/components/helpers/useAction';
import { useErrorAlert } from '@/components/helpers/useErrorAlert';
import { SectionGroupInputText } from '@/components/sections/SectionGroupInputText';
import { SectionTitle } from '@/components/sections/SectionTitle';
import { useScreen } from '@/navigation/useScreen';
import { fetchSurveyAnswerUpdate, type SurveyAnswer } from './requests';
import type { Survey } from './types';

export interface QuestionProps {
  answerId: string;
  data: Survey['data'];
  /** An open question comes after this one. */
  isFollowed: boolean;
}

/** Sends what completes the survey, says thank you and closes it. */
export function useCompletion(answerId: string) {
  const intl = useIntl();
  const { close } = useScreen();
  // The order matters: if the request fails, the error leaves this function before the thanks and
  // the closing, so the modal stays open with its answer for another try.
  return async (answerData: SurveyAnswer) => {
    await fetchSurveyAnswerUpdate({ answerData, answerId });
    alertSuccess({
      text: intl.formatMessage({
        id: 'suite-alerts-success-feedback-send',
        defaultMessage: 'Thank you for your feedback!',
      }),
    });
    await close();
  };
}

interface BodyProps {
  children: ReactNode;
  isDisabled?: boolean;
  isLoading: boolean;
  isQuestionCentered?: boolean;
  label?: string;
  onTap: () => void;
  question?: string;
}

/**
 * Whatever isn't named here, `isDisabled`, `isLoading` and `onTap`, goes straight to the button,
 * which reads Submit unless a `label` is given.
 */
export function SurveyBody({ children, isQuestionCentered = false, label, question, ...button }: BodyProps) {
  const intl = useIntl();
  return (
    <ModalBodyColumn>
      <ModalBodyKeyboardAwareScrollView>
        <SectionTitle label={question} styleTextAlign={isQuestionCentered ? 'center' : undefined} />
        {children}
      </ModalBodyKeyboardAwareScrollView>
      <ButtonsFooterWrapper>
        <ButtonBigPrimary {...button} label={label ?? intl.formatMessage({ defaultMessage: 'Submit' })} />
      </ButtonsFooterWrapper>
    </ModalBodyColumn>
  );
}

/**
 * The label doubles as the placeholder, and `QuestionOpen` also builds its error text from it.
 */
export function useAnswerField() {
  const intl = useIntl();
  const label = intl.formatMessage({ defaultMessage: 'Answer' });
  return { iconLeftNameAndroid: 'insert-comment', label, placeholder: label } as const;
}

interface StepsProps extends QuestionProps, Pick<BodyProps, 'isQuestionCentered'> {
  /** Nothing until the person has chosen. */
  answer?: SurveyAnswer['answer'];
  children: (isDisabled: boolean) => ReactNode;
}

/** A question with given answers, and after it the open one if there is one. */
export function SurveySteps({ answer, answerId, children, data, isFollowed, isQuestionCentered }: StepsProps) {
  const intl = useIntl();
  const alertError = useErrorAlert();
  const field = useAnswerField();
  const complete = useCompletion(answerId);
  const [isFollowing, setIsFollowing] = useState(false);
  const [answerFollowing, setAnswerFollowing] = useState('');
  // The request that Next started. It stays undefined when there is no following question, and
  // awaiting that costs nothing. A ref is enough, since nothing drawn depends on it.
  const first = useRef<Promise<void>>(undefined);

  // Shows the next question without waiting for the request. The `catch` reports a failure and
  // settles the promise, so a lost first answer doesn't keep `submit` from sending both later.
  const goOn = () => {
    setIsFollowing(true);
    first.current = fetchSurveyAnswerUpdate({ answerData: { answer }, answerId }).catch(alertError);
  };
  const submit = useAction(async () => {
    // Whichever of the two answers arrives last is the one that the service keeps.
    await first.current;
    // The second request repeats the first answer: after a rating of 4 alone it sends 4 and the
    // text together.
    await complete(isFollowing ? { answer, answerFollowing } : { answer });
  });

  // The button isn't disabled for an empty text here, so a person may skip this question;
  // `answerFollowing` is then an empty string.
  if (isFollowing) {
    return (
      <SurveyBody isLoading={submit.isRunning} onTap={submit.run} question={data.questionFollowing}>
        <SectionGroupInputText
          {...field}
          isDisabled={submit.isRunning}
          onChange={setAnswerFollowing}
          value={answerFollowing}
        />
      </SurveyBody>
    );
  }
  const next = {
    label: intl.formatMessage({ id: 'suite-modal-survey-send-button-next', defaultMessage: 'Next' }),
    onTap: goOn,
  };
  // `next` is spread last, so that its `onTap` replaces `submit.run`. When `isFollowed` is false
  // the spread adds nothing and the button submits.
  return (
    <SurveyBody
      isDisabled={answer === undefined}
      isLoading={submit.isRunning}
      isQuestionCentered={isQuestionCentered}
      onTap={submit.run}
      question={data.question}
      {...(isFollowed && next)}
    >
      {children(submit.isRunning)}
    </SurveyBody>
  );
}
