/*
 * Draws the credits part of the general settings: a main switch for creditsEnabled and, for a
 * location in a network, the share of credits that can be spent elsewhere in it. The switch and
 * the percentage are bound through the helpers of the settings.
 */
import { useIntl } from 'react-intl';
import { useAppSelector } from '@/store/store';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import type { Settings } from '../OrganizationSettings';
import { Chapter } from './Chapter';
import { SectionPercentage } from './SectionPercentage';

export function ChapterCredits({ input, toggle, values }: Settings) {
  const intl = useIntl();
  // Read from the store and not from values, by the id of the location. It is needed even while
  // credits are off, as the text of the switch shows it.
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, values.id));
  // Without a networkRef there is nothing below the switch, even when credits are on.
  return (
    <Chapter
      {...toggle('creditsEnabled')}
      iconLeftNameAndroid="grade"
      label={intl.formatMessage({ defaultMessage: 'Credits' })}
      textHelper={intl.formatMessage(
        {
          defaultMessage:
            'Credits are a payment method for room and desk bookings, tickets, and products. They can be given with a plan or purchased by members. Credits appear as {creditsEmoji}.',
        },
        { creditsEmoji },
      )}
    >
      {values.networkRef && (
        <SectionPercentage
          {...input('creditsBranchQuote', 0)}
          footer={intl.formatMessage({
            id: 'suite-page-organization-settings-payments-credits-network-quote-desc',
            defaultMessage:
              'Percentage of credits that members of this location can spend in other locations of the network.',
          })}
          iconLeftNameAndroid="business"
          label={intl.formatMessage({
            id: 'suite-page-organization-settings-payments-credits-network-quote-label',
            defaultMessage: 'Network Allowance',
          })}
        />
      )}
    </Chapter>
  );
}
