import { plain } from '@/store/request';
import type { Survey } from './types';

export type SurveyTrigger = `SURVEY_ANSWER_TRIGGER_TYPE_${
  | 'BENEFIT_APPLY_SUCCESS'
  | 'BOOKING_SUCCESS'
  | 'DESK_BOOKING_SUCCESS'
  | 'EVENT_JOIN_SUCCESS'
  | 'INFORMATION_PAGE_OPEN'
  | 'MEMBERSHIP_PAGE_OPEN'
  | 'SERVICE_APPLY_SUCCESS'
  | 'STREAM_PAGE_OPEN'}`;

const knownTypes = [
  'SURVEY_TYPE_CHECKBOX',
  'SURVEY_TYPE_CHECKBOX_WITH_FOLLOWING_QUESTION',
  'SURVEY_TYPE_OPEN_QUESTION',
  'SURVEY_TYPE_RADIO_BUTTON',
  'SURVEY_TYPE_RADIO_BUTTON_WITH_FOLLOWING_QUESTION',
  'SURVEY_TYPE_RATING',
  'SURVEY_TYPE_RATING_WITH_FOLLOWING_QUESTION',
];

const fetchSurveyGet = plain({
  path: '/surveys/v1.0',
  query: ({ triggerType }: { triggerType: SurveyTrigger }) => ({ triggerType }),
  answer: (body: { answerId?: string; survey?: Survey } | null) => body,
});

export interface SurveyAnswer {
  /** Keys of options, one key, a rating or a text, as the kind of the survey asks. */
  answer?: number | string | readonly string[];
  answerFollowing?: string;
}

export const fetchSurveyAnswerUpdate = plain({
  method: 'POST',
  path: '/surveys/v1.0/answers/:answerId',
  body: ({ answerData }: { answerData: SurveyAnswer }) => ({ answerData }),
  answer: 'ignored',
});

/** What the service wants to ask the person now; nothing when it doesn't, or when its answer is of no use. */
export async function fetchSurveyDue(triggerType: SurveyTrigger) {
  const { answerId, survey } = (await fetchSurveyGet({ triggerType }).catch(() => undefined)) ?? {};
  return answerId && survey && knownTypes.includes(survey.type) ? { answerId, survey } : undefined;
}
