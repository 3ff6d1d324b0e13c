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

/** A mark that lies farther ahead than the next one was set before somebody put the device's clock back. */
const isDue = ({ due, intervalMsec }: Subscriber, now: number) => due <= now || due > now + intervalMsec;

function tick() {
  const now = Date.now();
  for (const subscriber of subscribers) {
    if (!isDue(subscriber, now)) continue;
    subscriber.due = getNextDue(now, subscriber.intervalMsec);
    subscriber.notify(now);
  }
  schedule();
}

function schedule() {
  clearTimeout(timer);
  if (subscribers.size === 0) return;
  const now = Date.now();
  const delays = Array.from(subscribers, ({ due, intervalMsec }) => Math.min(due - now, intervalMsec));
  timer = setTimeout(tick, Math.min(...delays));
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
