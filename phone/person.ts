import { join } from 'node:path';
import whiteLabel from '../config/white-label.json';
import { createService, type Service } from '../service';
import type { Mail } from '../service/account/sign-in-codes';
import { type Answers, type Platform, startPhone, type View } from './phone';

export const platforms: Platform[] = ['android', 'ios'];

interface Options {
  answers?: Answers;
  /** Who is signed in from the start, by the sample's id. */
  as?: string;
  language?: string;
  /** The push message whose tap starts the app. */
  lastTap?: object;
  /** The link that starts it. */
  path?: string;
  platform: Platform;
  size?: { height: number; width: number };
  /** A phone that starts again, with all that it had saved. */
  was?: Person;
}

export type Person = Awaited<ReturnType<typeof takePhone>>;

/** Longer than a busy machine needs for anything. */
const PATIENCE_MSEC = 60_000;

/** What can lie above everything else, dialogs and menus among it. */
const layers = /^(RNSScreen|RNSModalScreen|RNSFullWindowOverlay|(RCT)?ModalHostView)$/;

const taken: { errors: string[]; stop: () => void }[] = [];
afterEach(() => {
  const errors = taken.flatMap((phone) => phone.errors);
  for (const phone of taken.splice(0)) phone.stop();
  expect(errors).toEqual([]);
});

/** The service, to a phone with its own session. */
function createLine(service: Service, cookie?: string) {
  const line = {
    cookie,
    fetch: async (request: Request) => {
      if (line.cookie) request.headers.set('cookie', line.cookie);
      const response = await service.handle(request);
      line.cookie = response.headers.get('set-cookie') ?? line.cookie;
      return response;
    },
    service,
  };
  return line;
}

/**
 * Gives the app to somebody who sees and taps things by their names. Each step waits until the app rests. What would end
 * the app on a real phone fails the test.
 */
