/*
 * Shows a grid of headline tiles for one location, each leading to a page of charts, and on the
 * web offers a button that opens the report modal. One request brings the figures for the whole
 * grid, and a tile takes its own block out of the answer. The list of tiles depends on the
 * location and comes from getTiles, while getFigures turns a block into what the tile shows.
 * Pulling to refresh and retrying after an error both repeat that single request.
 */
import { defineMessage, useIntl } from 'react-intl';
import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { ButtonsGridCellWrapper, ButtonsGridWrapper } from '@/components/buttons/ButtonsGridWrapper';
import { textButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import { getHref } from '@/navigation/links';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { useRequest } from '@/store/useRequest';
import type { Organization } from '@/suite/organizations/types';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { capitalize } from '@/utils/date-labels';
import { formatDay } from './format-day';
import { HeadlineTile } from './HeadlineTile';
import { getFigures, getTiles } from './headline-tiles';
import { fetchAnalyticsGet } from './requests';

const createReport = defineMessage({ defaultMessage: 'Create Report' });
/** With the cells' own padding the edges stand at 16 and the tiles 8 apart. */
const gridMargin = { styleMarginAndroid: '4px 12px', styleMarginIOS: '4px 12px', styleMarginWeb: '4px 12px' };

/** What the figures of a location say, area by area. */
export default function PageOrganizationAnalyticsMain({
  organizationId,
}: ScreenProps<'PageOrganizationAnalyticsMain'>) {
  const organization = useOrganization(organizationId);
  const { openModal } = useScreen();
  // The modal gets the whole location, not its id, because the report's filters need its time zone
  // and its address is built from it.
  const openReport = () => openModal('ModalOrganizationAnalyticsReportCreate', { organization });
  return (
    <>
      <NavBarForPages
        rightButtons={[
          // A report comes as a file, which a browser keeps by itself.
          Platform.OS === 'web' && textButton('NAVBAR_BUTTON_ANALYTICS_MAIN_CREATE_REPORT', createReport, openReport),
        ]}
      />
      <Tiles organization={organization} />
    </>
  );
}

/**
 * Stands apart from the page so that the navigation bar doesn't render again when the request or
 * the window width changes.
 */
function Tiles({ organization }: { organization: Organization }) {
  const intl = useIntl();
  const { width } = useWindowDimensions();
  const { openPage } = useScreen();
  const { currencyCode, id: organizationId, timezoneId } = organization;
  // A tile counts as loading only while there is no answer at all, so a refresh keeps the earlier
  // figures in view. After a failed first request the tiles stay and can still be tapped, without
  // figures.
  const { answer, error, isLoading, isRefreshing, refresh } = useRequest(fetchAnalyticsGet, { organizationId });

  // Blocks differ in shape and some carry no period, hence the loose type and the cast. A period
  // in October gives "October"; a missing block or an empty period gives no date. Capitals are
  // added because many languages write months in lower case.
  const getDate = (figures: object | null | undefined) => {
    const { period } = (figures ?? {}) as { period?: string | null };
    return period ? capitalize(formatDay(intl, period, timezoneId, { month: 'long' })) : undefined;
  };
  const now = intl.formatMessage({ defaultMessage: 'Now' });
  return (
    <PageBodySafeAreaScrollView error={error} onRetry={refresh} refreshing={isRefreshing}>
      <ButtonsGridWrapper {...gridMargin}>
        {getTiles(organization).map((tile) => {
          // A tile that is of now says so even before the answer comes, as its label doesn't
          // depend on the figures.
          const { block, isOfNow, label, page } = tile;
          const figures = answer?.[block];
          return (
            <ButtonsGridCellWrapper key={block} screenWidth={width}>
              <View style={styles.cell}>
                <HeadlineTile
                  date={isOfNow ? now : getDate(figures)}
                  figures={getFigures(tile, { answer: figures, currencyCode, intl })}
                  href={getHref(page, { organizationId })}
                  isLoading={!answer && (isLoading || isRefreshing)}
                  label={intl.formatMessage(label)}
                  onTap={() => openPage(page, { organizationId })}
                />
              </View>
            </ButtonsGridCellWrapper>
          );
        })}
      </ButtonsGridWrapper>
    </PageBodySafeAreaScrollView>
  );
}

/**
 * The 4 here adds to the grid's margin of 12 to make 16 at the edges, and two neighbours give 4 +
 * 4 = 8 between them. Change it together with gridMargin.
 */
const styles = StyleSheet.create({ cell: { flexGrow: 1, padding: 4 } });
