/*
 * Supplies the parts that integration pages are put together from. VendorBody opens a page with
 * the vendor's picture, name and description and puts the page's own content below. The other
 * components can stand in that content: an account header, notes that send the reader to an
 * administrator, and a connect button whose looks depend on the platform.
 */
import type { ComponentProps, ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { Platform, StyleSheet, View } from 'react-native';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonFullListItem } from '@/components/buttons/ButtonFullListItem';
import { ButtonsFooterWrapper, FADE_HEIGHT } from '@/components/buttons/ButtonsFooterWrapper';
import { ButtonsRowColumn } from '@/components/buttons/ButtonsRowColumn';
import { ButtonTextSmall } from '@/components/buttons/ButtonTextSmall';
import { COLUMN } from '@/components/layout/sizes';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionHeader } from '@/components/sections/SectionHeader';
import { TextNoteSecondary } from '@/components/texts/TextNoteSecondary';
import { TextUniversalMedium } from '@/components/texts/TextUniversalMedium';
import { VendorPicture } from './VendorPicture';
import type { Vendor } from './vendors';

/** What all vendors' pages begin with. */
export function VendorBody({
  children,
  description,
  vendor,
}: {
  /**
   * Scrolls together with the head, as all of it is inside one scroll view.
   */
  children: ReactNode;
  description: string;
  vendor: Vendor;
}) {
  return (
    <PageBodySafeAreaScrollView>
      <VendorPicture Icon={vendor.Icon} />
      <ColumnHeader label={vendor.name} />
      <TextUniversalMedium>{description}</TextUniversalMedium>
      {children}
    </PageBodySafeAreaScrollView>
  );
}

/** Starts where the rows under it start, in a wide window too. */
export const ColumnHeader = (props: ComponentProps<typeof SectionHeader>) => (
  <View style={COLUMN}>
    <SectionHeader {...props} />
  </View>
);

/**
 * Without onEditTap there is no Edit button, so a page that mustn't offer editing leaves it out.
 */
export function SectionAccountHeader({ onEditTap }: { onEditTap?: () => void }) {
  const intl = useIntl();
  return (
    <ColumnHeader
      buttonRight={
        onEditTap && <ButtonTextSmall label={intl.formatMessage({ defaultMessage: 'Edit' })} onTap={onEditTap} />
      }
      label={intl.formatMessage({ defaultMessage: 'Account' })}
    />
  );
}

export function AskToConnect() {
  const intl = useIntl();
  return (
    <TextNoteSecondary>
      {intl.formatMessage({ defaultMessage: 'Ask your product administrator to connect the integration.' })}
    </TextNoteSecondary>
  );
}

export function AskToChange() {
  const intl = useIntl();
  return (
    <TextNoteSecondary>
      {intl.formatMessage({
        defaultMessage: 'Ask your product administrator to edit or disconnect the integration.',
      })}
    </TextNoteSecondary>
  );
}

/**
 * isLoading and onTap pass unchanged to whichever button the platform gets. The label is taken out
 * first, since it may need the default text.
 */
interface ButtonConnectProps {
  isLoading?: boolean;
  label?: string;
  onTap: () => void;
}

export function ButtonConnect({ label, ...button }: ButtonConnectProps) {
  const intl = useIntl();
  // Only a missing label falls back to Connect.
  const text = label ?? intl.formatMessage({ defaultMessage: 'Connect' });
  // On iOS the footer wrapper stands within the page's content and so needs the margin of
  // FADE_HEIGHT above it. Elsewhere the button is a list item in a section, which needs no such
  // margin.
  return Platform.OS === 'ios' ? (
    <View style={styles.foot}>
      <ButtonsFooterWrapper>
        <ButtonBigPrimary {...button} label={text} />
      </ButtonsFooterWrapper>
    </View>
  ) : (
    <SectionGroup>
      <ButtonsRowColumn>
        <ButtonFullListItem {...button} label={text} />
      </ButtonsRowColumn>
    </SectionGroup>
  );
}

// Here the bar stands under the text, and mustn't fade it.
const styles = StyleSheet.create({ foot: { marginTop: FADE_HEIGHT } });
