import { randomUUID, webcrypto } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { createContext, Script } from 'node:vm';
import { createTimers } from './timers';

export type Platform = 'android' | 'ios';

type Answer<Value, Question = void> = Value | ((question: Question) => Value | Promise<Value>);

/** What the phone's person answers. Without an answer a permission is refused, and a window is closed. */
export interface Answers {
  /** Which button, by its place; else the last one. */
  alert?: Answer<number, { buttons: string[]; message?: string; title: string }>;
  canAskAgain?: boolean;
  /** Android's calendar and clock, as time stamps. On iOS they stand in the app's own dialog. */
  date?: Answer<number | undefined, { value: number }>;
  time?: Answer<number | undefined, { value: number }>;
  /** Whether push messages may come. */
  messages?: true;
  /** What differs in the picked picture from the pretended one. */
  photo?: object;
  /** Where the phone is, for an app that may know. */
  position?: { latitude: number; longitude: number };
  /** Which line of a menu on iOS, by its place; elsewhere it stands in the app's own dialog. */
  sheet?: Answer<number, { lines: string[]; title?: string }>;
  /** A page outside the app: the link that it ends with. */
  visit?: Answer<string | undefined, string>;
}

/** A plain node for each of the app's views. */
export interface View {
  children: View[];
  props: {
    accessibilityLabel?: string;
    accessibilityState?: { disabled?: boolean };
    accessible?: boolean;
    date?: number;
    gestureEnabled?: boolean;
    onResponderGrant?: unknown;
    onResponderRelease?: unknown;
    placeholder?: string;
    text?: string;
    title?: string;
  };
  type: string;
}

/** What the app has drawn, and a finger on it. */
interface Fabric {
  manager: object;
  send: (view: View, event: string, values?: object) => void;
  touch: (view: View) => void;
  type: (view: View, text: string) => void;
  walk: (views?: View[]) => Iterable<View>;
}

/** Stands at the end of a form. */
interface FilePart {
  content: Uint8Array;
  field: string;
  name: string;
  type: string;
}

interface Options {
  answers?: Answers;
  fetch: (request: Request) => Promise<Response>;
  folder: string;
  /** The link that starts the app. */
  initialUrl?: string;
  language?: string;
  /** The push message that starts the app. */
  lastTap?: object;
  onLog?: (kind: string, text: string) => void;
  platform: Platform;
  saved?: Map<string, string | Uint8Array>;
  scheme: string;
  size?: { height: number; width: number };
}

const run = (context: object, code: string, filename: string) => new Script(code, { filename }).runInContext(context);

/** One for all phones of this process. */
const bundles = new Map<string, Script>();
function getBundle(folder: string, platform: Platform): Script {
  const scripts = join(folder, '_expo', 'static', 'js', platform);
  const name = readdirSync(scripts).find((file) => file.endsWith('.js')) ?? '';
  const file = join(scripts, name);
  const bundle = bundles.get(file) ?? new Script(readFileSync(file, 'utf8'), { filename: name });
  bundles.set(file, bundle);
  return bundle;
}

/**
 * Runs the phone bundle in `folder` on a phone that is only pretended. What is native on a real one lies in `device/`
 * and runs in the app's own realm, as host objects do.
 */
