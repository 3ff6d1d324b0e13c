/*
 * Shows the accent colour and the two gradient colours of a network as rows under a preview of
 * them. NetworkSettings hands over the network and a failure node, Colors lays them out, and
 * ColorRow draws a swatch and a text from the same stored string. Nothing is changed on the page
 * itself: an editor gets a bar button that opens a modal, which is given the same network object.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { editButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { getIsProductEditor } from '@/suite/organizations/selectors';
import type { Network } from '@/suite/organizations/types';
import { parseColor } from '@/utils/colors';
import { NetworkSettings } from '../NetworkSettings';
import { ACCENT_COLOR_DEFAULT, AppearancePreview } from './AppearancePreview';
import { ColorSwatch } from './ColorSwatch';

/** The colours that a network gives its app. */
export default function PageProductSettingsAppearance() {
  return <NetworkSettings>{(network, failure) => <Colors failure={failure} network={network} />}</NetworkSettings>;
}

interface Props {
  failure: ReactNode;
  network: Network;
}

/**
 * The failure node is rendered for editors only. For everybody else rightButtons is false rather
 * than an array, so the bar has no edit button.
 */
function Colors({ failure, network }: Props) {
  const intl = useIntl();
  const { openModal } = useScreen();
  const isEditor = useAppSelector(getIsProductEditor);
  const edit = () => openModal('ModalProductSettingsAppearanceEdit', { network });
  return (
    <>
      <NavBarForPages rightButtons={isEditor && [editButton('NAVBAR_BUTTON_PRODUCT_SETTINGS_APPEARANCE_EDIT', edit)]} />
      <PageBodySafeAreaScrollView>
        {isEditor && failure}
        <AppearancePreview {...network} />
        <SectionGroup
          footer={intl.formatMessage({
            defaultMessage: 'This color is used for key interface elements, such as icons and buttons.',
          })}
        >
          <ColorRow
            color={network.themeAccentColor}
            colorDefault={ACCENT_COLOR_DEFAULT}
            label={intl.formatMessage({ defaultMessage: 'Accent Color' })}
          />
        </SectionGroup>
        <SectionGroup
          footer={intl.formatMessage({
            id: 'suite-page-product-settings-main-background-color-description',
            defaultMessage: 'These colors are used for a top-to-bottom gradient on the main page of your application.',
          })}
        >
          <ColorRow
            color={network.themeBackgroundColorTop}
            isBorderBottom
            label={intl.formatMessage({ defaultMessage: 'Background Top Color' })}
          />
          <ColorRow
            color={network.themeBackgroundColorBottom}
            label={intl.formatMessage({ defaultMessage: 'Background Bottom Color' })}
          />
        </SectionGroup>
      </PageBodySafeAreaScrollView>
    </>
  );
}

interface RowProps {
  color: string | null | undefined;
  colorDefault?: string;
  isBorderBottom?: boolean;
  label: string;
}

/**
 * Swatch and text fall back separately. The swatch takes colorDefault when parseColor yields null
 * or undefined, while the text uses || so that an empty string also reads as Default. An accent
 * colour of null has ACCENT_COLOR_DEFAULT behind it, but the background rows pass no colorDefault,
 * so their fallback is undefined. A stored 12484c is printed just so, without normalising.
 */
function ColorRow({ color, colorDefault, ...rest }: RowProps) {
  const intl = useIntl();
  return (
    <ListItemLabelValue
      {...rest}
      renderIconLeft={({ size }) => <ColorSwatch color={parseColor(color) ?? colorDefault} size={size} />}
      value={color || intl.formatMessage({ defaultMessage: 'Default' })}
    />
  );
}
