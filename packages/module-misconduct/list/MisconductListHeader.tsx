/*
 * Renders the bar above the list, with the current organization on the left and the filter button
 * on the right. It holds no state: both presses are passed to the parent, which opens the matching
 * screen and later supplies the new name and filter flag.
 */
import { useApplicationContext } from '@pelloq/application';
import { DivideBorderStyles } from '@pelloq/look';
import { MulticolorIcon } from '@pelloq/look/icons';
import { Icon } from '@pelloq/ui-kit/icon';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';

type ListHeaderProps = {
  /**
   * Display name only; the code used for requests stays in the list screen.
   */
  organization: string;
  /** Whether any filter is active. Highlights the filter button. */
  isFiltered: boolean;
  onOrganizationPress: () => void;
  onFilterPress: () => void;
};

export function MisconductListHeader({
  organization,
  isFiltered,
  onOrganizationPress,
  onFilterPress,
}: ListHeaderProps) {
  const { primaryColor } = useApplicationContext();
  // Used for both the text and the icon of the filter button, so they change together.
  const color = isFiltered ? primaryColor : Colors.PrimaryFontColor;

  return (
    <View style={[styles.header, DivideBorderStyles.bottom]}>
      <Touchable onPress={onOrganizationPress} style={styles.organization}>
        <Text numberOfLines={1} style={styles.name}>
          {organization}
        </Text>
        <Icon name="icgeneral_arrow" size={10} color={Colors.PrimaryFontColor} />
      </Touchable>
      <Touchable aria-label="筛选" onPress={onFilterPress} style={styles.filter}>
        <Text style={[styles.filterText, { color }]}>筛选</Text>
        <MulticolorIcon name="ic_filter" size={16} color={color} />
      </Touchable>
    </View>
  );
}

/**
 * The organization area fills the width beside the filter button, and all of it can be pressed.
 * The name may shrink, so a long one is cut to one line and the arrow stays visible.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', height: 44, backgroundColor: Colors.White },
  organization: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4, paddingLeft: 16 },
  name: { flexShrink: 1, fontSize: 14, color: Colors.PrimaryFontColor },
  filter: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 16 },
  filterText: { fontSize: 14 },
});
