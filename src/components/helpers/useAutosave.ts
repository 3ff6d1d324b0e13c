import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { addUnsavedWork } from '@/platform/unsaved-work';
import { isAnswerLost, toTypedError } from '@/store/errors';
import { animateEaseInEaseOutIOS } from './animateEaseInEaseOutIOS';
import { useErrorAlert } from './useErrorAlert';

/** Changes that follow each other faster are saved together. */
const WAIT_MSEC = 200;

interface Change {
  /** Its field hasn't been left yet: half a number isn't saved. */
  isHeld?: boolean;
  /** Stays when it couldn't be saved, and goes with the next save. What was chosen goes back once it is refused. */
  isTyped?: boolean;
  value: unknown;
}

type Changes<Values> = ReadonlyMap<keyof Values, Change>;
export type FlagKey<Values> = {
  [Key in keyof Values]-?: Values[Key] extends boolean | undefined ? Key : never;
}[keyof Values];

const getValues = <Values>(changes: Changes<Values>) =>
  Object.fromEntries([...changes].map(([key, { value }]) => [key, value])) as Partial<Values>;

/**
 * Values that save themselves, for pages without a button for it. `save` gets only what was changed here and isn't
 * saved yet, one save after the other; everything else follows `stored`.
 */
export function useAutosave<Values extends object>(
  stored: Values,
  save: (changes: Partial<Values>) => Promise<unknown>,
) {
  const alertError = useErrorAlert();
  const [changes, setChanges] = useState<Changes<Values>>(new Map());
  // Whatever waited for its turn or for an answer reads the changes as they are then.
  const latest = useRef(changes);
  const sending = useRef(changes);
  const lastSave = useRef(Promise.resolve());
  /** Why the last save failed: whoever types on is told so once, not at each pause. */
  const toldReason = useRef<string>(undefined);
  /** Changes of which the person knows that they may not have been saved. */
  const [told] = useState(() => new WeakSet<Change>());
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const update = (next: Iterable<[keyof Values, Change]>) => {
    latest.current = new Map(next);
    setChanges(latest.current);
  };

  /** Forgets what was sent, unless it was changed again meanwhile or is to be kept. */
  const settle = (isKept: (change: Change) => boolean) => {
    const sent = sending.current;
    sending.current = new Map();
    update([...latest.current].filter(([key, change]) => sent.get(key) !== change || isKept(change)));
  };

  const send = async () => {
    const ready = new Map([...latest.current].filter(([, { isHeld }]) => !isHeld));
    if (!ready.size) return;
    sending.current = ready;
    await save(getValues(ready)).then(
      () => {
        settle(() => false);
        toldReason.current = undefined;
      },
      (error) => {
        // What may have been saved all the same stays as it was chosen.
        const isLost = isAnswerLost(error);
        const isNews = [...ready.values()].some((each) => !each.isTyped && !(isLost && told.has(each)));
        for (const each of ready.values()) told.add(each);
        settle(({ isTyped = false }) => isTyped || isLost);
        const { type: reason = '' } = toTypedError(error);
        if (isNews || reason !== toldReason.current) alertError(error);
        toldReason.current = reason;
      },
    );
  };
  const sendInTurn = () => {
    lastSave.current = lastSave.current.then(send);
  };
  const sendSoon = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(sendInTurn, WAIT_MSEC);
  };

  const add = (part: Partial<Values>, kind: Omit<Change, 'value'> = {}) => {
    const added = Object.entries(part).map(([key, value]): [keyof Values, Change] => [
      key as keyof Values,
      { ...kind, value },
    ]);
    update([...latest.current, ...added]);
  };
  const withdraw = (key: keyof Values) => update([...latest.current].filter(([changed]) => changed !== key));
  const change = (part: Partial<Values>) => {
    add(part);
    sendSoon();
  };
  const release = () =>
    update([...latest.current].map(([key, each]) => [key, each.isHeld ? { ...each, isHeld: false } : each]));

  // A page that is left takes along what it has changed last; so does the app, which may be ended meanwhile. Only a
  // number waits until it's typed to its end: "1" of "19" would count for every price until then.
  const onLeft = useEffectEvent(({ isForGood }: { isForGood: boolean }) => {
    clearTimeout(timer.current);
    if (isForGood) release();
    if ([...latest.current].some(([key, each]) => sending.current.get(key) !== each)) sendInTurn();
  });
  // Whoever signs in again after a lost session finds the page as it was, with what couldn't be saved then.
  const onBack = useEffectEvent(() => {
    if (latest.current.size) sendInTurn();
  });
  useEffect(() => {
    onBack();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') onLeft({ isForGood: false });
    });
    return () => {
      subscription.remove();
      // What can't be saved now is lost.
      toldReason.current = undefined;
      onLeft({ isForGood: true });
    };
  }, []);

  const isUnsaved = changes.size > 0;
  useEffect(() => (isUnsaved ? addUnsavedWork(() => onLeft({ isForGood: true })) : undefined), [isUnsaved]);

  const values: Values = { ...stored, ...getValues(changes) };
  return {
    /** For controls that set several values, or show one in another form. */
    change,
    /**
     * The properties of the field for `key`; `empty` stands for a value that isn't there. A field that has nothing to
     * hand over, such as an emptied one for a number, leaves what was saved before.
     */
    input: <Key extends keyof Values>(key: Key, empty: NonNullable<Values[Key]>) => ({
      onBlur: () => {
        if (!latest.current.get(key)?.isHeld) return;
        release();
        sendSoon();
      },
      onChange: (value: NonNullable<Values[Key]> | undefined) => {
        if (value === undefined) return withdraw(key);
        const isHeld = typeof value === 'number';
        add({ [key]: value } as unknown as Partial<Values>, { isHeld, isTyped: true });
        // A browser's window may be closed before the field is left.
        if (!isHeld) sendSoon();
      },
      value: values[key] ?? empty,
    }),
    /** The properties of the picker that chooses `key`. */
    select: <Key extends keyof Values>(key: Key) => ({
      onChange: (value: Values[Key]) => change({ [key]: value } as unknown as Partial<Values>),
      selected: values[key],
    }),
    /** The properties of the switch that sets `key`, and with it may show or hide others. */
    toggle: (key: FlagKey<Values>) => ({
      isChecked: values[key] === true,
      onChange: (isChecked: boolean) => {
        animateEaseInEaseOutIOS();
        change({ [key]: isChecked } as Partial<Values>);
      },
    }),
    values,
  };
}
