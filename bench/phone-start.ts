import { performance } from 'node:perf_hooks';
import { startPhone } from '../phone/phone';
import { createService } from '../service';
import { getMedian } from './report';

/** Longer than the app waits before it saves what it was told, on a phone whose time runs faster. */
const savingMsec = 300;

const service = createService();

/** How long an app keeps a phone busy from its start until it draws the text. */
async function getBusyMsec(folder: string, text: string, saved: Map<string, string>): Promise<number> {
  const before = performance.eventLoopUtilization();
  let busyMsec: number | undefined;
  let phone: ReturnType<typeof startPhone> | undefined;
  const look = () => {
    if (busyMsec !== undefined || !phone) return;
    const isShown = Array.from(phone.fabric.walk()).some(({ props }) => props.text === text);
    if (isShown) busyMsec = performance.eventLoopUtilization(before).active;
  };
  const onLog = (kind: string) => kind === 'drawn' && look();
  phone = startPhone({ fetch: service.handle, folder, onLog, platform: 'android', saved, scheme: 'bench' });
  // It may have drawn already.
  look();
  await phone.rest(savingMsec);
  phone.stop();
  if (busyMsec === undefined) throw new Error(`The phone doesn't show "${text}". ${phone.errors.join('\n')}`);
  return busyMsec;
}

/** From later starts: the first one compiles the script, which a phone gets compiled. */
export async function measurePhoneStart(folder: string, text: string, runs = 9): Promise<number> {
  const saved = new Map<string, string>();
  await getBusyMsec(folder, text, saved);
  const times: number[] = [];
  for (let run = 0; run < runs; run += 1) times.push(await getBusyMsec(folder, text, saved));
  return getMedian(times);
}
