/*
 * Two sections for the details of an application or order: the person behind it and the comment
 * that came along. Both render nothing when their data is missing, so callers can place them
 * without checking first.
 */
import { useIntl } from 'react-intl';
import { Platform } from 'react-native';
import { ButtonFullUser } from '@/components/buttons/ButtonFull';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { TextUniversalMedium } from '@/components/texts/TextUniversalMedium';
import { getHref } from '@/navigation/links';
import { useScreen } from '@/navigation/useScreen';
import { getUserFullNameForMembershipActivated } from '@/suite/people/names';
import type { User } from '@/suite/people/types';
import { isFilled } from '@/utils/checks';

interface Props {
  header: string;
  user: User | null | undefined;
}

/** Who has applied or ordered; a tap opens their profile, in browsers in place of the modal that shows this. */
export function SectionPerson({ header, user }: Props) {
  // Both hooks stand before the early return because React needs the same hooks in the same order
  // on each render, even when user changes from null to a person.
  const intl = useIntl();
  const { close, openPage } = useScreen();
  if (!user) return null;
  // Shared by the href and the tap, so that both lead to the same profile.
  const link = { userId: user.id };
  const open = () => openPage('PageProfileUserMain', link);
  return (
    <SectionGroup header={header}>
      <ButtonFullUser
        href={getHref('PageProfileUserMain', link)}
        label={getUserFullNameForMembershipActivated(intl, user)}
        onTap={() => (Platform.OS === 'web' ? close(open) : open())}
        photoUrl={user.photoUrl}
      />
    </SectionGroup>
  );
}

/** What they wrote with it. */
export function SectionComment({ children }: { children: string | null | undefined }) {
  // Text of spaces alone doesn't count as filled, so it leaves no blank section either.
  if (!isFilled(children)) return null;
  return (
    <SectionGroup contentIsPadding>
      <TextUniversalMedium selectable>{children}</TextUniversalMedium>
    </SectionGroup>
  );
}
