/*
 * Lists the rating levels in a sheet, one row per entry of a fixed table, with badge, grade and
 * description. The table takes its badges from RatingLevelBadge, so icons and names match the
 * badge in the home card. The sheet holds no state: the parent decides whether it is visible and
 * is told through onDismiss when the user wants to close it.
 */
import { Colors, DivideBorderStyles, LightBackgroundColors } from '@pelloq/look';
import { Icon } from '@pelloq/ui-kit/icon';
import { SheetWindow } from '@pelloq/ui-kit/modal';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LevelBadge } from './LevelBadge';
import { RatingLevelBadge } from './supplierRating';

type RatingLevelSheetProps = {
  /**
   * Controlled by the parent, which has to set it to false in onDismiss, or the sheet stays open.
   */
  visible: boolean;
  /** Whether to dim the screen behind the sheet. */
  overlay?: boolean;
  /**
   * Applied after the panel's own styles, so it can replace the computed height and bottom
   * padding.
   */
  modalStyle?: StyleProp<ViewStyle>;
  /**
   * Shared by the backdrop, the back button and the close icon.
   */
  onDismiss: () => void;
};

/** Bottom sheet that explains the supplier rating levels. */
export function RatingLevelSheet({ visible, overlay = true, modalStyle, onDismiss }: RatingLevelSheetProps) {
  // The inset is added to the height and to the padding alike, so the room for the content stays
  // 342. With an inset of 34, the sheet is 376 high and its lowest 34 stay empty.
  const { bottom } = useSafeAreaInsets();

  return (
    <SheetWindow
      aria-label="等级说明"
      visible={visible}
      backdropOpacity={overlay ? 1 : 0}
      onBackdropPress={onDismiss}
      onBackPress={onDismiss}
      style={[styles.panel, { height: 342 + bottom, paddingBottom: bottom }, modalStyle]}
    >
      <View style={[styles.header, DivideBorderStyles.bottom]}>
        <Text style={styles.title}>等级说明</Text>
        <Touchable aria-label="关闭" hitSlop={12} onPress={onDismiss} style={styles.close}>
          <Icon name="icgeneral_clear_fill" size={20} color={Colors.PlaceholderTextColor} />
        </Touchable>
      </View>
      <View style={styles.row}>
        <Text style={[styles.column, styles.heading]}>等级</Text>
        <Text style={styles.heading}>Ombrisk等级</Text>
      </View>
      {levels.map(({ badge, grade, description }) => (
        <View key={grade} style={styles.row}>
          <View style={styles.column}>
            <LevelBadge badge={badge} />
          </View>
          <Text style={styles.grade}>{grade}</Text>
          <Text style={styles.description}>{description}</Text>
        </View>
      ))}
    </SheetWindow>
  );
}

/**
 * In display order, best level first. The keys are those of RatingLevelBadge, which has no 40. The
 * first entry copies its badge to change the background for this sheet alone; the shared badge
 * object stays as it is.
 */
const levels = [
  {
    badge: { ...RatingLevelBadge[10], backgroundColor: LightBackgroundColors.blue },
    grade: 'A',
    description: '质量可靠、服务优秀',
  },
  { badge: RatingLevelBadge[20], grade: 'B', description: '品质稳定、服务周到' },
  { badge: RatingLevelBadge[30], grade: 'C', description: '符合标准、服务到位' },
  { badge: RatingLevelBadge[50], grade: 'D', description: '服务品质待提升' },
];

/**
 * The header takes 56 plus a margin of 8, and the five rows of 50 take 250, which makes 314 of the
 * 342 available. Another level needs a larger panel height. The close icon is positioned
 * absolutely so that it doesn't push the title off center.
 */
const styles = StyleSheet.create({
  panel: { borderTopLeftRadius: 12, borderTopRightRadius: 12, backgroundColor: Colors.White },
  header: { height: 56, alignItems: 'center', justifyContent: 'center', marginBottom: 8 },
  title: { fontSize: 17, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  close: { position: 'absolute', right: 16 },
  row: { flexDirection: 'row', alignItems: 'center', height: 50, paddingHorizontal: 24 },
  column: { width: 150 },
  heading: { fontSize: 14, color: Colors.PlaceholderTextColor },
  grade: { width: 20, fontSize: 14, fontWeight: '500', color: Colors.SecondaryFontColor },
  description: { fontSize: 12, color: Colors.SecondaryFontColor },
});
