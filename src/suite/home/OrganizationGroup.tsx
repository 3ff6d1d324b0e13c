/*
 * Draws one location on the home page: a title, then either its feature tiles or the state of a
 * request to join. An active organization gets the tiles, with a bar above them while a membership
 * request is present; an inactive one gets only the larger review block. The height function
 * repeats those choices in numbers without drawing anything, so the two must change together.
 * Drawing runs inside a boundary, and a group that throws is reported and removed from the store
 * by its id.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonsBigWrapper } from '@/components/buttons/ButtonsBigWrapper';
import { ButtonsGridCellSmallWrapper, ButtonsGridWrapper } from '@/components/buttons/ButtonsGridWrapper';
import { ButtonTextSmall } from '@/components/buttons/ButtonTextSmall';
import { Boundary } from '@/components/helpers/Boundary';
import { EDGE } from '@/components/layout/sizes';
import { SectionTitle } from '@/components/sections/SectionTitle';
import { StyledText } from '@/components/texts/StyledText';
import { getHref } from '@/navigation/links';
import { useScreen } from '@/navigation/useScreen';
import { captureException } from '@/platform/crash-reports';
import { useAppDispatch, useAppSelector } from '@/store/store';
import type { MembershipRequest } from '@/suite/community/types';
import { countNotifications } from '@/suite/notifications/selectors';
import { ButtonFeatureBox, FEATURE_BOX_HEIGHT } from './ButtonFeatureBox';
import type { FeatureTile } from './feature-tiles';
import type { OrganizationMy } from './organizations-my';
import { STATUS_BAR_HEIGHT, StatusBarWithButton } from './StatusBarWithButton';
import { getHasWarning } from './warnings';

/** A location with what can be used there. */
export interface OrganizationGroupItem {
  id: string;
  organization: OrganizationMy;
  tiles: readonly FeatureTile[];
}

/**
 * Counted by hand, 60 in all. A change to the title's size or margins has to be repeated here, or
 * the height given to the list no longer fits what is drawn.
 */
const TITLE_HEIGHT = 24 + 28 + 8;
/**
 * Comes to 108. The outer 8s are the vertical padding of `styles.review` and the 16 is the margin
 * below `styles.text`, so those styles and this sum go together.
 */
const REVIEW_HEIGHT = 8 + 20 + 16 + 56 + 8;

/** For a list that draws only the groups in view. `columns` tiles stand side by side. */
export function getOrganizationGroupHeight({ organization, tiles }: OrganizationGroupItem, columns: number): number {
  // Tiles are left out even if the item has some, since an inactive group doesn't draw them: 60 +
  // 108 = 168.
  if (!organization.isOrganizationActive) return TITLE_HEIGHT + REVIEW_HEIGHT;
  // A row that is only partly filled still takes its full height: 7 tiles in 3 columns make 3
  // rows, and no tiles make 0. `columns` must be above zero.
  const tilesHeight = Math.ceil(tiles.length / columns) * FEATURE_BOX_HEIGHT;
  return TITLE_HEIGHT + (organization.membershipRequest ? STATUS_BAR_HEIGHT : 0) + tilesHeight;
}

/** A saved record may be damaged: it makes room for the one that the service sends, and the others stay. */
export function OrganizationGroup({ item }: { item: OrganizationGroupItem }) {
  const dispatch = useAppDispatch();
  // Runs when drawing the group throws. The report goes out first, then the record leaves the
  // store under the item's own id, which doesn't depend on the damaged organization.
  const drop = (error: Error) => {
    captureException(error);
    dispatch({ type: 'ORGANIZATION_REMOVE', meta: { organizationId: item.id } });
  };
  return (
    <Boundary onError={drop}>
      <Group item={item} />
    </Boundary>
  );
}

function Group({ item }: { item: OrganizationGroupItem }) {
  const { membershipRequest, isOrganizationActive, title } = item.organization;
  return (
    <>
      <SectionTitle isWide label={title} numberOfLines={1} />
      {isOrganizationActive ? (
        <>
          {membershipRequest && <ReviewBar membershipRequest={membershipRequest} />}
          <FeatureTiles {...item} />
        </>
      ) : (
        membershipRequest && <Review membershipRequest={membershipRequest} />
      )}
    </>
  );
}

interface ReviewProps {
  membershipRequest: MembershipRequest;
}

/**
 * Both forms of the review notice take their words and their action from here, so they can't drift
 * apart. `update` has the shape of button props and is spread into either button.
 */
function useReview({ membershipRequest }: ReviewProps) {
  const intl = useIntl();
  const { openModal } = useScreen();
  return {
    label: intl.formatMessage({ defaultMessage: 'Your request is in review.' }),
    update: {
      label: intl.formatMessage({ defaultMessage: 'Update' }),
      // Hands over the whole request rather than an id, so the modal can start from what was
      // already written.
      onTap: () => openModal('ModalOrganizationMembershipRequestUpdate', { membershipRequest }),
    },
  };
}

function ReviewBar(props: ReviewProps) {
  const { label, update } = useReview(props);
  return <StatusBarWithButton buttonRight={<ButtonTextSmall {...update} />} label={label} />;
}

/** All there is of a location that somebody has only asked to join. */
function Review(props: ReviewProps) {
  const { label, update } = useReview(props);
  return (
    <View style={styles.review}>
      <StyledText material="textAppearanceBodyMedium" style={styles.text}>
        {label}
      </StyledText>
      <ButtonsBigWrapper>
        <ButtonBigPrimary {...update} />
      </ButtonsBigWrapper>
    </View>
  );
}

/**
 * `dotted` and `counted` come with each tile and choose which notifications matter to it. A tile
 * without `counted` passes that value on as it is instead of counting.
 */
function FeatureTiles({ organization, tiles }: OrganizationGroupItem) {
  const intl = useIntl();
  const { openPage } = useScreen();
  const { width } = useWindowDimensions();
  const organizationId = organization.id;
  const all = useAppSelector(({ notificationsReducers }) => notificationsReducers.notifications);
  // Filtered outside the selector on purpose: a filter inside it would return a new array on each
  // run, and the component would be drawn again after store changes that don't concern it.
  const notifications = all.filter(({ organizationRef }) => organizationRef === organizationId);
  const companies = useAppSelector(({ companiesReducers }) => companiesReducers.companies);
  return (
    <ButtonsGridWrapper styleMarginAndroid="0 12px" styleMarginIOS="0 12px" styleMarginWeb="0 12px">
      {tiles.map(({ counted, dotted, feature, icon, label, page }) => (
        <ButtonsGridCellSmallWrapper key={feature} screenWidth={width}>
          <ButtonFeatureBox
            href={getHref(page, { organizationId })}
            icon={icon}
            isNotificationDot={dotted && countNotifications(notifications, dotted) > 0}
            isWarning={getHasWarning(feature, organization, companies)}
            label={intl.formatMessage(label)}
            notificationCount={counted && countNotifications(notifications, counted)}
            onTap={() => openPage(page, { organizationId })}
          />
        </ButtonsGridCellSmallWrapper>
      ))}
    </ButtonsGridWrapper>
  );
}

const styles = StyleSheet.create({
  review: { alignItems: 'center', paddingHorizontal: EDGE, paddingVertical: 8 },
  text: { alignSelf: 'flex-start', marginBottom: 16 },
});
