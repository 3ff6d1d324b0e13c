import { openModalAtOnce } from '@/navigation/stacks';
import type { User } from '@/suite/people/types';
import { isFilled } from '@/utils/checks';
import { formatName } from '@/utils/names';
import type { UserSettings } from '../types';

/** In the order in which a person goes through them. */
export type WelcomeStep =
  'STEP_1_WELCOME' | 'STEP_2_PRIVACY' | 'STEP_3_PROFILE' | 'STEP_4_PRIVACY_VISIBILITY' | 'STEP_5_TERMS' | 'STEP_6_DONE';

type Settings = UserSettings & { user?: User };

/** The first step that the person still owes. */
export function getWelcomeStep({ privacyConsentDate, termsConsentDate, user }: Settings): WelcomeStep | undefined {
  if (!privacyConsentDate) return 'STEP_1_WELCOME';
  if (!isFilled(formatName(user?.name, user?.surname))) return 'STEP_3_PROFILE';
  return termsConsentDate ? undefined : 'STEP_5_TERMS';
}

/** Welcomes whoever hasn't given a name or a consent, then runs `then`; it does so at once for everybody else. */
export function openWelcomeIfNeeded(settings: Settings, then?: () => void) {
  const step = getWelcomeStep(settings);
  if (!step || !settings.user) return then?.();
  openModalAtOnce('ModalApplicationWelcome', { pageCloseCallback: then, step, userLoggedIn: settings.user });
}
