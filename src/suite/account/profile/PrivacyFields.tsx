/*
 * Holds a person's four visibility choices and the values they start from. getPrivacyValues reads
 * them from a user, filling in the two for bookings when they are unset and taking email and phone
 * number as they are. PrivacyFields draws a select for each and keeps no state: a choice goes out
 * through onChange, and the selection moves once the owner passes new values back in.
 */
import { useIntl } from 'react-intl';
import { getSelectItems } from '@/components/pickers/select-items';
import { SectionGroupSelect } from '@/components/sections/SectionGroupSelect';
import type { VisibilityType } from '@/suite/organizations/types';
import {
  getVisibilityLabel,
  VISIBILITY_TYPES_ARRAY,
  VISIBILITY_TYPES_ARRAY_WITH_COMPANY,
} from '@/suite/organizations/visibility-texts';
import type { User } from '@/suite/people/types';
import {
  getNameVisibilityDescription,
  getNameVisibilityLabel,
  getTitleVisibilityDescription,
  profileInBookingsVisibilities,
} from './profile-visibility';

/** Who sees what of a person. Bookings are open to the location's members until the person says otherwise. */
export const getPrivacyValues = (user: User) => ({
  bookingTitleVisibilityType: user.bookingTitleVisibilityType ?? ('members' as const),
  emailVisibilityType: user.emailVisibilityType,
  phoneNumberVisibilityType: user.phoneNumberVisibilityType,
  profileInBookingsVisibility:
    user.profileInBookingsVisibility ?? ('USER_PROFILE_IN_BOOKINGS_VISIBILITY_BRANCH' as const),
});

/**
 * Taken from the function's result, so a field added there becomes part of values and onChange
 * without a second declaration.
 */
type PrivacyValues = ReturnType<typeof getPrivacyValues>;

interface Props {
  contentIsInverted?: boolean;
  /**
   * Carries just the field that was chosen, for example { emailVisibilityType: 'public' }. The
   * owner must merge it into the values, as replacing them would lose the other three.
   */
  onChange: (change: Partial<PrivacyValues>) => void;
  values: PrivacyValues;
}

/**
 * The helper texts for email and phone number are fixed, while the two for bookings follow the
 * current value. With 'company' selected for the title, the text reads "Your company members and
 * administrators will see the title of your bookings."
 */
export function PrivacyFields({ contentIsInverted, onChange, values }: Props) {
  const intl = useIntl();
  // Binds intl, so that getSelectItems can be given a function of the visibility alone.
  const getLabel = (visibility: VisibilityType) => getVisibilityLabel(intl, visibility);
  // Shared by the selects for email and phone number. The one for the booking title takes another
  // list, which has the company in it.
  const everybody = getSelectItems(VISIBILITY_TYPES_ARRAY, getLabel);
  return (
    <>
      <SectionGroupSelect
        contentIsInverted={contentIsInverted}
        items={everybody}
        label={intl.formatMessage({
          id: 'suite-page-account-privacy-user-email-visibility',
          defaultMessage: 'Email Visibility',
        })}
        onChange={(emailVisibilityType) => onChange({ emailVisibilityType })}
        selected={values.emailVisibilityType}
        textHelper={intl.formatMessage({
          id: 'suite-page-account-privacy-user-email-visibility-description',
          defaultMessage: 'Select who can see your email address.',
        })}
      />
      <SectionGroupSelect
        contentIsInverted={contentIsInverted}
        items={everybody}
        label={intl.formatMessage({
          id: 'suite-page-account-privacy-user-phone-number-visibility',
          defaultMessage: 'Phone Number Visibility',
        })}
        onChange={(phoneNumberVisibilityType) => onChange({ phoneNumberVisibilityType })}
        selected={values.phoneNumberVisibilityType}
        textHelper={intl.formatMessage({
          id: 'suite-page-account-privacy-user-phone-number-visibility-description',
          defaultMessage: 'Select who can see your phone number.',
        })}
      />
      <SectionGroupSelect
        contentIsInverted={contentIsInverted}
        items={getSelectItems(VISIBILITY_TYPES_ARRAY_WITH_COMPANY, getLabel)}
        label={intl.formatMessage({ defaultMessage: 'Title Visibility in Bookings' })}
        onChange={(bookingTitleVisibilityType) => onChange({ bookingTitleVisibilityType })}
        selected={values.bookingTitleVisibilityType}
        textHelper={getTitleVisibilityDescription(intl, values.bookingTitleVisibilityType)}
      />
      <SectionGroupSelect
        contentIsInverted={contentIsInverted}
        items={getSelectItems(profileInBookingsVisibilities, (visibility) => getNameVisibilityLabel(intl, visibility))}
        label={intl.formatMessage({
          id: 'suite-page-account-privacy-user-profile-in-bookings-visibility',
          defaultMessage: 'Name Visibility in Bookings',
        })}
        onChange={(profileInBookingsVisibility) => onChange({ profileInBookingsVisibility })}
        selected={values.profileInBookingsVisibility}
        textHelper={getNameVisibilityDescription(intl, values.profileInBookingsVisibility)}
      />
    </>
  );
}
