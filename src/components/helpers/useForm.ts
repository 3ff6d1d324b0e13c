import isEqual from 'fast-deep-equal';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { afterPress } from '@/platform/after-press';
import { isAnswerLost } from '@/store/errors';
import type { Edit } from '@/utils/changes';
import { isFilled } from '@/utils/checks';
import { getKeys } from '@/utils/keys';
import { useUnsavedWork } from '../nav-bars/ScreenFrame';
import { animateEaseInEaseOutIOS } from './animateEaseInEaseOutIOS';
import { useErrorAlert } from './useErrorAlert';
import { useIsOpen } from './useIsOpen';

/** Whether the field's value is valid; fields may depend on each other. */
type Rule<Values, Key extends keyof Values> = (value: Values[Key], values: Values) => boolean;
type Rules<Values> = { [Key in keyof Values]?: Rule<Values, Key> };
type FlagKey<Values> = { [Key in keyof Values]: Values[Key] extends boolean ? Key : never }[keyof Values];
type TextKey<Values> = { [Key in keyof Values]: Values[Key] extends string ? Key : never }[keyof Values];

/** Fields that aren't valid. */
type Invalid<Values> = ReadonlySet<keyof Values>;

interface FormOptions<Values> {
  /** Read once. */
  initial: Values;
  /** Leaves the focus where it is when a field is found invalid. */
  isFocusKept?: boolean;
  /** By a field that shows or hides others: those that say at once what is wrong with them when they are back. */
  rechecks?: { [Key in keyof Values]?: readonly (keyof Values)[] };
  /** What the form edits, if it isn't a new one. Read once, too. */
  record?: object;
  /** In the order in which invalid fields get the focus. */
  rules?: Rules<Values>;
}

interface FormState<Values> {
  invalid: Invalid<Values>;
  /** While the form is being sent, or waits for an upload to be sent. */
  isBusy: boolean;
  record: object | undefined;
  /** What the service said of fields that it refused. */
  refusals: ReadonlyMap<keyof Values, string>;
  /** The values as nobody has changed them yet. */
  start: Values;
  values: Values;
}

type Change<Values> = Partial<Values> | ((values: Values) => Partial<Values>);

interface Focusable {
  focus: () => void;
}

function passes<Values, Key extends keyof Values>(rules: Rules<Values>, key: Key, values: Values): boolean {
  return rules[key]?.(values[key], values) ?? true;
}

function getInvalid<Values>(rules: Rules<Values>, values: Values): Invalid<Values> {
  return new Set(getKeys(rules).filter((key) => !passes(rules, key, values)));
}

/**
 * Nobody may have touched it yet, but nothing else would say why the form can't be sent; Android's forms say so when they
 * are sent. What is missing is no mistake yet.
 */
const getInvalidAtStart = <Values>(rules: Rules<Values>, values: Values): Invalid<Values> =>
  new Set(
    Platform.OS === 'android'
      ? []
      : [...getInvalid(rules, values)].filter((key) => isFilled(String(values[key] ?? ''))),
  );

function pick<Values extends object>(values: Partial<Values>, isPicked: (key: keyof Values) => boolean) {
  const picked = getKeys(values).filter(isPicked);
  return Object.fromEntries(picked.map((key) => [key, values[key]])) as Partial<Values>;
}

/** Those that begin meanwhile, too. */
async function waitForAll(uploads: ReadonlySet<Promise<boolean>>): Promise<boolean> {
  if (!uploads.size) return true;
  const areStored = await Promise.all(uploads);
  return areStored.every(Boolean) && waitForAll(uploads);
}

async function attempt(run: () => unknown, onError: (error: unknown) => void) {
  try {
    await run();
  } catch (error) {
    onError(error);
  }
}

/**
 * A form's values and checks. A field is checked when the person leaves it, and, except on Android, at the start if
 * something stands in it; it counts as valid again while they type. Sending checks all of them.
 */
