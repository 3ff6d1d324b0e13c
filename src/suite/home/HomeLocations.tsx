/*
 * Shows the person's locations as a paged list, one group of feature tiles per location, with the
 * widgets above. When a request to join is available, the list shares a column with a footer that
 * holds the entrance button. Otherwise the list is the whole page.
 */
import { useWindowDimensions, View } from 'react-native';
import { PageBodySafeAreaViewColumn } from '@/components/bodies/PageBodySafeAreaViewColumn';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonsFooterWrapper } from '@/components/buttons/ButtonsFooterWrapper';
import { useCellSmallCount } from '@/components/buttons/ButtonsGridWrapper';
import { ListPaged, type ListProps } from '@/components/lists/ListPaged';
import { useAppSelector } from '@/store/store';
import { getUserRef } from '@/suite/people/selectors';
import { getFeatureTiles } from './feature-tiles';
import { getOrganizationGroupHeight, OrganizationGroup } from './OrganizationGroup';
import type { OrganizationMy } from './organizations-my';
import { getIsRequestToJoinAvailable } from './request-to-join';
import { useEntrance } from './useEntrance';
import { Widgets } from './Widgets';

interface Props extends Pick<ListProps<OrganizationMy>, 'error' | 'onRefresh' | 'refreshing'> {
  organizations: readonly OrganizationMy[];
}

/** The locations with their features. Whoever belongs to none of them finds the way in at the foot. */
export function HomeLocations(props: Props) {
  const isEntranceShown = useAppSelector(getIsRequestToJoinAvailable);
  // Called before the early return, because hooks have to run in the same order at every render,
  // even if the button isn't shown.
  const entrance = useEntrance();
  if (!isEntranceShown) return <List {...props} />;
  return (
    <PageBodySafeAreaViewColumn>
      <List {...props} />
      <ButtonsFooterWrapper>
        <ButtonBigPrimary {...entrance} />
      </ButtonsFooterWrapper>
    </PageBodySafeAreaViewColumn>
  );
}

/**
 * Takes the locations out of the props and hands the rest, the error and the refreshing, to the
 * paged list.
 */
function List({ organizations, ...refreshing }: Props) {
  const { width } = useWindowDimensions();
  // The row height depends on how many tiles fit side by side, so a change of the window's width
  // has to reach it.
  const columns = useCellSmallCount(width);
  const userRef = useAppSelector(getUserRef);
  // The tiles are worked out once per location here, so that the height and the drawn group rest
  // on the same ones.
  const items = organizations.map((organization) => ({
    id: organization.id,
    organization,
    tiles: getFeatureTiles(organization, userRef),
  }));
  return (
    <ListPaged
      {...refreshing}
      getRowHeight={(item) => getOrganizationGroupHeight(item, columns)}
      items={items}
      ListFooterComponent={<View style={{ height: 16 }} />}
      ListHeaderComponent={<Widgets />}
      renderRow={OrganizationGroup}
    />
  );
}
