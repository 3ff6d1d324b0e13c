import { QuestionCheckbox, QuestionOpen, QuestionRadioButton, QuestionRating } from './SurveyQuestions';
import type { Survey } from './types';

const questions: Record<string, typeof QuestionOpen> = {
  SURVEY_TYPE_CHECKBOX: QuestionCheckbox,
  SURVEY_TYPE_RADIO_BUTTON: QuestionRadioButton,
  SURVEY_TYPE_RATING: QuestionRating,
};
const followed = '_WITH_FOLLOWING_QUESTION';

/** Asks what the service wants to know; closed without an answer, it sends nothing. */
export default function ModalSurveySend({ answerId, survey }: { answerId: string; survey: Survey }) {
  const { data, type } = survey;
  const Question = questions[type.replace(followed, '')] ?? QuestionOpen;
  return <Question answerId={answerId} data={data} isFollowed={type.endsWith(followed)} />;
}
