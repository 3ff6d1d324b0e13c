/*
 * Adds Twilio's optional details and message switches to the common integration account.
 */
import type { IntegrationAccount } from '@/suite/integrations/types';

export interface TwilioAccount extends IntegrationAccount {
  friendlyName?: string | null;
  invitationSmsEnabled?: boolean;
  isEnabled?: boolean;
  loginSmsEnabled?: boolean;
  /** Whom the messages come from. */
  phoneNumber?: string | null;
  type?: string | null;
}
