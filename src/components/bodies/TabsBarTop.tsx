/*
 * Draws a row of tabs and below it the scenes of those visited so far. It keeps no selection of
 * its own: a tap goes to `onTabChange`, and the scene changes once the parent passes another
 * `tabKey`. What it does remember is which keys were shown, so that a scene is mounted on its
 * first visit and afterwards hidden rather than unmounted.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme } from '@/utils/theme';
import { BodyTitle } from '../base/BodyTitle';
import { type TapHandler, Touchable } from '../base/Touchable';
import { BadgeLabel } from '../icons/BadgeLabel';
import { ScrollRow } from '../layout/ScrollRow';
import { getMediaMobileMaxWidth } from '../layout/sizes';
import { BelowBar } from '../nav-bars/BelowBar';
import { useFullWidth } from '../nav-bars/LargeTitle';
import { StyledText } from '../texts/StyledText';

export interface Tab<Key extends string = string> {
  /**
   * Absent and 0 look the same: no badge is drawn.
   */
  badge?: number;
  href?: string;
  key: Key;
  title: string;
}

interface Props<Key extends string> {
  onTabChange: (change: { e: Parameters<TapHandler>[0]; tab: Tab<Key> }) => void;
  renderScene: (props: { route: Tab<Key> }) => ReactNode;
  /** An unknown key selects the first tab. */
  tabKey: string;
  tabs: readonly Tab<Key>[];
}

/** On a phone held sideways the system's buttons or the camera lie at a side. */
function BesideBars({ children }: { children: ReactNode }) {
  // The side insets become padding here and are passed on as 0, so that a child which reads them
  // doesn't add them again: with 44 at the left, a scene starts at 44 and not at 88.
  const { left, right, ...rest } = useSafeAreaInsets();
  return (
    <View style={[styles.scene, { paddingLeft: left, paddingRight: right }]}>
      <SafeAreaInsetsContext value={{ ...rest, left: 0, right: 0 }}>{children}</SafeAreaInsetsContext>
    </View>
  );
}

/** Tabs over the scene of the selected one. A scene that was shown stays as it was left. */
export function TabsBarTop<Key extends string>({ onTabChange, renderScene, tabKey, tabs }: Props<Key>) {
  useFullWidth();
  const { colors } = useTheme();
  const isWide = useWindowDimensions().width > getMediaMobileMaxWidth();
  // Undefined only when `tabs` is empty; then there is no tab to mark and no scene to draw.
  const selected = tabs.find(({ key }) => key === tabKey) ?? tabs[0];
  // Keys are added and not taken out, but scenes are drawn from `tabs`, so a tab that is gone
  // takes its scene along.
  const [shownKeys, setShownKeys] = useState<readonly string[]>([]);
  // Setting state while rendering makes React render again at once, before the children. The check
  // is what ends it: from ['a'], selecting 'b' gives ['a', 'b'], and the next pass sets nothing.
  if (selected && !shownKeys.includes(selected.key)) setShownKeys([...shownKeys, selected.key]);
  return (
    <BelowBar>
      <BesideBars>
        <BodyTitle>
          <View style={[styles.bar, { borderColor: colors.surfaceVariant }]}>
            <ScrollRow contentContainerStyle={styles.tabs} role="tablist">
              {tabs.map((tab) => {
                // Comparing by identity is enough, as `selected` was taken from this same array in
                // this render.
                const isSelected = tab === selected;
                return (
                  <Touchable
                    href={tab.href}
                    isSelected={isSelected}
                    key={tab.key}
                    onTap={(e) => onTabChange({ e, tab })}
                    role="tab"
                    style={[styles.tab, !isWide && styles.tabNarrow]}
                  >
                    <StyledText
                      material="textAppearanceTitleSmall"
                      maxFontSizeMultiplier={1.3}
                      styleColor={isSelected ? colors.primary : colors.onSurfaceVariant}
                    >
                      {tab.title}
                    </StyledText>
                    {Boolean(tab.badge) && <BadgeLabel label={tab.badge ?? 0} />}
                    {isSelected && <View style={[styles.line, { backgroundColor: colors.primary }]} />}
                  </Touchable>
                );
              })}
            </ScrollRow>
          </View>
          {tabs
            .filter(({ key }) => shownKeys.includes(key))
            .map((tab) => (
              <View key={tab.key} style={tab === selected ? styles.scene : styles.hidden}>
                {renderScene({ route: tab })}
              </View>
            ))}
        </BodyTitle>
      </BesideBars>
    </BelowBar>
  );
}

/**
 * `hidden` takes a scene out of the layout but leaves it mounted, which is how its state survives.
 */
const styles = StyleSheet.create({
  bar: { borderBottomWidth: 1, flexShrink: 0, width: '100%' },
  hidden: { display: 'none' },
  line: { borderTopEndRadius: 3, borderTopStartRadius: 3, bottom: 0, height: 3, position: 'absolute', width: 56 },
  scene: { flex: 1 },
  tab: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 6,
    justifyContent: 'center',
    minHeight: 48,
    paddingHorizontal: 16,
  },
  // On phones the tabs share the width, elsewhere each is as wide as its text.
  tabNarrow: { flexGrow: 1 },
  tabs: { flexGrow: 1 },
});
