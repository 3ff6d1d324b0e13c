import { useEffect, useEffectEvent } from 'react';
import { useScreen } from '../../navigation/useScreen';
import { plain } from '../../store/request';
import { useAppStore } from '../../store/store';
import type { Survey } from './types';

const WAIT_MSEC = 1000;

type SurveyTrigger = `SURVEY_ANSWER_TRIGGER_TYPE_${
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
  path: () => '/surveys/v1.0',
  query: ({ triggerType }: { triggerType: SurveyTrigger }) => ({ triggerType }),
  answer: (body: { answerId: string; survey?: Survey }) => body,
});

/** What the service wants to ask the person now; nothing when it doesn't, or can't be reached. */
export async function fetchSurveyDue(triggerType: SurveyTrigger) {
  const { answerId, survey } = await fetchSurveyGet({ triggerType }).catch(() => ({ answerId: '', survey: undefined }));
  return survey && knownTypes.includes(survey.type) ? { answerId, survey } : undefined;
}

/** Asks whoever is signed in and stays on the page for a moment. */
export function useSurveyOnOpening(triggerType: SurveyTrigger) {
  const { openModal } = useScreen();
  const store = useAppStore();
  const ask = useEffectEvent(async () => {
    const due = await fetchSurveyDue(triggerType);
    if (due) openModal('ModalSurveySend', due);
  });
  useEffect(() => {
    if (!store.getState().settingsReducers.userRef) return undefined;
    const timer = setTimeout(ask, WAIT_MSEC);
    return () => clearTimeout(timer);
  }, [store]);
}
