import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFontScale } from '@/utils/fonts';
import { useTheme } from '@/utils/theme';
import { COLUMN, COLUMN_MAX_WIDTH, EDGE, getMediaMobileMaxWidth, INDENT } from '../layout/sizes';
import { StyledText } from '../texts/StyledText';
import { BAR_BUTTON_WIDTH, BarButtons, getButtonsWidth } from './BarButtons';
import { LargeTitleText } from './LargeTitle';
import { type Bar, type BarButton, COLOR_ON_BRAND } from './ScreenFrame';

export interface TopBarProps {
  /** The way back, unless the bar brings buttons of its own for its start. */
  back?: BarButton;
  bar: Bar;
  hasLargeTitle: boolean;
  /** The screen's content takes the full width of the window. */
  isWide: boolean;
  isModal: boolean;
  title: string;
}

const HEIGHT = 56;
/** How much larger than normal a title becomes in the bar, which keeps its height. */
const MAX_SCALE = 1.3;
/** What a letter of the title takes on average; Cyrillic ones are wider. */
const getLetterWidth = (title: string) => (/[а-яіїєґ]/i.test(title) ? 12.6 : 11.5);

const ignore = () => undefined;

/** The bar over a screen, on Android and in browsers. A page that can be searched keeps its large title under it. */
export function TopBar({ back, bar, hasLargeTitle, isModal, isWide, title }: TopBarProps) {
  const { colors } = useTheme();
  const { left, right, top } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const isInLine = width > getMediaMobileMaxWidth() && hasLargeTitle;
  const { brandColor, onSearchValueChange = ignore, rightButtons = [], searchAutoFocus, SearchBar, searchValue } = bar;
  const color = brandColor && COLOR_ON_BRAND;
  const leftButtons = bar.leftButtons ?? (back ? [back] : []);
  const barWidth = isModal ? Math.min(width, COLUMN_MAX_WIDTH) : width;
  const titleWidth = barWidth - EDGE - getButtonsWidth(leftButtons) - getButtonsWidth(rightButtons);
  const scale = Math.min(useFontScale(), MAX_SCALE);
  const isLong = title.length * getLetterWidth(title) * scale > titleWidth;
  // On Android a modal that is searched has no title.
  const isSearchInBar = SearchBar !== undefined && isModal && (Platform.OS === 'android' || title === '');
  const opener = SearchBar && rightButtons.find(({ icon }) => icon === 'search');
  const search = SearchBar && (
    <SearchBar autoFocus={searchAutoFocus} onChange={onSearchValueChange} opener={opener} value={searchValue ?? ''} />
  );
  return (
    <View
      style={{
        backgroundColor: brandColor ?? colors.background,
        paddingLeft: left,
        paddingRight: right,
        paddingTop: top,
      }}
    >
      <View style={styles.bar}>
        <BarButtons buttons={leftButtons} color={color ?? colors.onSurface} />
        <View
          style={[styles.title, leftButtons.length === 0 && styles.titleAtEdge, isSearchInBar && styles.searchInBar]}
        >
          {isSearchInBar
            ? search
            : !hasLargeTitle &&
              title !== '' && (
                <StyledText
                  aria-level={1}
                  material={isLong ? 'textAppearanceTitleMedium' : 'textAppearanceTitleLarge'}
                  maxFontSizeMultiplier={isLong ? 1.15 : MAX_SCALE}
                  numberOfLines={2}
                  role="heading"
                  styleColor={color}
                >
                  {title}
                </StyledText>
              )}
        </View>
        <BarButtons buttons={rightButtons.filter((button) => button !== opener)} color={color} />
      </View>
      {!isSearchInBar && search && (
        <View style={[isInLine && styles.titleLine, !isWide && COLUMN]}>
          {hasLargeTitle && <LargeTitleText color={color} isWide text={title} />}
          <View style={[styles.search, isInLine && styles.searchInLine]}>{search}</View>
        </View>
      )}
    </View>
  );
}

const SIDE = 4;
/** Where the search field stands beside the title. */
const SEARCH_WIDTH = 360;

const styles = StyleSheet.create({
  bar: { alignItems: 'center', flexDirection: 'row', height: HEIGHT, paddingHorizontal: SIDE },
  search: { paddingBottom: 8, paddingHorizontal: EDGE },
  searchInBar: { paddingEnd: EDGE - SIDE },
  searchInLine: { paddingBottom: 12, width: SEARCH_WIDTH + 2 * EDGE },
  title: { flex: 1, paddingEnd: 4, paddingStart: INDENT - SIDE - BAR_BUTTON_WIDTH },
  titleLine: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  titleAtEdge: { paddingStart: EDGE - SIDE },
});
