/*
 * Draws the kinds of survey question and sends their answers. Checkbox, radio and rating questions
 * keep the choice in their own state and pass it to `Steps`, which shows them and, where an open
 * question follows, a second step with a text field. An open question on its own uses a form
 * instead. Every path ends in the same completion. With two steps the first answer is already sent
 * on Next, and the final one waits for it.
 */
import { type ReactNode, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import {
  alertSuccess,
  ButtonBigPrimary,
  ButtonsFooterWrapper,
  isFilled,
  ListItemCheckbox,
  ListItemRadio,
  ListItemRate,
  ModalBodyColumn,
  ModalBodyKeyboardAwareScrollView,
  SectionGroup,
  SectionGroupInputText,
  SectionTitle,
  useAction,
  useErrorAlert,
  useForm,
} from '../../components';
import { useScreen } from '../../navigation/useScreen';
import { fetchSurveyAnswerUpdate, type SurveyAnswer } from './surveys';
import type { Survey } from './types';

interface QuestionProps {
  answerId: string;
  data: Survey['data'];
  /** An open question comes after this one. */
  isFollowed: boolean;
}

/** Sends what completes the survey, says thank you and closes it. */
function useCompletion(answerId: string) {
  const intl = useIntl();
  const { close } = useScreen();
  return async (answerData: SurveyAnswer) => {
    // Must come first: if it rejects, there is neither a thank-you nor a close, and the person can
    // try again.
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
 * What remains in `button` goes to the footer's button whole. A prop added to `BodyProps` ends up
 * there too unless it is taken out here.
 */
function Body({ children, isQuestionCentered = false, label, question, ...button }: BodyProps) {
  const intl = useIntl();
  return (
    <ModalBodyColumn>
      <ModalBodyKeyboardAwareScrollView extraScrollHeightIOS={70}>
        <SectionTitle label={question} styleTextAlign={isQuestionCentered ? 'center' : undefined} />
        {children}
      </ModalBodyKeyboardAwareScrollView>
      <ButtonsFooterWrapper>
        <ButtonBigPrimary {...button} label={label ?? intl.formatMessage({ defaultMessage: 'Submit' })} />
      </ButtonsFooterWrapper>
    </ModalBodyColumn>
  );
}

function useAnswerField() {
  const intl = useIntl();
  const label = intl.formatMessage({ defaultMessage: 'Answer' });
  return { iconLeftNameAndroid: 'insert-comment', label, placeholder: label } as const;
}

interface StepsProps extends QuestionProps, Pick<BodyProps, 'isQuestionCentered'> {
  /** Nothing until the person has chosen. */
  answer?: SurveyAnswer['answer'];
  /**
   * A function, so that the options can be disabled while the answer is being sent.
   */
  children: (isDisabled: boolean) => ReactNode;
}

/** A question with given answers, and after it the open one if there is one. */
function Steps({ answer, answerId, children, data, isFollowed, isQuestionCentered }: StepsProps) {
  const intl = useIntl();
  const alertError = useErrorAlert();
  const field = useAnswerField();
  const complete = useCompletion(answerId);
  // Nothing sets this back to false, so there is no return to the first question.
  const [isFollowing, setIsFollowing] = useState(false);
  // May stay empty: the second step doesn't require any text, and an empty string is then sent.
  const [answerFollowing, setAnswerFollowing] = useState('');
  // A ref, because the promise is needed only at submission and shouldn't cause a render. Where
  // there is no second step it stays undefined, and awaiting that passes at once.
  const first = useRef<Promise<void>>(undefined);

  const goOn = () => {
    // Shows the second step without waiting for the network.
    setIsFollowing(true);
    // The `catch` reports a failure and settles the promise, so a failed first send doesn't stop
    // the later submission, which carries the first answer again.
    first.current = fetchSurveyAnswerUpdate({ answerData: { answer }, answerId }).catch(alertError);
  };
  const submit = useAction(async () => {
    // Whichever of the two answers arrives last is the one that the service keeps.
    await first.current;
    // Sends both answers together, because this one replaces the first. A rating of 4 goes out as
    // `answer: 4` on Next, then as `answer: 4` with the text.
    await complete(isFollowing ? { answer, answerFollowing } : { answer });
  });

  if (isFollowing) {
    return (
      <Body isLoading={submit.isRunning} onTap={submit.run} question={data.questionFollowing}>
        <SectionGroupInputText
          {...field}
          isDisabled={submit.isRunning}
          onChange={setAnswerFollowing}
          value={answerFollowing}
        />
      </Body>
    );
  }
  const next = {
    label: intl.formatMessage({ id: 'suite-modal-survey-send-button-next', defaultMessage: 'Next' }),
    onTap: goOn,
  };
  // `next` is spread last so that it replaces `onTap` and sets the label. Where nothing follows,
  // spreading `false` adds nothing and the button submits directly.
  return (
    <Body
      isDisabled={answer === undefined}
      isLoading={submit.isRunning}
      isQuestionCentered={isQuestionCentered}
      onTap={submit.run}
      question={data.question}
      {...(isFollowed && next)}
    >
      {children(submit.isRunning)}
    </Body>
  );
}

/** Any number of the options, also none. */
export function QuestionCheckbox(props: QuestionProps) {
  const { options = [] } = props.data;
  // Starts as an empty list and not as undefined, which `Steps` would take for unanswered; that is
  // how none of the options becomes a valid answer.
  const [keys, setKeys] = useState<readonly string[]>([]);
  // Keys stand in the order of ticking, not of the options: ticking c and then a gives c, a.
  // Unticking c leaves a.
  const toggle = (key: string, isChecked: boolean) =>
    setKeys(isChecked ? [...keys, key] : keys.filter((other) => other !== key));
  return (
    <Steps {...props} answer={keys}>
      {(isDisabled) => (
        <SectionGroup>
          {options.map(({ key, value }, index) => (
            <ListItemCheckbox
              id={key}
              isBorderBottom={index < options.length - 1}
              isChecked={keys.includes(key)}
              isDisabled={isDisabled}
              key={key}
              label={value}
              onChange={toggle}
            />
          ))}
        </SectionGroup>
      )}
    </Steps>
  );
}

/** Exactly one of the options. */
export function QuestionRadioButton(props: QuestionProps) {
  const { options = [] } = props.data;
  // Undefined keeps the button disabled until the first tap. Another tap moves the choice, but
  // nothing clears it.
  const [selectedKey, setSelectedKey] = useState<string>();
  return (
    <Steps {...props} answer={selectedKey}>
      {(isDisabled) => (
        <SectionGroup>
          {options.map(({ key, value }, index) => (
            <ListItemRadio
              isBorderBottom={index < options.length - 1}
              isChecked={key === selectedKey}
              isDisabled={isDisabled}
              key={key}
              label={value}
              onTap={() => setSelectedKey(key)}
            />
          ))}
        </SectionGroup>
      )}
    </Steps>
  );
}

/**
 * The number itself is the answer, so the survey's `options` aren't read.
 */
export function QuestionRating(props: QuestionProps) {
  const [rate, setRate] = useState<number>();
  return (
    <Steps {...props} answer={rate} isQuestionCentered>
      {(isDisabled) => <ListItemRate isDisabled={isDisabled} onRateTap={setRate} value={rate} />}
    </Steps>
  );
}

/**
 * Leaves `isFollowed` aside: this question is a single step and completes the survey.
 */
export function QuestionOpen({ answerId, data }: QuestionProps) {
  const intl = useIntl();
  const field = useAnswerField();
  const complete = useCompletion(answerId);
  // The field has to be called `answer`, because the form's values go to `complete` as the answer
  // data without any mapping.
  const form = useForm({ initial: { answer: '' }, rules: { answer: isFilled } });
  // The button is disabled for a missing answer but not while sending, when it shows that it is
  // loading instead.
  return (
    <Body
      isDisabled={!form.canSubmit && !form.isBusy}
      isLoading={form.isBusy}
      onTap={() => form.submit(complete)}
      question={data.question}
    >
      <SectionGroupInputText
        {...form.input('answer')}
        {...field}
        textErrorAndroid={intl.formatMessage({ defaultMessage: 'Type an {variable}.' }, { variable: field.label })}
      />
    </Body>
  );
}
