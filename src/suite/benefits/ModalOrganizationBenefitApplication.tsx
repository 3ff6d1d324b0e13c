/*
 * Shows one benefit application: the benefit's title, the date, the comment and the applicant. All
 * of it comes from the record passed in, so nothing about the application is requested here. The
 * organization is looked up only for its time zone.
 */
import { useIntl } from 'react-intl';
import { ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionComment, SectionPerson } from '@/suite/catalogue/SectionPerson';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { getDateTimeConfig } from '@/utils/time-formats';
import type { BenefitApplication } from './types';

interface Props {
  /**
   * The whole record, not an id; the modal shows it as it was when opened.
   */
  benefitApplication: BenefitApplication;
  organizationId: string;
}

export default function ModalOrganizationBenefitApplication({ benefitApplication, organizationId }: Props) {
  const intl = useIntl();
  // The date is formatted with the location's time zone, so administrators elsewhere read the same
  // local time.
  const { timezoneId } = useOrganization(organizationId);
  // `benefit` and `user` come nested in the application, which saves looking them up separately.
  const { benefit, comment, createDate, user } = benefitApplication;
  return (
    <ModalBodyScrollView>
      <SectionGroup header={benefit.title} headerIsLarge hideMarginTop>
        <ListItemLabelValue
          iconLeftNameAndroid="event"
          label={intl.formatMessage({ defaultMessage: 'Date' })}
          value={intl.formatDate(createDate, getDateTimeConfig(timezoneId))}
        />
      </SectionGroup>
      <SectionComment>{comment}</SectionComment>
      <SectionPerson header={intl.formatMessage({ defaultMessage: 'Applicant' })} user={user} />
    </ModalBodyScrollView>
  );
}
