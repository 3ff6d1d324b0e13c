/*
 * Offers the fields that decide who gets through a portal: an access level and a period for
 * everyone of that level, then one switch for each condition. The component keeps no state; the
 * values live in the form it is given, and initialRules is the start for a new portal, with
 * members let in for a month and all five conditions off. The connecting modal spreads those rules
 * into its own form and shows these fields once a portal is picked.
 */
import { useIntl } from 'react-intl';
import type { useForm } from '@/components/helpers/useForm';
import { getSelectItems } from '@/components/pickers/select-items';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionGroupSelect } from '@/components/sections/SectionGroupSelect';
import { SectionGroupSwitch } from '@/components/sections/SectionGroupSwitch';
import { accessPeriods, accessTypes, conditions, getAccessPeriodTranslated, getAccessTypeLabel } from './access';
import type { AccessRules } from './types';

/** A new portal is there for the location's members. */
export const initialRules: AccessRules = {
  accessPeriod: 'month',
  accessType: 'members',
  deskBookingAccess: false,
  eventUserAccess: false,
  planAccess: false,
  roomBookingAccess: false,
  visitAccess: false,
};

/** Whom a portal lets in, and on which conditions. */
export function AccessFields({ form }: { form: Pick<ReturnType<typeof useForm<AccessRules>>, 'select' | 'toggle'> }) {
  // The form is asked for select and toggle only, so a modal can pass one that holds more than the
  // rules, such as the ids of a network and a portal.
  const intl = useIntl();
  // The two groups without rows serve as headings for what follows them. The switches come from
  // the conditions list, so each key there has to be a yes-or-no field of AccessRules. The
  // switches stay visible whatever the access level is, and the footer tells people which of the
  // two comes first.
  return (
    <>
      <SectionGroup
        footer={intl.formatMessage({
          defaultMessage:
            'Users connect to your network without having to meet any specific condition. This type of access takes precedence over conditional access.',
        })}
        header={intl.formatMessage({ defaultMessage: 'Unconditional Access' })}
      />
      <SectionGroupSelect
        {...form.select('accessType')}
        items={getSelectItems(accessTypes, (accessType) => getAccessTypeLabel(intl, accessType))}
        label={intl.formatMessage({ defaultMessage: 'Access Level' })}
        textHelper={intl.formatMessage({
          defaultMessage: 'Access level is required to identify if a user has permission to connect to your network.',
        })}
      />
      <SectionGroupSelect
        {...form.select('accessPeriod')}
        items={getSelectItems(accessPeriods, (accessPeriod) => getAccessPeriodTranslated(intl, accessPeriod))}
        label={intl.formatMessage({ defaultMessage: 'Access Period' })}
        textHelper={intl.formatMessage({
          defaultMessage: 'The duration of the network connection. When the period ends, users have to reconnect.',
        })}
      />
      <SectionGroup
        footer={intl.formatMessage({
          defaultMessage:
            'Users connect to your network only if they meet certain criteria. If a user qualifies for unconditional access, the conditions below do not apply.',
        })}
        header={intl.formatMessage({ defaultMessage: 'Conditional Access' })}
      />
      {conditions.map(({ key, label, text }) => (
        <SectionGroupSwitch
          {...form.toggle(key)}
          key={key}
          label={intl.formatMessage(label)}
          textHelper={intl.formatMessage(text)}
        />
      ))}
    </>
  );
}
