import type { Mail } from './account/sign-in-codes';
import { createAreaData } from './areas';
import type { FeedIds } from './lists';
import { createFiles } from './storage';

export const createData = (now: Date, onMail: (mail: Mail) => void) => ({
  ...createAreaData(now, onMail),
  feedIds: new Map() as FeedIds,
  files: createFiles(),
});

/** Everything that the service knows, for as long as it runs. */
export type Data = ReturnType<typeof createData>;
