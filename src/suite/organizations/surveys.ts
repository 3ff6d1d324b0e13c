import { useEffect, useEffectEvent, useState } from 'react';
import { useAction } from '../../components';
import { useIsInView, useScreen } from '../../navigation/useScreen';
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

export interface SurveyAnswer {
  /** Keys of options, one key, a rating or a text, as the kind of the survey asks. */
  answer?: number | string | readonly string[];
  answerFollowing?: string;
}

export const fetchSurveyAnswerUpdate = plain({
  method: 'POST',
  path: ({ answerId }: { answerData: SurveyAnswer; answerId: string }) => `/surveys/v1.0/answers/${answerId}`,
  body: ({ answerData }) => ({ answerData }),
  answer: 'ignored',
});

/** What the service wants to ask the person now; nothing when it doesn't, or can't be reached. */
async function fetchSurveyDue(triggerType: SurveyTrigger) {
  const { answerId, survey } = await fetchSurveyGet({ triggerType }).catch(() => ({ answerId: '', survey: undefined }));
  return survey && knownTypes.includes(survey.type) ? { answerId, survey } : undefined;
}

/**
 * Asks once whoever stays on the page for a moment, if somebody is signed in when it opens; never over a form that
 * they have opened meanwhile. A page that has something to load first says itself when it `isReady`.
 */
export function useSurveyOnOpening(triggerType: SurveyTrigger, isReady?: boolean) {
  const { openModal } = useScreen();
  const store = useAppStore();
  const [isSignedIn] = useState(() => Boolean(store.getState().settingsReducers.userRef));
  const [isAsked, setIsAsked] = useState(false);
  const [due, setDue] = useState<Awaited<ReturnType<typeof fetchSurveyDue>>>();
  const isInView = useIsInView();
  const isTime = (isReady ?? isSignedIn) && isInView && !isAsked;
  const ask = useEffectEvent(async () => {
    setIsAsked(true);
    setDue(await fetchSurveyDue(triggerType));
  });
  useEffect(() => {
    if (!isTime) return undefined;
    const timer = setTimeout(ask, WAIT_MSEC);
    return () => clearTimeout(timer);
  }, [isTime]);
  const show = useEffectEvent(() => {
    if (due) openModal('ModalSurveySend', due);
    setDue(undefined);
  });
  useEffect(() => {
    if (due && isInView) show();
  }, [due, isInView]);
}

/** Closes a modal that has done its work, and asks over the page below it how that went. */
export function useCloseWithSurvey(triggerType: SurveyTrigger) {
  const { close, openModal } = useScreen();
  return useAction(async () => {
    const due = await fetchSurveyDue(triggerType);
    await close(due && (() => openModal('ModalSurveySend', due)));
  });
}
