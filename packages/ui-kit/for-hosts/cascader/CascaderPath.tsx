/*
 * Draws a path of nodes as a horizontal row of tabs and reports a press as an index into that
 * path. It keeps no selection of its own: the last node of `path` is the selected tab, and the
 * owner decides in `onPress` what a press changes. Mouse dragging and the scroll to the end share
 * one ref to the scroll view.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useMouseDragScroll } from '../../mouse-drag';
import { ScrollView } from '../../scroll-view';
import { Text } from '../../text';
import { Palette } from '../../theme';
import { Touchable } from '../../touchable';
import type { CascaderNode } from './path';

export type CascaderPathStyleProps = {
  /** Renders an element below the last node of the path. */
  renderIndictor?: () => ReactNode;
  /** Renders the separator between two nodes of the path. */
  renderPathIndictor?: (isLast: boolean) => ReactNode;
  headerContainerStyle?: StyleProp<ViewStyle>;
  headerItemStyle?: StyleProp<ViewStyle>;
  /**
   * Applied after the label colour, so a `color` in here replaces both `labelColor` and
   * `activeColor`.
   */
  headerLabelStyle?: StyleProp<TextStyle>;
  /**
   * Applied last and only to the last node, so it wins over `headerLabelStyle`.
   */
  selectedHeaderLabelStyle?: StyleProp<TextStyle>;
};

type CascaderPathProps = CascaderPathStyleProps & {
  path: CascaderNode[];
  labelColor: string;
  activeColor: string;
  onPress: (index: number) => void;
};

export function CascaderPath({ path, labelColor, activeColor, onPress, ...look }: CascaderPathProps) {
  const scroller = useRef<ScrollView>(null);
  useMouseDragScroll(scroller);
  // Without `renderPathIndictor` a thin line separates the nodes. `renderIndictor` has no default,
  // so the space below the last node then stays empty.
  const { renderIndictor, renderPathIndictor = () => <View style={styles.separator} /> } = look;

  // biome-ignore lint/correctness/useExhaustiveDependencies: scrolls to the end whenever the path changes
  useEffect(() => {
    // A further path change within 250 ms, or unmounting, clears the timer, so quick selections
    // end in a single scroll.
    const timer = setTimeout(() => scroller.current?.scrollToEnd(), 250);
    return () => clearTimeout(timer);
  }, [path]);

  return (
    <ScrollView
      ref={scroller}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={[styles.bar, look.headerContainerStyle]}
    >
      {path.map((node, index) => {
        const isLast = index === path.length - 1;
        return (
          <Touchable
            key={index}
            role="tab"
            aria-selected={isLast}
            style={[styles.entry, look.headerItemStyle]}
            onPress={() => onPress(index)}
          >
            {index > 0 && <View style={styles.gap}>{renderPathIndictor(isLast)}</View>}
            <Text
              style={[
                styles.label,
                { color: isLast ? activeColor : labelColor },
                look.headerLabelStyle,
                isLast && look.selectedHeaderLabelStyle,
              ]}
            >
              {node.label}
            </Text>
            {isLast && <View style={styles.indicator}>{renderIndictor?.()}</View>}
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

/**
 * Right padding of each entry and also the width of the separator, which the next entry places at
 * `-gap`, inside that padding. The indicator leaves out the same 40 on the right to stay centred
 * below the label.
 */
const gap = 40;

const styles = StyleSheet.create({
  bar: {
    flexGrow: 0,
    flexShrink: 0,
    height: 28,
    paddingLeft: 20,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Palette.Ribs.Divider,
  },
  entry: { paddingRight: gap },
  label: { paddingBottom: 10, fontSize: 14 },
  gap: { position: 'absolute', top: 0, left: -gap, width: gap, alignItems: 'center' },
  separator: { width: StyleSheet.hairlineWidth, height: 10, marginTop: 5, backgroundColor: Palette.Ribs.Divider },
  indicator: { position: 'absolute', bottom: 0, left: 0, right: gap, alignItems: 'center' },
});
