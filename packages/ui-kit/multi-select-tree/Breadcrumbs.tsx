import { Fragment, isValidElement, type ReactNode, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useMouseDragScroll } from '../mouse-drag';
import { ScrollView } from '../scroll-view';
import { Text } from '../text';
import { Palette } from '../theme';
import { Touchable } from '../touchable';

export type BreadcrumbsProps<Crumb> = {
  data: readonly Crumb[];
  /** Renders a crumb. A string gets the default text style, an element is rendered as it is. */
  renderItem: (crumb: Crumb, index: number) => ReactNode;
  /** Called when a crumb is pressed. The last crumb is disabled. */
  onItemPress?: (crumb: Crumb, index: number) => void;
  /** Renders the separator after each crumb except the last. Defaults to " > ". */
  renderDivider?: (crumb: Crumb, index: number) => ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** Path to the current level of a tree. Each crumb leads back to its level. */
export function Breadcrumbs<Crumb>({ data, renderItem, onItemPress, renderDivider, style }: BreadcrumbsProps<Crumb>) {
  const scroller = useRef<ScrollView>(null);
  useMouseDragScroll(scroller);
  const last = data.length - 1;

  return (
    <View style={[styles.bar, style]}>
      <ScrollView
        ref={scroller}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.path}
        onContentSizeChange={() => scroller.current?.scrollToEnd({ animated: true })}
      >
        {data.map((crumb, index) => (
          <Fragment key={index}>
            <Touchable
              role="link"
              hitSlop={{ top: 12, bottom: 12 }}
              disabled={index === last}
              onPress={() => onItemPress?.(crumb, index)}
            >
              <Label isLast={index === last}>{renderItem(crumb, index)}</Label>
            </Touchable>
            {index < last &&
              (renderDivider ? renderDivider(crumb, index) : <Text style={styles.divider}>{' > '}</Text>)}
          </Fragment>
        ))}
      </ScrollView>
    </View>
  );
}

function Label({ isLast, children }: { isLast: boolean; children: ReactNode }) {
  if (isValidElement(children)) return children;
  return <Text style={[styles.label, isLast && styles.lastLabel]}>{children}</Text>;
}

const styles = StyleSheet.create({
  bar: { height: 50 },
  path: { alignItems: 'center', paddingHorizontal: 15 },
  label: { fontSize: 16, color: Palette.Text.Link },
  lastLabel: { color: Palette.Text.Subordinate },
  divider: { fontSize: 16, color: Palette.Text.Tip },
});
