import { ActionLinkBlue } from '@/components/buttons/ActionLinkBlue';
import { isCrispAvailable, showCrispChat } from '@/platform/crisp';

/** Opens the chat with the service's support; in builds without one it is only words. */
export function SupportLink({ children }: { children: string }) {
  return isCrispAvailable ? <ActionLinkBlue onTap={showCrispChat}>{children}</ActionLinkBlue> : children;
}
