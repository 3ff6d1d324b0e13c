/*
 * Shows either the store links of the network's published apps or an offer to get such apps. The
 * app configuration in the store decides between the two, while `NetworkSettings` holds both back
 * until the network's record is there. `Published` builds its addresses from the ids in the
 * configuration and leaves out what has no id. `Offer` is fixed text with a button to the website.
 */
import type { ComponentType } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { PageBodySafeAreaScrollView, ScrollViewRefreshable } from '@/components/bodies/PageBodySafeAreaScrollView';
import { PageBodySafeAreaViewColumn } from '@/components/bodies/PageBodySafeAreaViewColumn';
import { ActionLinkBlue } from '@/components/buttons/ActionLinkBlue';
import { ButtonAppStoreSvg, ButtonPlayStoreSvg } from '@/components/buttons/ButtonAppStoreSvg';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonExternal } from '@/components/buttons/ButtonExternal';
import { ButtonsFooterWrapper } from '@/components/buttons/ButtonsFooterWrapper';
import { ButtonExternalWrapper } from '@/components/buttons/ButtonsRowColumn';
import { openURLEmbedded } from '@/components/feedback/openURL';
import { IconGlobe, IconHeartOutline, IconPuzzle } from '@/components/icons/glyphs';
import { COLUMN, EDGE } from '@/components/layout/sizes';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionTitle } from '@/components/sections/SectionTitle';
import { StyledText } from '@/components/texts/StyledText';
import type { AppConfig } from '@/store/app-config';
import { useAppSelector } from '@/store/store';
import { websiteUrl } from '@/utils/environment';
import { useTheme } from '@/utils/theme';
import { NetworkSettings } from './NetworkSettings';

/** The network's own apps in the stores, or what they would bring. */
export default function PageProductSettingsMobileApps() {
  const appConfig = useAppSelector(({ appConfigReducers }) => appConfigReducers.appConfig);
  // One store is enough: with Android false and iOS true the page counts as published. A
  // configuration that isn't there yet gives `undefined` and so leads to the offer.
  const isPublished = appConfig?.androidAppIsPublished || appConfig?.iosAppIsPublished;
  // The render function ignores the network it is given; the wrapper serves here for its loading
  // and error pages.
  return <NetworkSettings>{() => (isPublished ? <Published {...appConfig} /> : <Offer />)}</NetworkSettings>;
}

/**
 * Picked from `AppConfig` so that the whole configuration can be spread into `Published` while it
 * declares just the ids it reads.
 */
type StoreIds = Pick<AppConfig, 'androidPackageName' | 'gaPropertyId' | 'iosAppStoreId'>;

function Published({ androidPackageName, gaPropertyId, iosAppStoreId }: StoreIds) {
  const intl = useIntl();
  // Puts `gaPropertyId` into the address unchecked. That holds because the button calling it is
  // rendered just when the id is set; another caller would need the same test.
  const openAnalytics = () =>
    openURLEmbedded(
      `https://analytics.google.com/analytics/web/provision/?authuser=1#/p${gaPropertyId}/reports/reportinghub`,
    );
  // Makes the links that fill `{google}` and `{apple}` in the sentence about badges. The name is
  // both the link's text and its key, so two links in one message need different names.
  const badgesOf = (name: string, address: string) => (
    <ActionLinkBlue href={address} hrefOpenMobile={openURLEmbedded} key={name}>
      {name}
    </ActionLinkBlue>
  );
  // Each badge depends on its own id: with `iosAppStoreId` alone, one badge is drawn. The
  // analytics section keeps its header and footer without a `gaPropertyId` and loses just the
  // button.
  return (
    <PageBodySafeAreaScrollView>
      <SectionGroup
        footer={intl.formatMessage({
          defaultMessage:
            'Your mobile apps are available on Google Play and Apple App Store. Promote the apps by placing the badges and app download links around your website and space.',
        })}
      />
      <View style={styles.badges}>
        {androidPackageName && (
          <ButtonPlayStoreSvg href={`https://play.google.com/store/apps/details?id=${androidPackageName}`} />
        )}
        {iosAppStoreId && <ButtonAppStoreSvg href={`https://apps.apple.com/us/app/id${iosAppStoreId}`} />}
      </View>
      <SectionGroup
        footer={intl.formatMessage(
          { defaultMessage: 'Download high quality badges directly from {google} and {apple}.' },
          {
            apple: badgesOf('Apple', 'https://developer.apple.com/app-store/marketing/guidelines/'),
            google: badgesOf('Google', 'https://play.google.com/intl/en_us/badges/'),
          },
        )}
      />
      <SectionGroup
        footer={intl.formatMessage({
          defaultMessage: 'Your apps come with a built-in Google Analytics to track user behavior.',
        })}
        header={intl.formatMessage({ defaultMessage: 'Analytics' })}
      >
        {gaPropertyId && (
          <ButtonExternalWrapper>
            <ButtonExternal
              label={intl.formatMessage({ defaultMessage: 'Open Google Analytics' })}
              onTap={openAnalytics}
            />
          </ButtonExternalWrapper>
        )}
      </SectionGroup>
    </PageBodySafeAreaScrollView>
  );
}