export function useForm<Values extends object>({
  initial,
  isFocusKept = false,
  rechecks = {},
  record,
  rules = {},
}: FormOptions<Values>) {
  const [state, setState] = useState<FormState<Values>>(() => ({
    invalid: getInvalidAtStart(rules, initial),
    isBusy: false,
    record,
    refusals: new Map(),
    start: initial,
    values: initial,
  }));
  useUnsavedWork(!isEqual(state.values, state.start));
  // What runs after an upload or a request reads the form as it is then.
  const latest = useRef(state);
  /** Changes that may have been saved, though no answer said so: to put one of them back is a change, too. */
  const unanswered = useRef<Partial<Values>>({});
  const inputs = useRef(new Map<keyof Values, Focusable | null>());
  const [uploads] = useState(() => new Set<Promise<boolean>>());
  const alertError = useErrorAlert();
  const isOpen = useIsOpen();

  const update = (part: Partial<FormState<Values>>) => {
    latest.current = { ...latest.current, ...part };
    setState(latest.current);
  };

  /**
   * Sets values. Their fields count as valid, and so do those whose own rule a new value satisfies. What comes after an
   * upload or a request gives a function, which gets the form as it is then.
   */
  const change = (changed: Change<Values>) => {
    const { invalid, refusals, values } = latest.current;
    const part = typeof changed === 'function' ? changed(values) : changed;
    const next = { ...values, ...part };
    const isStillInvalid = (key: keyof Values) =>
      !(key in part) && (passes(rules, key, values) || !passes(rules, key, next));
    const rechecked = getKeys(part).flatMap((key) => rechecks[key] ?? []);
    update({
      invalid: new Set([
        ...[...invalid].filter(isStillInvalid),
        ...rechecked.filter((key) => !passes(rules, key, next)),
      ]),
      refusals: new Map([...refusals].filter(([key]) => !(key in part))),
      values: next,
    });
  };

  /** Sets values that nobody chose: what the form would have started with, had it been known. */
  const startWith = (late: Change<Values>) => {
    const part = typeof late === 'function' ? late(latest.current.values) : late;
    update({ start: { ...latest.current.start, ...part } });
    change(part);
  };

  const setValidity = (key: keyof Values, isValid: boolean) => {
    const invalid = new Set(latest.current.invalid);
    if (isValid) invalid.delete(key);
    else invalid.add(key);
    update({ invalid });
  };

  const leave = (key: TextKey<Values>) =>
    setValidity(key, passes(rules, key, latest.current.values) && !latest.current.refusals.has(key));

  const focusFirst = (invalid: Invalid<Values>) => {
    const key = [...invalid].find((invalidKey) => inputs.current.get(invalidKey));
    if (key !== undefined && !isFocusKept) inputs.current.get(key)?.focus();
  };

  // A field that the service refused takes the focus only once it can be edited again.
  const focusRefused = useEffectEvent(() => focusFirst(new Set(state.refusals.keys())));
  useEffect(() => {
    if (!state.isBusy) focusRefused();
  }, [state.isBusy]);

  /**
   * Sends the form, unless a field is invalid; a failure is shown, or handed to `onError`.
   * Whoever saves a record hands on the edit: no more is sent of it than what was changed.
   */
  const submit = async (
    send: (values: Values, edit: Edit<Values>) => unknown,
    onError: (error: unknown) => void = alertError,
  ) => {
    if (latest.current.isBusy) return;
    const invalid = getInvalid(rules, latest.current.values);
    update({ invalid, refusals: new Map() });
    if (invalid.size) return focusFirst(invalid);
    update({ isBusy: true });
    // Whoever has closed the form meanwhile doesn't want it sent.
    if ((await waitForAll(uploads)) && isOpen.current) {
      const { record: opened, start, values } = latest.current;
      const changed = pick(values, (key) => !isEqual(values[key], start[key]));
      const putBack = pick(unanswered.current, (key) => !(key in changed));
      await attempt(
        () => send(values, { after: values, before: { ...start, ...putBack }, record: opened }),
        (error) => {
          if (isAnswerLost(error)) Object.assign(unanswered.current, changed);
          onError(error);
        },
      );
    }
    update({ isBusy: false });
  };

  /** The same with the fields of a record, as `getFields` writes them. */
  const submitAs = <Fields extends object>(
    getFields: (values: Values) => Fields,
    send: (fields: Fields, edit: Edit<Fields>) => unknown,
  ) =>
    submit((values, { before, record: opened }) => {
      const after = getFields(values);
      return send(after, { after, before: getFields(before as Values), record: opened });
    });

  const reject = (key: keyof Values, text = '') => {
    update({ refusals: new Map(latest.current.refusals).set(key, text) });
    setValidity(key, false);
  };

  /**
   * `submit` waits for this upload and sends nothing when it fails or answers false. What has failed before that is
   * known to the person, and no longer counts.
   */
  const waitFor = (uploading: Promise<boolean>) => {
    const running = uploading.catch(() => false);
    uploads.add(running);
    void running.then(() => uploads.delete(running));
  };

  // Android's forms let a person try and then show what is missing; the others wait until everything is there.
  const invalid = Platform.OS === 'android' ? state.invalid : getInvalid(rules, state.values);
  // What the service refused may be sent again as it is: the connection may be back.
  const isBlocked = [...invalid].some((key) => !state.refusals.has(key));

  return {
    canSubmit: !state.isBusy && !isBlocked,
    change,
    /** What the service said of the field when it refused it. */
    getRefusal: (key: keyof Values) => state.refusals.get(key),
    /** The properties of the text field that edits `key`. */
    input: (key: TextKey<Values>) => ({
      isDisabled: state.isBusy,
      isValid: !state.invalid.has(key),
      // An error text would push away what is being pressed.
      onBlur: () => afterPress(() => leave(key)),
      onChange: (text: string) => change({ [key]: text } as Partial<Values>),
      ref: (input: Focusable | null) => {
        inputs.current.set(key, input);
      },
      value: String(state.values[key]),
    }),
    isBusy: state.isBusy,
    isValid: (key: keyof Values) => !state.invalid.has(key),
    /** Marks a field that the service refused, with the reason; `submit` then gives it the focus. */
    reject,
    /** The properties of the picker that chooses `key`. */
    select: <Key extends keyof Values>(key: Key) => ({
      isDisabled: state.isBusy,
      onChange: (value: Values[Key]) => change({ [key]: value } as unknown as Partial<Values>),
      selected: state.values[key],
    }),
    startWith,
    submit,
    submitAs,
    /** The properties of the switch that sets `key`, and with it may show or hide other fields. */
    toggle: (key: FlagKey<Values>) => ({
      isChecked: state.values[key] === true,
      isDisabled: state.isBusy,
      onChange: (isChecked: boolean) => {
        animateEaseInEaseOutIOS();
        change({ [key]: isChecked } as Partial<Values>);
      },
    }),
    values: state.values,
    waitFor,
  };
}