export function startPhone({
  answers: firstAnswers,
  fetch,
  folder,
  initialUrl,
  language = 'en-GB',
  lastTap,
  onLog = () => undefined,
  platform,
  saved = new Map(),
  scheme,
  size = { height: 844, width: 390 },
}: Options) {
  const errors: string[] = [];
  /** Whoever is asked says yes, which is the last button; the last line of a menu is the way out. */
  const answers: Answers = {
    alert: ({ buttons }) => buttons.length - 1,
    sheet: ({ lines }) => lines.length - 1,
    ...firstAnswers,
  };
  let aheadMsec = 0;
  let stoppedAt: number | undefined;
  let isOn = true;
  let lastActivity = 0;
  let openRequests = 0;
  const noteActivity = () => {
    lastActivity = performance.now();
  };

  /** What nobody catches ends the app on a real phone. */
  const reportError = (where: string, error: unknown) => {
    const text = `${where}: ${(error as Error | undefined)?.stack ?? error}`;
    errors.push(text);
    onLog('error', text);
  };
  const guard = (where: string, work: () => unknown) => {
    try {
      return isOn ? work() : undefined;
    } catch (error) {
      return reportError(where, error);
    }
  };

  const timers = createTimers((work) => guard('timer', work));

  const host = {
    ask: (kind: keyof Answers, question?: unknown) => {
      const answer: unknown = answers[kind];
      const given = typeof answer === 'function' ? answer(question) : answer;
      onLog('asked', `${kind} ${JSON.stringify(question) ?? ''} → ${JSON.stringify(given)}`);
      return given;
    },
    createForm: (fields: Record<string, string>, file: FilePart) => {
      const form = new FormData();
      for (const [name, value] of Object.entries(fields)) form.append(name, value);
      form.append(file.field, new Blob([Buffer.from(file.content)], { type: file.type }), file.name);
      return form;
    },
    createRuntime: () => run(createContext({}), 'globalThis', 'runtime.js'),
    fillRandomly: (array: Uint8Array) => webcrypto.getRandomValues(array),
    guard,
    initialUrl,
    language,
    lastTap,
    /** Another app lies in front until the person is back, perhaps by a link. */
    leaveFor: async (url: string) => {
      emit('appStateDidChange', { app_state: 'background' });
      const back = await host.ask('visit', url);
      if (back) emit('url', { url: back });
      emit('appStateDidChange', { app_state: 'active' });
    },
    log: onLog,
    noteActivity,
    now: () => performance.now(),
    platform,
    randomUUID,
    request: async (url: string, { headers, method }: RequestInit, body: BodyInit | null) => {
      openRequests += 1;
      try {
        const response = await fetch(new Request(url, { body: body ?? undefined, headers, method }));
        const { status } = response;
        return { body: new Uint8Array(await response.arrayBuffer()), headers: [...response.headers], status, url };
      } finally {
        openRequests -= 1;
        noteActivity();
      }
    },
    saved,
    setTimeout: timers.setFor,
    size,
    toText: (bytes: Uint8Array) => Buffer.from(bytes).toString(),
    today: () => (stoppedAt ?? Date.now()) + aheadMsec,
  };

  const context = createContext({});
  const load = (name: string, ...parts: unknown[]) => {
    const file = join(process.cwd(), 'phone', 'device', `${name}.js`);
    return run(context, readFileSync(file, 'utf8'), file)(host, ...parts);
  };
  load('engine');
  load('intl');
  const fabric: Fabric = load('fabric');
  const worklets = load('worklets', fabric);
  const modules = load('modules', fabric, worklets);
  load('expo');

  const callables = new Map<string, () => { emit: (name: string, event: object) => void }>();
  const global = run(context, 'globalThis', 'global.js');
  Object.assign(global, {
    HermesInternal: { hasPromise: () => true },
    RN$Bridgeless: true,
    RN$handleException: (error: { name?: string }) => {
      // A text that the app has only printed comes this way, too.
      if (error?.name !== 'console.error') reportError('app', error);
      return true;
    },
    RN$registerCallableModule: callables.set.bind(callables),
    RN$useAlwaysAvailableJSErrorHandling: true,
    TextEncoder: run(
      context,
      '(encode) => class { encode(text) { return Uint8Array.from(encode(text)); } }',
      'encoder.js',
    )((text: string) => Buffer.from(text)),
    __turboModuleProxy: modules.get,
    cancelAnimationFrame: timers.clear,
    clearInterval: timers.clear,
    clearTimeout: timers.clear,
    global,
    nativeFabricUIManager: fabric.manager,
    nativeLoggingHook: (text: string, level: number) =>
      onLog(['debug', 'log', 'warning', 'console.error'][level] ?? 'log', text),
    // Older libraries look here.
    nativeModuleProxy: { WifiManager: modules.get('WifiManager') },
    nativePerformanceNow: host.now,
    requestAnimationFrame: (work: (now: number) => void) => timers.set(() => work(host.now()), 16),
    setInterval: (work: () => void, delay: number) => timers.set(work, delay, true),
    setTimeout: timers.setFor,
  });

  const emit = (name: string, event: object) =>
    guard(name, () => callables.get('RCTDeviceEventEmitter')?.().emit(name, event));
  /** Waits until nothing has been asked for or drawn for a moment. */
  const rest = async (quietMsec = 30) => {
    const end = performance.now() + 60_000;
    for (noteActivity(); openRequests > 0 || performance.now() - lastActivity < quietMsec; ) {
      if (performance.now() > end) throw new Error('The app never rests.');
      await new Promise((go) => setTimeout(go, 10));
    }
  };

  let rootTag = 1;
  const open = () => guard('start', () => global.RN$AppRegistry.runApplication('main', { initialProps: {}, rootTag }));
  guard('start', () => getBundle(folder, platform).runInContext(context));
  open();

  return {
    /** Changes what the person answers from now on. */
    answer: (changes: Answers) => Object.assign(answers, changes),
    /** By a link that another app ends with. */
    comeBack: (url: string) => {
      emit('appStateDidChange', { app_state: 'background' });
      emit('url', { url });
      emit('appStateDidChange', { app_state: 'active' });
      return rest();
    },
    emit,
    errors,
    fabric,
    /** Lets time go by while the app lies in the background. */
    leave: (msec: number) => {
      emit('appStateDidChange', { app_state: 'background' });
      aheadMsec += msec;
      const fireDue = timers.getDue(msec);
      emit('appStateDidChange', { app_state: 'active' });
      fireDue();
      return rest();
    },
    /** Follows a link that another app has opened. */
    open: (path: string) => {
      emit('url', { url: `${scheme}:/${path}` });
      return rest();
    },
    /** Pulls whatever can be pulled. */
    pull: (x: number, y: number) => {
      modules.pull(x, y);
      return rest();
    },
    /** A push message arrives; tapped, it opens the app. */
    push: (data: object, isTapped: boolean) => {
      const notification = { date: host.today(), request: { content: { data }, identifier: '1', trigger: null } };
      const response = { actionIdentifier: 'expo.modules.notifications.actions.DEFAULT', notification };
      const { ExpoNotificationsEmitter: emitter } = global.expo.modules;
      if (isTapped) host.lastTap = response;
      guard('push', () =>
        isTapped
          ? emitter.emit('onDidReceiveNotificationResponse', response)
          : emitter.emit('onDidReceiveNotification', notification),
      );
      return rest();
    },
    /** Android ends the app's window, but not the app, when somebody goes back from its first page; iOS to save memory. */
    reopen: () => {
      guard('stop', () => global.RN$stopSurface(rootTag));
      rootTag += 10;
      open();
      return rest();
    },
    /** Turned, folded or beside another app. */
    resize: (next: { height: number; width: number }) => {
      host.size = next;
      const window = { ...next, fontScale: 1, scale: 3 };
      emit('didUpdateDimensions', { screen: window, window });
      return rest();
    },
    rest,
    saved,
    /** The person has changed the phone's language. */
    speak: (tag: string) => {
      host.language = tag;
    },
    stop: () => {
      isOn = false;
      timers.stop();
    },
    /** From now on time goes by only while the person does something, however slow this machine is. */
    stopClock: () => {
      stoppedAt = Date.now();
    },
    /** Always in the same place. Nobody reads faster what has come there, and the app takes a faster tap for a double one. */
    touch: (view: View, readingMsec = 500) => {
      aheadMsec += readingMsec;
      fabric.touch(view);
      return rest();
    },
  };
}
