/*
 * Draws a centred-off column with a picture, a heading and up to three optional lines, then
 * whatever the caller nests below. The picture is found through `id`, `kind` and `url`, which go
 * on to `RecordPicture` untouched. Place, notice and time appear in that fixed order and take no
 * room when they are left out. The children stand outside the padded block of texts, so they bring
 * their own side padding.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/utils/theme';
import type { RecordKind } from '../illustrations/PicturePlaceholder';
import { COLUMN, EDGE, RADIUS } from '../layout/sizes';
import { RecordPicture } from '../media/RecordPicture';
import { StyledText } from '../texts/StyledText';

interface Props {
  /** What is said of it. */
  children?: ReactNode;
  id: string;
  kind: RecordKind;
  /** Stands out in red. */
  notice?: string;
  /** Where it is. */
  place?: string | null;
  /** When it is. */
  time?: string;
  title: string;
  url?: string | null;
}

/** At the head of a page or form: what it is about, by picture and name. */
export function SectionRecord({ children, id, kind, notice, place, time, title, url }: Props) {
  const { colors } = useTheme();
  // Shared by the three lines and spread first, so that a prop written after it wins: the notice
  // keeps the size and alignment but turns red. `as const` keeps the strings as literals, which
  // the props of `StyledText` ask for.
  const line = {
    material: 'textAppearanceBodyLarge',
    styleColor: colors.onSurfaceVariant,
    styleTextAlign: 'left',
  } as const;
  return (
    <View style={styles.column}>
      <View style={styles.texts}>
        <View style={styles.picture}>
          <RecordPicture id={id} kind={kind} url={url} />
        </View>
        <StyledText material="textAppearanceHeadlineLarge" role="heading">
          {title}
        </StyledText>
        {place && <StyledText {...line}>{place}</StyledText>}
        {notice && (
          <StyledText {...line} styleColor={colors.red}>
            {notice}
          </StyledText>
        )}
        {time && (
          <StyledText {...line} style={styles.time}>
            {time}
          </StyledText>
        )}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { ...COLUMN, gap: 8, marginBottom: 8 },
  picture: { borderRadius: RADIUS, marginBottom: 16, overflow: 'hidden' },
  texts: { paddingHorizontal: EDGE, paddingTop: 8 },
  time: { fontWeight: '500' },
});
