import { useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';
import { useAction } from '@/components/helpers/useAction';
import { getRoot } from '@/navigation/stacks';
import { useIsInView, useScreen } from '@/navigation/useScreen';
import { useAppStore } from '@/store/store';
import { getIsSignedIn } from '@/suite/people/selectors';
import { fetchSurveyDue, type SurveyTrigger } from './requests';

const WAIT_MSEC = 1000;

/**
 * Asks once whoever stays on the page for a moment, if somebody is signed in when it opens; never over a form that
 * they have opened meanwhile. A page that has something to load first says itself when it `isReady`.
 */
export function useSurveyOnOpening(triggerType: SurveyTrigger, isReady?: boolean) {
  const { openModal } = useScreen();
  const store = useAppStore();
  const [isSignedIn] = useState(() => getIsSignedIn(store.getState()));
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

/** Nobody waits longer in a form for a question that may not even come. */
const LONGEST_WAIT_MSEC = 1000;

const pause = (msec: number) => new Promise<void>((resolve) => setTimeout(resolve, msec));

/** Closes a modal that has done its work, and asks over the page below it how that went. */
export function useCloseWithSurvey(triggerType: SurveyTrigger) {
  const { close, openModal } = useScreen();
  return useAction(async () => {
    const answer = fetchSurveyDue(triggerType);
    await Promise.race([answer, pause(LONGEST_WAIT_MSEC)]);
    await close(async () => {
      const opened = getRoot();
      // Browsers take a form away at once: without a pause the survey would seem to be its next page.
      if (Platform.OS === 'web') await pause(WAIT_MSEC);
      const due = await answer;
      // Never over what they have gone on to.
      if (due && getRoot() === opened) openModal('ModalSurveySend', due);
    });
  });
}
