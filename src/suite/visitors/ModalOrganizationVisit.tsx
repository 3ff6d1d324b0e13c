/*
 * Shows a single visit to an organization: where it is, the code, the check-in and, where it
 * matters, the host. Everything about the visit comes in as props; only the signed-in person is
 * read from the store, to tell whether they are the visitor, the host or neither. That decides
 * which hints and sections appear.
 */
import { useIntl } from 'react-intl';
import { ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { ActionLinkBlue } from '@/components/buttons/ActionLinkBlue';
import { ButtonFullUser } from '@/components/buttons/ButtonFull';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionTitle } from '@/components/sections/SectionTitle';
import { TextUniversalMedium } from '@/components/texts/TextUniversalMedium';
import { useAppSelector } from '@/store/store';
import { getMapUrl } from '@/suite/organizations/map-link';
import type { Organization } from '@/suite/organizations/types';
import { getUserFullNameForMembershipActivated } from '@/suite/people/names';
import { getUserRef } from '@/suite/people/selectors';
import type { User } from '@/suite/people/types';
import { getDateTimeConfig } from '@/utils/time-formats';
import type { Visit } from './types';

interface Props {
  organization: Organization;
  /**
   * Without it the section about the host is left out.
   */
  userHost?: User;
  visit: Visit;
}

/** One visit as it stood when the modal opened. */
export default function ModalOrganizationVisit({ organization, userHost, visit }: Props) {
  const intl = useIntl();
  // Compared with the visitor to decide on the hint below the code, and with the host to leave out
  // a section that would only show people themselves.
  const userRef = useAppSelector(getUserRef);
  const { address, timezoneId, title } = organization;
  const { checkInDate, code, date, userRefVisitor, visitorEmail, visitRequestRef } = visit;
  // Uses the organization's `timezoneId`, so that the registration and the check-in are both
  // formatted for the place of the visit.
  const formatDate = (instant: string) => intl.formatDate(instant, getDateTimeConfig(timezoneId));
  // The registration date appears only if the visit has no `visitRequestRef`. The hint about the
  // code names the visitor's email and is meant for others than the visitor, so for the visitor
  // the footer is false. A missing `checkInDate` reads None, because formatting a missing value
  // would not say that nobody has checked in. An organization without an address gets no map link.
  return (
    <ModalBodyScrollView>
      <SectionTitle label={title} noMarginTop />
      {address && (
        <TextUniversalMedium>
          <ActionLinkBlue href={getMapUrl(address)}>{address}</ActionLinkBlue>
        </TextUniversalMedium>
      )}
      {!visitRequestRef && (
        <SectionGroup header={intl.formatMessage({ defaultMessage: 'Registration' })}>
          <ListItemLabelValue
            iconLeftNameAndroid="access-time"
            isSmallIOS
            label={intl.formatMessage({ defaultMessage: 'Date' })}
            value={formatDate(date)}
          />
        </SectionGroup>
      )}
      <SectionGroup
        footer={
          userRefVisitor !== userRef &&
          intl.formatMessage(
            {
              defaultMessage: "The code was sent to {visitorEmail}. If it's lost, share it with your visitor.",
            },
            { visitorEmail },
          )
        }
        header={intl.formatMessage({ defaultMessage: 'Visit' })}
      >
        <ListItemLabelValue
          iconLeftNameAndroid="vpn-key"
          isSmallIOS
          label={intl.formatMessage({ defaultMessage: 'Code' })}
          value={code}
        />
      </SectionGroup>
      <SectionGroup>
        <ListItemLabelValue
          iconLeftNameAndroid="access-time"
          isSmallIOS
          label={intl.formatMessage({ id: 'check-in-visit-label', defaultMessage: 'Check In' })}
          value={checkInDate ? formatDate(checkInDate) : intl.formatMessage({ defaultMessage: 'None' })}
        />
      </SectionGroup>
      {userHost && userHost.id !== userRef && (
        <SectionGroup header={intl.formatMessage({ defaultMessage: 'Host' })}>
          <ButtonFullUser label={getUserFullNameForMembershipActivated(intl, userHost)} photoUrl={userHost.photoUrl} />
        </SectionGroup>
      )}
    </ModalBodyScrollView>
  );
}
