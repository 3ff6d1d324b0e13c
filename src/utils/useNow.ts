import { useEffect, useState } from 'react';
import { convertFromMinToMsec } from './units';

interface Subscriber {
  due: number;
  intervalMsec: number;
  notify: (now: number) => void;
}

const subscribers = new Set<Subscriber>();
let timer: ReturnType<typeof setTimeout> | undefined;

/** On the clock's own marks, so that every text which changes by the minute changes at once. */
const getNextDue = (now: number, intervalMsec: number) => (Math.floor(now / intervalMsec) + 1) * intervalMsec;

function tick() {
  const now = Date.now();
  for (const subscriber of subscribers) {
    if (subscriber.due > now) continue;
    subscriber.due = getNextDue(now, subscriber.intervalMsec);
    subscriber.notify(now);
  }
  schedule();
}

function schedule() {
  clearTimeout(timer);
  if (subscribers.size === 0) return;
  const due = Math.min(...Array.from(subscribers, (subscriber) => subscriber.due));
  timer = setTimeout(tick, due - Date.now());
}

function subscribe(intervalMsec: number, notify: (now: number) => void) {
  const subscriber = { due: getNextDue(Date.now(), intervalMsec), intervalMsec, notify };
  subscribers.add(subscriber);
  schedule();
  return () => {
    subscribers.delete(subscriber);
    schedule();
  };
}

/** The present as state: a component that shows it, or compares with it, renders again as the time passes. */
export function useNow(intervalMsec = convertFromMinToMsec(1)) {
  const [now, setNow] = useState(Date.now);
  useEffect(() => subscribe(intervalMsec, setNow), [intervalMsec]);
  return now;
}
