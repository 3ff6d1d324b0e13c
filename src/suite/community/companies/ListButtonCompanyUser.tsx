/*
 * Draws one person of a company as a row that links to their profile, with menu entries that stand
 * for changes to their membership. The row saves nothing itself. A tapped entry passes the
 * membership's id and just the fields to change to onChange, and whoever renders the row decides
 * what becomes of them.
 */
import { useIntl } from 'react-intl';
import { ButtonFullUser } from '@/components/buttons/ButtonFull';
import type { RowProps } from '@/components/list-items/row-props';
import { useRowMenu } from '@/components/list-items/useRowMenu';
import { getHref } from '@/navigation/links';
import type { Membership, MembershipId } from '@/suite/organizations/types';
import { getUserFullNameForMembershipActivated } from '@/suite/people/names';
import type { CommunityUser } from '../selectors';

interface Props extends Pick<RowProps, 'isBorderBottom' | 'isDisabled' | 'onTap'> {
  /** Without it the row has no menu. */
  onChange?: (membershipId: MembershipId, changes: Partial<Membership>) => void;
  user: CommunityUser;
}

/** Somebody in a company: what they are there, and for administrators a menu to change that. */
export function ListButtonCompanyUser({ onChange, user, ...row }: Props) {
  const intl = useIntl();
  const { membership } = user;
  // Any other permission, a missing one too, counts as an ordinary member, who is offered Make
  // Manager and has no value beside the name.
  const isManager = membership.companyPermission === 'USER_TEAM_ADMIN';
  // Without onChange this yields undefined instead of a handler, so both entries reach useRowMenu
  // with nothing to run.
  const change = (changes: Partial<Membership>) => onChange && (() => onChange(membership.id, changes));
  const menu = useRowMenu(user.id, [
    isManager
      ? {
          label: intl.formatMessage({ defaultMessage: 'Make Member' }),
          onTap: change({ companyPermission: 'USER_TEAM_MEMBER' }),
        }
      : {
          label: intl.formatMessage({ defaultMessage: 'Make Manager' }),
          onTap: change({ companyPermission: 'USER_TEAM_ADMIN' }),
        },
    {
      isDestructive: true,
      label: intl.formatMessage({ defaultMessage: 'Remove' }),
      // Whoever managed this company isn't to arrive in the next one as its manager.
      onTap: change({ companyPermission: 'USER_TEAM_MEMBER', companyRef: null }),
    },
  ]);
  // Later props win: the menu's replace the caller's of the same name, and those written out here
  // replace both.
  return (
    <ButtonFullUser
      {...row}
      {...menu}
      href={getHref('PageProfileUserMain', { userId: user.id })}
      label={getUserFullNameForMembershipActivated(intl, user)}
      photoUrl={user.photoUrl}
      styleHeight={64}
      value={isManager && intl.formatMessage({ defaultMessage: 'Manager' })}
    />
  );
}
