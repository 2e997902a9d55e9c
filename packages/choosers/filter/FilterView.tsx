import type { FilterHeaderItem, FilterPanelProps } from '@pelloq/records/filter-items';
import { Palette } from '@pelloq/ui-kit/theme';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { cloneElement, type ReactElement, type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DropContainer } from './DropContainer';
import { FilterMenuTitleItem } from './FilterMenuTitleItem';

export type FilterViewProps = {
  headers: FilterHeaderItem[];
  /** Content of the open panel. `props` and `dataSource` are passed to `contentElement` as props. */
  filter?: { contentElement?: ReactElement; props?: object; dataSource?: unknown };
  /** Called when a header is pressed. The parent component then sets `filter` to the content for this header. */
  onChange?: (index: number, header: FilterHeaderItem, close: () => void) => void;
  /** Renders a custom header. Return nothing for the default one. */
  renderHeader?: (header: FilterHeaderItem, index: number) => ReactNode;
  selectColor?: string;
  /** Content below the bar, such as a list. Open panels cover it. */
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  headerWrapperStyle?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  contentWrapperStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
};

/**
 * Filter bar with drop-down panels above a list. Keeps track of the open panel. The selected filters are kept by the
 * parent component.
 */
export function FilterView({
  headers,
  filter,
  onChange,
  renderHeader,
  selectColor = Palette.Theme.Primary,
  children,
  ...styled
}: FilterViewProps) {
  const [openIndex, setOpenIndex] = useState(-1);
  const close = () => setOpenIndex(-1);
  if (!Array.isArray(headers)) throw new Error(`title expected an array but got a ${typeof headers}`);

  function toggle(index: number, header: FilterHeaderItem) {
    setOpenIndex(index === openIndex ? -1 : index);
    onChange?.(index, header, close);
  }

  return (
    <View style={[styles.container, styled.containerStyle]}>
      <View style={[styles.headers, styled.headerWrapperStyle]}>
        {headers.map((header, index) => {
          const press = () => toggle(index, header);
          const customHeader = renderHeader?.(header, index);
          return customHeader ? (
            <Touchable key={header.key} onPress={press} style={styles.cell}>
              {customHeader}
            </Touchable>
          ) : (
            <FilterMenuTitleItem
              key={header.key}
              label={header.label}
              headerTitleColor={header.headerTitleColor}
              selected={index === openIndex}
              selectColor={selectColor}
              style={styled.headerStyle}
              onPress={press}
            />
          );
        })}
      </View>
      <View style={[styles.container, styled.contentWrapperStyle]}>
        {children}
        {openIndex >= 0 && filter?.contentElement && (
          <DropContainer style={styled.contentStyle} onPress={close}>
            {cloneElement(filter.contentElement as ReactElement<FilterPanelProps>, {
              ...filter.props,
              selectColor,
              dataSource: filter.dataSource,
              hide: close,
            })}
          </DropContainer>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1 },
  headers: { flexDirection: 'row' },
  cell: { flex: 1 },
});
