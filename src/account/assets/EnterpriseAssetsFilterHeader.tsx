/*
 * Draws a filter bar with two drop-down panels, one for the qualification type and one for
 * validity, above the content passed as children. Picking an option records it in local state,
 * closes the panel and reports a change to the parent. That change holds just the field of the
 * panel in question, so the parent has to merge it with what the other panel reported earlier.
 */
import { FilterDropDownBar } from '@pelloq/choosers/filter-drop-down-bar';
import { Colors } from '@pelloq/look';
import { StatusPicker } from '@pelloq/records/status-tabs';
import { Query } from '@pelloq/ui-kit/query';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { QualificationFilter, QualificationTypeOption } from './useEnterpriseAssets';

type EnterpriseAssetsFilterHeaderProps = {
  types: QualificationTypeOption[];
  /** State of the request for `types`, shown in the type panel while there are no types. */
  typesLoader: { loading: boolean; error: Error | null; refetch: () => unknown };
  onFilter: (changes: Partial<QualificationFilter>) => void;
  /** Content below the filter bar, such as a list. Open filter panels cover it. */
  children: ReactNode;
};

/**
 * `value` identifies an option inside the picker, while `permanent` is what goes into the filter.
 * Null stands for no restriction, which is why it differs from false.
 */
const validities = [
  { value: 'all', label: '全部', permanent: null },
  { value: 'long', label: '长期有效', permanent: true },
  { value: 'short', label: '短期有效', permanent: false },
];

export function EnterpriseAssetsFilterHeader({
  types,
  typesLoader,
  onFilter,
  children,
}: EnterpriseAssetsFilterHeaderProps) {
  const [open, setOpen] = useState<'type' | 'validity'>();
  const [chosen, setChosen] = useState<{ type?: string; validity?: string }>({});

  // Both panels get the same option shape, so the rendering below needs no case for each panel.
  // `changes` carries the partial filter that an option stands for.
  const panels = [
    {
      key: 'type',
      title: '资质类型',
      options: types.map(({ code, desc }) => ({ value: code, label: desc, changes: { qualifyType: code } })),
    },
    {
      key: 'validity',
      title: '有效期',
      options: validities.map(({ permanent, ...option }) => ({ ...option, changes: { permanent } })),
    },
  ] as const;

  return (
    <FilterDropDownBar
      open={open}
      onOpen={setOpen}
      panels={panels.map(({ key, title, options }) => {
        // After the user picks 'long', the bar shows 长期有效 instead of 有效期. If the types are
        // replaced and no longer contain the chosen code, `current` is undefined and the label
        // falls back to the title.
        const current = options.find(({ value }) => value === chosen[key]);
        // Can be true only for the type panel, because `validities` has fixed entries.
        const isWaiting = options.length === 0;
        return {
          key,
          label: current?.label ?? title,
          isNarrowing: chosen[key] !== undefined,
          render: () => (
            <View style={isWaiting && styles.waiting}>
              <Query queryResult={isWaiting ? typesLoader : {}}>
                <StatusPicker
                  title={title}
                  statuses={options.slice()}
                  chosen={current}
                  onChoose={({ value }) => {
                    // The spread keeps the choice made in the other panel.
                    setChosen({ ...chosen, [key]: value });
                    setOpen(undefined);
                    // Picking 'short' reports { permanent: false } and leaves `qualifyType` out.
                    onFilter(options.find(option => option.value === value)?.changes ?? {});
                  }}
                />
              </Query>
            </View>
          ),
        };
      })}
    >
      {children}
    </FilterDropDownBar>
  );
}

const styles = StyleSheet.create({
  waiting: { height: 300, backgroundColor: Colors.White },
});
