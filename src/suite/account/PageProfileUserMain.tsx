/*
 * Draws one person's profile out of the store while asking the service for the record. The stored
 * user decides: once the selector finds one, Profile is drawn and the request's state no longer
 * matters. Until then RecordAbsent reads that same request and shows a loader, a refusal, an error
 * or, at the end, ProfileMissing.
 */
import { useIntl } from 'react-intl';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { ButtonFullEmail } from '@/components/buttons/ButtonFullEmail';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { TextUniversalMedium } from '@/components/texts/TextUniversalMedium';
import type { ScreenProps } from '@/navigation/table';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { getUserFullNameForMembershipActivated } from '@/suite/people/names';
import { getUserById } from '@/suite/people/selectors';
import type { User } from '@/suite/people/types';
import { isStringTrimmedEmpty } from '@/utils/checks';
import { ProfileHead } from './ProfileHead';
import { RecordAbsent } from './RecordAbsent';
import { fetchUserGet } from './requests';

export default function PageProfileUserMain({ userId }: ScreenProps<'PageProfileUserMain'>) {
  const user = useAppSelector((state) => getUserById(state, userId));
  const request = useRequest(fetchUserGet, { userRef: userId });
  // Checked before the request, so a reload or a failed fetch doesn't replace a profile that can
  // already be shown.
  if (user) return <Profile user={user} />;
  return (
    <RecordAbsent request={request}>
      <ProfileMissing />
    </RecordAbsent>
  );
}

function Profile({ user }: { user: User }) {
  const intl = useIntl();
  const { about, email, phoneNumber, photoUrl } = user;
  const name = getUserFullNameForMembershipActivated(intl, user);
  // Both flags are worked out ahead of the markup because they are needed together: the group
  // appears if either holds, and the phone row has a border below it only when the email follows.
  // With a phone number alone there is one row and no border.
  const hasEmail = !isStringTrimmedEmpty(email);
  const hasPhoneNumber = !isStringTrimmedEmpty(phoneNumber);
  return (
    <PageBodySafeAreaScrollView>
      <ProfileHead name={name} photoUrl={photoUrl} />
      {!isStringTrimmedEmpty(about) && <TextUniversalMedium selectable>{about}</TextUniversalMedium>}
      {(hasPhoneNumber || hasEmail) && (
        <SectionGroup contentIsInverted>
          {hasPhoneNumber && (
            <ListItemLabelValue
              isBorderBottom={hasEmail}
              label={intl.formatMessage({ id: 'utils-fields-phone-number', defaultMessage: 'Phone Number' })}
              value={phoneNumber}
            />
          )}
          {hasEmail && <ButtonFullEmail value={email} />}
        </SectionGroup>
      )}
    </PageBodySafeAreaScrollView>
  );
}

/**
 * Given to RecordAbsent as its children, so it appears only after loading, refusal and other
 * failures are ruled out. The head gets no photoUrl, so a tap on the photo opens nothing.
 */
function ProfileMissing() {
  const intl = useIntl();
  const name = intl.formatMessage({ id: 'utils-profile-name-unidentified', defaultMessage: 'Member' });
  return (
    <PageBodySafeAreaScrollView>
      <ProfileHead name={name} />
      <TextUniversalMedium styleTextAlign="center">
        {intl.formatMessage({ defaultMessage: 'This member may not exist or may have been removed.' })}
      </TextUniversalMedium>
    </PageBodySafeAreaScrollView>
  );
}
