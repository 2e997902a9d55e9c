/*
 * Puts a menu bar with a single entry above its children and reports the dimension that the user
 * picks. The chosen option is kept here just for the label, its colour and the mark in the menu.
 * The filtering is up to the owner, which gets the value through `onChange`.
 */
import { Filter, FilterView } from '@pelloq/choosers/filter';
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Colors, DivideBorderStyles } from '../look';
import type { RuleDimension } from '../service/masterData';
import { isSelectableDimension } from './useRuleDimensions';

type DimensionMenuProps = {
  dimensions: RuleDimension[];
  /** Called with the selected dimension, or with undefined for all dimensions. */
  onChange: (dimension?: string) => void;
  /** Content below the menu bar. The open menu covers it. */
  children?: ReactNode;
};

type Option = { key: string; label: string; value?: string };

/**
 * Has no `value`, so choosing it reports `undefined` and the header returns to its neutral label
 * and colour.
 */
const all: Option = { key: '-10001', label: '全部' };

/** Dropdown menu that filters a list of rules by evaluation dimension. */
export function RuleDimensionFilter({ dimensions, onChange, children }: DimensionMenuProps) {
  const [chosen, setChosen] = useState(all);
  // The index keeps the keys distinct if dimensions share a value: "A" at positions 0 and 1 gives
  // `A_0` and `A_1`.
  const options = dimensions
    .filter(isSelectableDimension)
    .map(({ title, value }, index): Option => ({ key: `${value}_${index}`, label: title, value }));

  return (
    <FilterView
      headers={[
        {
          key: 'dimension',
          label: chosen.value ? chosen.label : '评价维度',
          headerTitleColor: chosen.value ? Colors.PrimaryColor : undefined,
        },
      ]}
      headerWrapperStyle={DivideBorderStyles.bottom}
      headerStyle={styles.header}
      filter={{
        dataSource: [all, ...options],
        contentElement: (
          <Filter.Line
            withMark
            selectedItems={[chosen]}
            onPress={(option, hide) => {
              setChosen(option as Option);
              onChange((option as Option).value);
              hide?.();
            }}
          />
        ),
      }}
    >
      {children}
    </FilterView>
  );
}

const styles = StyleSheet.create({
  header: { maxWidth: 100 },
});
