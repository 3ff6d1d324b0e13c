/*
 * Draws one desk as a card that can be tapped, with its picture on the left and its title,
 * availability and price on the right. The caller supplies the desk, the availability text and
 * what a tap does; the emoji for credits comes from the store and goes into the price label.
 * `deskGrid` gives a grid the measures that fit this card.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { CardWrapper } from '@/components/layout/CardWrapper';
import { RecordPicture } from '@/components/media/RecordPicture';
import { StyledText } from '@/components/texts/StyledText';
import { useAppSelector } from '@/store/store';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { displayDeskPriceLabel } from './labels';
import type { Desk } from './types';

/**
 * Both the height of a grid cell and the width of the picture, so in a cell of 100 the picture is
 * a square.
 */
const DESK_HEIGHT = 100;

/** How desks stand in a grid. */
export const deskGrid = { gap: 8, getCellHeight: () => DESK_HEIGHT };

interface Props {
  /** How many seats there are, or how many of them are free. */
  availabilityText: string | undefined;
  desk: Desk;
  href?: string;
  onTap: () => void;
  organization: Organization;
}

/** A desk in a list: how it looks, what it offers and what a seat costs. */
export function ButtonDesk({ availabilityText, desk, href, onTap, organization }: Props) {
  const intl = useIntl();
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));
  // `as const` keeps the material's name as a literal type instead of widening it to string when
  // it is spread into the texts.
  const small = { material: 'textAppearanceBodySmall', numberOfLines: 1 } as const;
  return (
    <CardWrapper href={href} onTap={onTap} style={styles.card}>
      <View style={styles.picture}>
        <RecordPicture id={desk.id} isFilling kind="desk" url={desk.imageUrl} />
      </View>
      <View style={styles.texts}>
        <StyledText material="textAppearanceTitleMedium" numberOfLines={2}>
          {desk.title}
        </StyledText>
        <StyledText {...small} style={styles.availability}>
          {availabilityText}
        </StyledText>
        <StyledText {...small}>{displayDeskPriceLabel(intl, desk, organization, creditsEmoji)}</StyledText>
      </View>
    </CardWrapper>
  );
}

const styles = StyleSheet.create({
  availability: { fontWeight: '500' },
  card: { flex: 1, flexDirection: 'row' },
  picture: { width: DESK_HEIGHT },
  texts: { flex: 1, justifyContent: 'space-evenly', paddingHorizontal: 16, paddingVertical: 8 },
});
