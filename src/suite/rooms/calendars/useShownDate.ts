import { useEffect, useEffectEvent, useState } from 'react';
import { useScreen } from '@/navigation/useScreen';
import { getDateQuerystringFromDate, isDateQuerystringValid } from '@/utils/dates';
import { useNow } from '@/utils/useNow';

/**
 * The day that a calendar shows, and its link with it. It begins with the one that its link asks for, or with today.
 * Whoever goes back to today wants to see the present: `scrollCount` counts how often.
 */
export function useShownDate(asked: string | undefined, timezoneId: string) {
  const { setQuery } = useScreen();
  const today = getDateQuerystringFromDate(useNow(), timezoneId);
  // Until a day is chosen it is today, also for whoever comes back to the page the morning after.
  const [chosen, setChosen] = useState(() => (isDateQuerystringValid(asked) ? asked : undefined));
  const date = chosen ?? today;
  const [scrollCount, setScrollCount] = useState(0);

  const correctLink = useEffectEvent(() => {
    if (asked && asked !== date) setQuery({ date });
  });
  useEffect(() => correctLink(), []);

  const showDate = (next: string) => {
    setChosen(next === today ? undefined : next);
    setQuery({ date: next });
  };
  const showToday = () => {
    showDate(today);
    setScrollCount((count) => count + 1);
  };
  return { date, scrollCount, showDate, showToday, today };
}
