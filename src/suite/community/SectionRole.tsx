/*
 * Offers the roles as a choice and explains the selected one beneath it. Two tables of messages
 * share the role as their key: labels names each item, and explanations gives the sentence below.
 * A further role needs an entry in both, and a place in roles to be offered at all.
 */
import { defineMessages, useIntl } from 'react-intl';
import { SectionGroupSelect } from '@/components/sections/SectionGroupSelect';
import type { MembershipRoleType } from '@/suite/organizations/types';

const labels = defineMessages<MembershipRoleType>({
  ADMIN_ROLE_TYPE: {
    id: 'suite-page-organization-community-user-settings-role-admin',
    defaultMessage: 'Administrator',
  },
  MEMBER_ROLE_TYPE: { id: 'suite-page-organization-community-user-settings-role-member', defaultMessage: 'Member' },
});

const explanations = defineMessages<MembershipRoleType>({
  ADMIN_ROLE_TYPE: {
    id: 'suite-page-organization-community-user-settings-role-info-admin',
    defaultMessage: 'Administrator can manage all content and change settings of the location.',
  },
  MEMBER_ROLE_TYPE: {
    defaultMessage: 'Member takes part in the community, discovers, and consumes available products and services.',
  },
});

/**
 * Sets the order of the items. The check with satisfies makes sure that each of them is a role,
 * but not that every role is listed.
 */
const roles = ['MEMBER_ROLE_TYPE', 'ADMIN_ROLE_TYPE'] as const satisfies MembershipRoleType[];

interface Props {
  header?: string;
  isDisabled?: boolean;
  onChange: (role: MembershipRoleType) => void;
  /**
   * Also picks the explanation. A role that the table doesn't know gets the member's sentence, so
   * that formatMessage still has a message to work with.
   */
  selected: MembershipRoleType;
}

/** What somebody may do at the location, in a word and in a sentence. */
export function SectionRole({ selected, ...select }: Props) {
  const intl = useIntl();
  return (
    <SectionGroupSelect
      {...select}
      iconLeftNameAndroid="label"
      items={roles.map((role) => ({ key: role, label: intl.formatMessage(labels[role]), value: role }))}
      label={intl.formatMessage({
        id: 'suite-page-organization-community-user-settings-role',
        defaultMessage: 'Role',
      })}
      selected={selected}
      textHelper={intl.formatMessage(explanations[selected] ?? explanations.MEMBER_ROLE_TYPE)}
    />
  );
}
