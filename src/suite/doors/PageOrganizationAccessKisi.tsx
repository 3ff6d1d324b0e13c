/*
 * Shows the doors of a location as a grid of buttons that unlock them. One hook supplies the
 * locks, the state of loading and the unlocking; the page picks a body to match. As long as there
 * are no locks, that is a loader, an error or a notice, and once there are some the grid stays,
 * even when a later refresh fails.
 */
import { useIntl } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import { PageBodyError } from '@/components/bodies/PageBodyError';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { PageBodyNoData } from '@/components/bodies/PageBodyNoData';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { ButtonsGridCellSmallWrapper, ButtonsGridWrapper } from '@/components/buttons/ButtonsGridWrapper';
import type { ScreenProps } from '@/navigation/table';
import { EXCEPTION_USER_HAS_NO_PERMISSION } from '@/store/error-types';
import { ButtonLock } from './ButtonLock';
import { useDoors } from './useDoors';

type Props = ScreenProps<'PageOrganizationAccessKisi'>;

/** With the tiles' own margin the edges stand at 16 and the tiles 8 apart. */
const GRID_MARGIN = '4px 12px';

export default function PageOrganizationAccessKisi({ organizationId }: Props) {
  const intl = useIntl();
  const { width } = useWindowDimensions();
  const { loading, locks, unlocking } = useDoors(organizationId);
  const { error, isLoading, isRefreshing, refresh } = loading;
  // Shared by two cases: a location without locks, and a person without permission, who reads the
  // same words.
  const noLocks = {
    text: intl.formatMessage({ defaultMessage: 'Easily find and unlock your doors.' }),
    title: intl.formatMessage({ defaultMessage: 'No Locks' }),
  };
  if (locks.length === 0) {
    // A retry after an error shows the loader again, so the error page doesn't stand there
    // unchanged while the request runs.
    if (isLoading || (error && isRefreshing)) return <PageBodyLoader />;
    // Has to precede the general error below. Trying again wouldn't grant the permission, so no
    // retry is offered.
    if (error?.type === EXCEPTION_USER_HAS_NO_PERMISSION) return <PageBodyError {...noLocks} />;
    // Reached when loading has ended without an error: the list is really empty.
    if (!error) return <PageBodyNoData {...noLocks} />;
    return (
      <PageBodyError
        onRetry={refresh}
        text={intl.formatMessage({ defaultMessage: "Couldn't show locks. Check the internet and try again." })}
      />
    );
  }
  // An error is handed to the scroll view here, which leaves the doors usable. Progress is looked
  // up by the lock's id as a string, so a tap on one door doesn't set the others spinning.
  return (
    <PageBodySafeAreaScrollView error={error} onRefresh={refresh} refreshing={isRefreshing}>
      <ButtonsGridWrapper styleMarginAndroid={GRID_MARGIN} styleMarginIOS={GRID_MARGIN} styleMarginWeb={GRID_MARGIN}>
        {locks.map((lock) => (
          <ButtonsGridCellSmallWrapper key={lock.id} screenWidth={width}>
            <ButtonLock
              isUnlocking={unlocking.isRunningFor(String(lock.id))}
              lock={lock}
              onTap={() => unlocking.run(lock)}
            />
          </ButtonsGridCellSmallWrapper>
        ))}
      </ButtonsGridWrapper>
    </PageBodySafeAreaScrollView>
  );
}
