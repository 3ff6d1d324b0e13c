import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { ActionLinkBlue } from '@/components/buttons/ActionLinkBlue';
import { ButtonFullEmail, ButtonFullPhoneNumber } from '@/components/buttons/ButtonFullEmail';
import { COLUMN, EDGE } from '@/components/layout/sizes';
import { openImages } from '@/components/media/openImages';
import { UserPhoto } from '@/components/media/UserPhoto';
import { useScreenName } from '@/components/nav-bars/ScreenFrame';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { StyledText } from '@/components/texts/StyledText';
import { getHref } from '@/navigation/links';
import { useScreen } from '@/navigation/useScreen';
import { getUserFullNameForMembershipActivated } from '@/suite/people/names';
import type { User } from '@/suite/people/types';
import { isFilled } from '@/utils/checks';
import { getFontStyle } from '@/utils/fonts';

const PHOTO_DIAMETER = 120;

/** A member, or a guest of one. */
type Person = Pick<User, 'deleteDate' | 'email' | 'name' | 'phoneNumber' | 'photoUrl' | 'surname'>;

interface HeadProps {
  /** What stands under the name. */
  children?: ReactNode;
  /** Stands after the name. */
  icon?: ReactNode;
  user: Person | null | undefined;
}

/** Who it is: the photo, which a tap enlarges, and the name. */
export function PersonHead({ children, icon, user }: HeadProps) {
  const intl = useIntl();
  const name = getUserFullNameForMembershipActivated(intl, user);
  const photoUrl = user?.photoUrl;
  useScreenName(name);
  return (
    <View style={styles.head}>
      <UserPhoto
        diameter={PHOTO_DIAMETER}
        label={name}
        onPhotoTap={() => photoUrl && openImages({ media: [{ url: photoUrl }] })}
        url={photoUrl}
      />
      <View style={styles.name}>
        <StyledText material="textAppearanceHeadlineSmall" role="heading" styleTextAlign="center">
          {name}
        </StyledText>
        {icon}
      </View>
      {children}
    </View>
  );
}

interface LinkProps {
  children: ReactNode;
  href?: string;
  onTap: () => void;
}

/** A line under the name that leads on. */
export function PersonLink(props: LinkProps) {
  return <ActionLinkBlue {...props} style={[getFontStyle('textAppearanceTitleMedium'), styles.link]} />;
}

interface CompanyProps {
  company: { id: string; title?: string | null };
  organizationId: string;
}

/** Leads to the person's company. */
export function CompanyLink({ company, organizationId }: CompanyProps) {
  const { openPage } = useScreen();
  const link = { companyId: company.id, organizationId };
  return (
    <PersonLink
      href={getHref('PageOrganizationCommunityCompanyMain', link)}
      onTap={() => openPage('PageOrganizationCommunityCompanyMain', link)}
    >
      {company.title}
    </PersonLink>
  );
}

/** How to reach a person, as far as they tell. */
export function SectionContacts({ user }: { user: Person | null | undefined }) {
  const hasEmail = isFilled(user?.email);
  const hasPhoneNumber = isFilled(user?.phoneNumber);
  if (!hasEmail && !hasPhoneNumber) return null;
  return (
    <SectionGroup>
      {hasPhoneNumber && <ButtonFullPhoneNumber isBorderBottom={hasEmail} value={user?.phoneNumber} />}
      {hasEmail && <ButtonFullEmail value={user?.email} />}
    </SectionGroup>
  );
}

const styles = StyleSheet.create({
  head: { ...COLUMN, alignItems: 'center', gap: 4, paddingBottom: 8, paddingHorizontal: EDGE, paddingTop: 8 },
  // Larger to the touch than it looks. Nothing stands beside it from which a line would have to tell it.
  link: { marginVertical: -8, paddingVertical: 10, textAlign: 'center', textDecorationLine: 'none' },
  name: { alignItems: 'center', flexDirection: 'row', marginTop: 12, maxWidth: '100%' },
});