export async function takePhone({ answers, as, path, platform, was, ...options }: Options) {
  const mails: Mail[] = was?.mails ?? [];
  const service = was?.line.service ?? createService({ onMail: (mail) => mails.push(mail) });
  const line = createLine(service, as ? service.signIn(as) : was?.line.cookie);
  const heard: string[] = [];
  const { scheme } = whiteLabel.config;

  /** Pays at the payment window, and logs in elsewhere. */
  const visit = async (address: string) => {
    const { origin, pathname, searchParams } = new URL(address);
    const back = searchParams.get('redirectUrl') ?? searchParams.get('redirect_url');
    if (!pathname.startsWith('/payments/')) return `${back}?credentials=right`;
    const id = searchParams.get('paymentsRequestId') ?? searchParams.get('paymentMethodSetupId');
    await line.fetch(new Request(`${origin}${pathname}/${id}/success`, { method: 'POST' }));
    return `${back}?status=success`;
  };
  was?.stop();
  const phone = startPhone({
    ...options,
    answers: { visit, ...answers },
    fetch: line.fetch,
    folder: join('dist', platform),
    initialUrl: path && `${scheme}:/${path}`,
    onLog: (kind, text) => {
      if (['asked', 'opened outside', 'shared'].includes(kind)) heard.push(text);
      if (process.env.VERBOSE) process.stdout.write(`[${kind}] ${text}\n`);
    },
    platform,
    saved: was?.saved,
    scheme,
  });
  taken.push(phone);
  await phone.rest(300);

  const { fabric } = phone;
  const walk = (view?: View) => [...fabric.walk(view && [view])];
  /** The window or screen that lies in front, toasts aside. */
  const getTop = () =>
    walk().findLast(
      (view) =>
        layers.test(view.type) &&
        (!/Modal(Host)|Overlay/.test(view.type) || walk(view).some(({ props }) => props.onResponderGrant)),
    );
  // iOS draws the titles of the bars.
  const getTexts = (view = getTop()) =>
    walk(view)
      .map(({ props, type }) => (type === 'RNSScreenStackHeaderConfig' ? props.title : props.text))
      .filter((text): text is string => Boolean(text?.trim()));
  const getText = () => getTexts().join(' ');
  /** Everything that can be tapped. */
  const getTargets = () =>
    walk(getTop())
      .filter(
        ({ props, type }) => props.onResponderGrant && !props.accessibilityState?.disabled && !/ScrollView/.test(type),
      )
      .map((view) => ({ name: view.props.accessibilityLabel ?? getTexts(view).join(' '), view }));
  const find = (name: string | RegExp) => {
    const found = getTargets().filter((target) =>
      name instanceof RegExp ? name.test(target.name) : target.name.includes(name),
    );
    return (
      found.find((target) => target.name === name) ?? found.sort((one, other) => one.name.length - other.name.length)[0]
    );
  };
  const nameField = ({ props }: View) => props.accessibilityLabel ?? props.placeholder ?? '';
  const getFields = () => walk(getTop()).filter(({ type }) => /TextInput/.test(type));

  async function waitFor<Found>(look: () => Found, getFault: () => string): Promise<NonNullable<Found>> {
    for (const end = performance.now() + PATIENCE_MSEC; ; await phone.rest()) {
      const found = look();
      if (found) return found;
      if (phone.errors.length > 0 || performance.now() > end) throw new Error(getFault());
    }
  }

  /** The innermost stack around what is seen gives its last screen away, unless that holds on. */
  const swipeAway = () => {
    const top = getTop();
    const screen = walk()
      .findLast(
        ({ children, type }) =>
          type === 'RNSScreenStack' && children.length > 1 && walk(children.at(-1)).some((view) => view === top),
      )
      ?.children.at(-1);
    if (screen && screen.props.gestureEnabled !== false) fabric.send(screen, 'topDismissed', { dismissCount: 1 });
  };

  const person = {
    ...phone,
    async back() {
      const top = getTop();
      if (platform === 'android' && top && /ModalHostView/.test(top.type)) fabric.send(top, 'topRequestClose');
      else if (top && /Overlay/.test(top.type)) {
        const beside = walk(top).find(({ props }) => props.onResponderGrant);
        if (beside) await phone.touch(beside);
      } else if (platform === 'android') phone.emit('hardwareBackPress', {});
      else swipeAway();
      await phone.rest();
    },
    getTargets,
    getText,
    /** Questions, shared texts and what was opened outside of the app. */
    heard,
    line,
    lacks: (text: string) =>
      waitFor(
        () => !getText().includes(text),
        () => `“${text}” is still there.`,
      ),
    mails,
    /** Taps a date and moves it, in each system's own way. */
    async move(name: string | RegExp, msec: number) {
      phone.answer({ date: ({ value }) => value + msec, time: ({ value }) => value });
      await person.tap(name);
      if (platform === 'android') return;
      const isPicker = ({ type }: View) => type === 'RNDateTimePicker';
      const picker = await waitFor(
        () => walk(getTop()).find(isPicker),
        () => 'No calendar has come.',
      );
      fabric.send(picker, 'topChange', { timestamp: Number(picker.props.date) + msec, utcOffset: 0 });
      await person.tap('OK');
    },
    /** How many pages and forms lie over each other. */
    countScreens: () => walk().filter(({ type }) => /^RNS(Modal)?Screen$/.test(type)).length,
    async sees(...texts: string[]) {
      for (const text of texts)
        await waitFor(
          () => getText().includes(text),
          () => `There is no “${text}” in: ${getText()}`,
        );
    },
    async tap(...names: (string | RegExp)[]) {
      for (const name of names) {
        const { view } = await waitFor(
          () => find(name),
          () =>
            `There is no ${name} among: ${getTargets()
              .map((target) => target.name)
              .join(' ‖ ')}`,
        );
        await phone.touch(view);
        // Until the answer to what the tap has sent has changed something.
        await phone.rest(60);
        await phone.rest(60);
      }
    },
    async type(texts: Record<string, string>) {
      for (const [name, text] of Object.entries(texts)) {
        const field = await waitFor(
          () => getFields().find((each) => nameField(each).includes(name)),
          () => `There is no field ${name} among: ${getFields().map(nameField).join(' ‖ ')}`,
        );
        fabric.type(field, text);
        await phone.rest(60);
      }
    },
    visit,
  };
  return person;
}
