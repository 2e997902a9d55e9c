/*
 * Combines a back button with a search bar that works as a button instead of an input. The current
 * search text is passed as the placeholder, in the normal font colour so that it looks like
 * entered text; without one, the hint appears in the placeholder colour.
 */
import { SearchBar } from '@pelloq/ui-kit/input';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '../../look';
import { CreditscoreIconFont } from '../../look/icons';

type EvaluationSearchHeaderProps = {
  /** Whether to add space for the phone's status bar. */
  safe?: boolean;
  searchValue?: string;
  searchPlaceholder?: string;
  onBackPress: () => void;
  onSearchPress: () => void;
};

/** Header that shows the current search text. Pressing it opens a separate screen to enter another text. */
export function EvaluationSearchHeader({
  safe = false,
  searchValue,
  searchPlaceholder = '请输入任务名称/分供方进行搜索',
  onBackPress,
  onSearchPress,
}: EvaluationSearchHeaderProps) {
  // Only used if `safe` is set. The inset is added to the regular padding of 8, so an inset of 44
  // gives 52 at the top, while the bottom keeps its 8.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, safe && { paddingTop: top + 8 }]}>
      <Touchable aria-label="返回" hitSlop={12} onPress={onBackPress}>
        <CreditscoreIconFont name="creditscore-navbar_return" size={22} color={Colors.TextBlack} />
      </Touchable>
      <SearchBar
        placeholder={searchValue || searchPlaceholder}
        textInputDisableColor={searchValue ? Colors.PrimaryFontColor : Colors.PlaceholderTextColor}
        onPressByDisableEditor={onSearchPress}
        containerStyle={styles.field}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingLeft: 11,
    paddingRight: 15,
    paddingVertical: 8,
    backgroundColor: Colors.White,
  },
  field: { flex: 1 },
});
