/*
 * Lays a row of filter buttons above some content and drops the panel of the open filter over that
 * content. Which panel is open is the parent's state: a press on a closed filter asks for its key,
 * while a press on the open one, or the panel's own hide, asks for undefined. As there is a single
 * open key, two panels can't be open together.
 */
import { Colors, DivideBorderStyles } from '@pelloq/look';
import { DropDownPanel } from '@pelloq/records/drop-down-panel';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FilterMenuTitleItem } from './filter';

type DropDownBarProps<Key extends string> = {
  /**
   * Each key must be unique, as it names both the button and its panel. isNarrowing colours the
   * label also while the panel is closed.
   */
  panels: { key: Key; label: string; isNarrowing: boolean; render: () => ReactNode }[];
  open?: Key;
  onOpen: (key?: Key) => void;
  /** Content below the bar, such as a list. Open panels cover it. */
  children: ReactNode;
};

/** Bar with filter buttons above a list. Each button opens its own panel. */
export function FilterDropDownBar<Key extends string>({ panels, open, onOpen, children }: DropDownBarProps<Key>) {
  return (
    <View style={styles.fill}>
      <View style={[styles.bar, DivideBorderStyles.bottom]}>
        {panels.map(({ key, label, isNarrowing }) => (
          <FilterMenuTitleItem
            key={key}
            label={label}
            headerTitleColor={isNarrowing ? Colors.PrimaryColor : undefined}
            selected={open === key}
            selectColor={Colors.PrimaryColor}
            onPress={() => onOpen(open === key ? undefined : key)}
          />
        ))}
      </View>
      <View style={styles.fill}>
        {children}
        {panels.map(({ key, render }) => (
          <DropDownPanel key={key} isVisible={open === key} hide={() => onOpen(undefined)} render={render} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, overflow: 'hidden' },
  bar: { flexDirection: 'row', backgroundColor: Colors.White },
});
