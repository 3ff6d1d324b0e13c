/*
 * Draws the four kinds of survey question. Those with given answers hold the choice in their own
 * state and hand it to `SurveySteps`, which sends it and asks a following question if there is
 * one. The open question has no such second step: it uses a form and `SurveyBody` directly, and
 * completes the survey by itself.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useForm } from '@/components/helpers/useForm';
import { ListItemCheckbox } from '@/components/list-items/ListItemCheckbox';
import { ListItemRadio } from '@/components/list-items/ListItemRadio';
import { ListItemRate } from '@/components/list-items/ListItemRate';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionGroupInputText } from '@/components/sections/SectionGroupInputText';
import { isFilled } from '@/utils/checks';
import { type QuestionProps, SurveyBody, SurveySteps, useAnswerField, useCompletion } from './SurveySteps';

/** Any number of the options, also none. */
export function QuestionCheckbox(props: QuestionProps) {
  // A survey may come without options; the list is then empty.
  const { options = [] } = props.data;
  const [keys, setKeys] = useState<readonly string[]>([]);
  // A ticked key goes to the end, so the array keeps the order of ticking: with a and b ticked,
  // unticking a and ticking it again gives b, a.
  const toggle = (key: string, isChecked: boolean) =>
    setKeys(isChecked ? [...keys, key] : keys.filter((other) => other !== key));
  // An empty array is still an answer, not undefined, so the button works before anything is
  // ticked.
  return (
    <SurveySteps {...props} answer={keys}>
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
    </SurveySteps>
  );
}

/** Exactly one of the options. */
export function QuestionRadioButton(props: QuestionProps) {
  const { options = [] } = props.data;
  // Undefined until the first tap, which keeps the button disabled. A later tap replaces the key,
  // and none takes it back.
  const [selectedKey, setSelectedKey] = useState<string>();
  return (
    <SurveySteps {...props} answer={selectedKey}>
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
    </SurveySteps>
  );
}

export function QuestionRating(props: QuestionProps) {
  // Starts undefined and not at a number, since any number would count as a given answer and
  // enable the button.
  const [rate, setRate] = useState<number>();
  return (
    <SurveySteps {...props} answer={rate} isQuestionCentered>
      {(isDisabled) => <ListItemRate isDisabled={isDisabled} onRateTap={setRate} value={rate} />}
    </SurveySteps>
  );
}

export function QuestionOpen({ answerId, data }: QuestionProps) {
  const intl = useIntl();
  const field = useAnswerField();
  const complete = useCompletion(answerId);
  // A text of blanks alone doesn't pass `isFilled`, but one that passes is sent as typed, with its
  // outer spaces.
  const form = useForm({ initial: { answer: '' }, rules: { answer: isFilled } });
  // During a send the button shows that it is loading and isn't disabled as well. The form's
  // values already have the shape of a `SurveyAnswer`, so `complete` can take them as they are.
  return (
    <SurveyBody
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
    </SurveyBody>
  );
}
