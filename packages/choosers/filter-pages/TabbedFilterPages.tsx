/*
 * Lays out a filter screen: tabs on the left, the page of the current tab beside them and two
 * buttons below. It holds neither the index nor the filter values, so tab presses, reset and
 * confirm are all passed to the parent. The pages are rendered together, and the index merely
 * decides which one is displayed.
 */
import { useApplicationContext } from '@pelloq/application';
import { AppButton } from '@pelloq/forms/app-button';
import { BottomActionBar } from '@pelloq/forms/bottom-action-bar';
import { Colors } from '@pelloq/look';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import type { ReactElement } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

type FilterPagesProps = {
  /**
   * The title is also the React key of the tab and of its page, so titles must be unique, and
   * changing one mounts its page anew, which loses the state inside.
   */
  pages: { title: string; content: ReactElement }[];
  /** Index of the visible page. */
  index: number;
  onIndexChange: (index: number) => void;
  /**
   * Nothing is cleared here: the parent has to reset the values that the pages show, including
   * those of hidden pages.
   */
  onReset: () => void;
  onConfirm: () => void;
};

/**
 * Filter screen with vertical tabs, one page per tab, and buttons to reset and confirm. Hidden pages keep their state.
 */
export function TabbedFilterPages({ pages, index, onIndexChange, onReset, onConfirm }: FilterPagesProps) {
  const { primaryColor } = useApplicationContext();
  // The tab column takes its share of the current window, so it follows a rotation: a width of 330
  // gives 100, and the page fills the rest.
  const { width } = useWindowDimensions();

  return (
    <View style={styles.screen}>
      <View style={styles.content}>
        <View role="tablist" style={[styles.tabs, { width: width / 3.3 }]}>
          {pages.map(({ title }, position) => {
            // An index outside the pages selects no tab and leaves the content area empty.
            const isVisible = position === index;
            return (
              <Touchable
                key={title}
                role="tab"
                aria-selected={isVisible}
                onPress={() => onIndexChange(position)}
                style={[styles.tab, isVisible && { backgroundColor: Colors.White, borderLeftColor: primaryColor }]}
              >
                <Text style={[styles.tabText, isVisible && styles.bold]}>{title}</Text>
              </Touchable>
            );
          })}
        </View>
        {pages.map(({ title, content }, position) => (
          <View key={title} style={position === index ? styles.page : styles.hidden}>
            {content}
          </View>
        ))}
      </View>
      <BottomActionBar>
        <AppButton text="重置" plain onPress={onReset} />
        <AppButton text="确认" onPress={onConfirm} />
      </BottomActionBar>
    </View>
  );
}

/**
 * The transparent left border reserves the 4 points that the coloured one needs, so a label
 * doesn't shift when its tab is selected. Hiding with display none keeps a page mounted without
 * taking up room.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.White },
  content: { flex: 1, flexDirection: 'row' },
  tabs: { backgroundColor: Colors.PrimaryBgColor },
  tab: {
    justifyContent: 'center',
    height: 48,
    paddingHorizontal: 10,
    borderLeftWidth: 4,
    borderLeftColor: 'transparent',
  },
  tabText: { fontSize: 14, color: Colors.PrimaryFontColor },
  bold: { fontWeight: 'bold' },
  page: { flex: 1 },
  hidden: { display: 'none' },
});
