/*
 * Runs the welcome screen of a reception tablet. `ModeVisitorDisplayNative` keeps the screen awake
 * and gives `Display` the list of guest screens; `Welcome` shows the network's logo and title and
 * opens the modals. Check-in first asks for a code and branches on the answer, while check-out
 * goes straight to the code. Each modal opened here receives the organization as its parameter.
 */
import { useIntl } from 'react-intl';
import { Platform, StyleSheet, View } from 'react-native';
import { PageBodySafeAreaViewColumn } from '@/components/bodies/PageBodySafeAreaViewColumn';
import { ButtonBigPrimary, ButtonBigSecondary } from '@/components/buttons/ButtonBigPrimary';
import { alertConfirmation } from '@/components/feedback/alerts';
import { EDGE, getScreenMobileMaxWidth } from '@/components/layout/sizes';
import { ImageByUrl } from '@/components/media/ImageByUrl';
import { StyledText } from '@/components/texts/StyledText';
import { Display } from '@/navigation/Display';
import { useScreen } from '@/navigation/useScreen';
import { useKeepAwake } from '@/platform/keep-awake';
import { useAppSelector } from '@/store/store';
import { HomeBackground } from '@/suite/home/HomeBackground';
import { getNetworkByOrganizationId } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';

interface Props {
  organization: Organization;
}

/** Turns a tablet at the reception into the place where guests announce themselves. There is no way back. */
export function ModeVisitorDisplayNative({ organization }: Props) {
  // Long stretches may pass between two guests, and the welcome should still be lit when the next
  // one comes.
  useKeepAwake();
  return (
    <Display screens={guestScreens}>
      <HomeBackground>
        <Welcome organization={organization} />
      </HomeBackground>
    </Display>
  );
}

/**
 * `Welcome` opens three of these itself; the host selection is opened from within the request
 * form. `as const` keeps the names as literal types instead of plain strings.
 */
const guestScreens = [
  'ModalAuthPopup',
  'ModalOrganizationVisitCheckInNative',
  'ModalOrganizationVisitCheckOutNative',
  'ModalOrganizationVisitHostSelectNative',
  'ModalOrganizationVisitRequestCreateNative',
] as const;

function Welcome({ organization }: Props) {
  const intl = useIntl();
  const { openModal } = useScreen();
  // Logo and title belong to the network, not to the organization, so they are looked up by the
  // organization's id. Without a logo address its box is left out, margin included.
  const network = useAppSelector((state) => getNetworkByOrganizationId(state, organization.id));
  // Yes leads to the code, No to the request form, where a host is asked instead. Both ways start
  // from the one Check In button, so guests needn't know the difference beforehand.
  const checkIn = () =>
    alertConfirmation({
      buttonNoLabel: intl.formatMessage({ defaultMessage: 'No' }),
      buttonYesLabel: intl.formatMessage({ defaultMessage: 'Yes' }),
      onButtonNoPress: () => openModal('ModalOrganizationVisitRequestCreateNative', { organization }),
      onButtonYesPress: () => openModal('ModalOrganizationVisitCheckInNative', { organization }),
      text: intl.formatMessage({ defaultMessage: 'Do you have a visit code for express check-in?' }),
      title: intl.formatMessage({ defaultMessage: 'Visit Code' }),
    });
  return (
    <PageBodySafeAreaViewColumn style={styles.middle}>
      {network?.logoUrl && (
        <View style={styles.logo}>
          <ImageByUrl styleHeight={LOGO} styleWidth={LOGO} url={network.logoUrl} />
        </View>
      )}
      <StyledText
        human="displayEmphasized"
        material="textAppearanceDisplayMedium"
        // Larger still, it would push the buttons off a screen that doesn't scroll.
        maxFontSizeMultiplier={1.3}
        role="heading"
        style={styles.title}
        styleTextAlign="center"
      >
        {intl.formatMessage({ defaultMessage: 'Welcome to {networkTitle}' }, { networkTitle: network?.title })}
      </StyledText>
      <View style={styles.buttons}>
        <ButtonBigPrimary
          label={intl.formatMessage({ id: 'check-in-visit-button', defaultMessage: 'Check In' })}
          onTap={checkIn}
        />
        {organization.visitorsCheckOutEnabled && (
          <ButtonBigSecondary
            label={intl.formatMessage({ id: 'check-out-visit-button', defaultMessage: 'Check Out' })}
            onTap={() => openModal('ModalOrganizationVisitCheckOutNative', { organization })}
          />
        )}
      </View>
    </PageBodySafeAreaViewColumn>
  );
}

/**
 * Used for height and width, so the logo's box is a square.
 */
const LOGO = 80;

/**
 * The buttons fill a narrow screen but stop at the width of a phone on a wide one; that limit is
 * read once, when this module loads. The logo needs `overflow: 'hidden'`, or the image's corners
 * would stick out of the rounded box.
 */
const styles = StyleSheet.create({
  buttons: { gap: 16, maxWidth: getScreenMobileMaxWidth(), padding: EDGE, width: '100%' },
  logo: { borderRadius: 16, marginBottom: 16, overflow: 'hidden' },
  middle: { alignItems: 'center', justifyContent: 'center' },
  title: { marginVertical: Platform.OS === 'ios' ? 40 : 32, maxWidth: '80%' },
});