function Offer() {
  const intl = useIntl();
  // `endsInScroll` and the footer hang on the same `websiteUrl` and must change together. With an
  // address the button's footer ends the page; without one the scroll view is the last thing on
  // it.
  return (
    <PageBodySafeAreaViewColumn endsInScroll={!websiteUrl}>
      <ScrollViewRefreshable>
        <SectionTitle label={intl.formatMessage({ defaultMessage: 'Upgrade to Branded Mobile Apps' })} />
        <Advantage
          Icon={IconHeartOutline}
          text={intl.formatMessage({
            defaultMessage:
              'Establish customer devotion to your products and services to encourage repeat purchases and high retention.',
          })}
          title={intl.formatMessage({ defaultMessage: 'Brand Loyalty' })}
        />
        <Advantage
          Icon={IconGlobe}
          text={intl.formatMessage({
            defaultMessage:
              'Empower members and external customers to discover, purchase, and enjoy your services on the go.',
          })}
          title={intl.formatMessage({ defaultMessage: 'Public Visibility' })}
        />
        <Advantage
          Icon={IconPuzzle}
          text={intl.formatMessage({
            defaultMessage:
              'Equip yourself with Intercom, Google Analytics, and other integrations, to build better customer experiences.',
          })}
          title={intl.formatMessage({ defaultMessage: 'More Integrations' })}
        />
      </ScrollViewRefreshable>
      {websiteUrl && (
        <ButtonsFooterWrapper>
          <ButtonBigPrimary
            label={intl.formatMessage({ defaultMessage: 'Get Started' })}
            onTap={() => openURLEmbedded(`${websiteUrl}/mobile-apps/`)}
          />
        </ButtonsFooterWrapper>
      )}
    </PageBodySafeAreaViewColumn>
  );
}

/**
 * `Icon` is the component itself, not an element, because `Advantage` sets its size and colour so
 * that the rows look alike.
 */
interface AdvantageProps {
  Icon: ComponentType<{ color?: string; size?: number }>;
  text: string;
  title: string;
}

function Advantage({ Icon, text, title }: AdvantageProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.advantage}>
      <Icon color={colors.primary} size={40} />
      <View style={styles.texts}>
        <StyledText material="textAppearanceTitleMedium">{title}</StyledText>
        <StyledText material="textAppearanceBodyMedium" styleColor={colors.onSurfaceVariant}>
          {text}
        </StyledText>
      </View>
    </View>
  );
}

/**
 * `COLUMN` is spread first, so that the entries after it win where both set the same property. In
 * `texts`, `flex: 1` gives the text the width left beside the icon; without it a long text in a
 * row would run past the edge instead of wrapping.
 */
const styles = StyleSheet.create({
  advantage: {
    ...COLUMN,
    alignItems: 'center',
    flexDirection: 'row',
    gap: 16,
    paddingHorizontal: EDGE,
    paddingVertical: 12,
  },
  badges: { ...COLUMN, gap: 8, paddingHorizontal: EDGE, paddingVertical: 8 },
  texts: { flex: 1, gap: 2 },
});
