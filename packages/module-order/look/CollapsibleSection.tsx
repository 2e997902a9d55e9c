/*
 * Renders a titled block whose heading and body both flip one `collapsed` state. That state drives
 * the arrow's direction, the heading's `aria-expanded` value and the `Collapsible` around the
 * body, so the three can't disagree.
 */
import { Colors, DivideBorderStyles } from '@pelloq/look';
import { Collapsible } from '@pelloq/ui-kit/collapse';
import { Icon } from '@pelloq/ui-kit/icon';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

type CollapsibleSectionProps = { title: string; defaultCollpase?: boolean; children: ReactNode };

/** Section that collapses when the user presses anywhere on it, and expands when its title is pressed. */
export function CollapsibleSection({ title, defaultCollpase = false, children }: CollapsibleSectionProps) {
  // `defaultCollpase` only sets the starting state; changing the prop after mount neither opens
  // nor closes the section.
  const [collapsed, setCollapsed] = useState(defaultCollpase);
  const toggle = () => setCollapsed(!collapsed);

  // The body shares `toggle`, but is marked `accessible={false}` so that its children stay
  // separate elements for screen readers instead of merging into one. The heading is the control
  // that announces the state.
  return (
    <View>
      <Touchable aria-expanded={!collapsed} onPress={toggle} style={[styles.heading, DivideBorderStyles.bottom]}>
        <Text style={styles.title}>{title}</Text>
        <View style={collapsed ? styles.down : styles.up}>
          <Icon name="icnavigation_arrow_right" size={14} color={Colors.PlaceholderTextColor} />
        </View>
      </Touchable>
      <Collapsible collapsed={collapsed}>
        <Touchable accessible={false} pressedStyle={null} onPress={toggle} style={styles.content}>
          {children}
        </Touchable>
      </Collapsible>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 48,
    marginHorizontal: 14,
  },
  title: { fontSize: 16, fontWeight: '500', color: Colors.PrimaryFontColor },
  up: { transform: [{ rotate: '-90deg' }] },
  down: { transform: [{ rotate: '90deg' }] },
  content: { gap: 6, paddingHorizontal: 14, paddingVertical: 12, cursor: 'auto' },
});
