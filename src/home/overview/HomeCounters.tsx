/*
 * Shows two tappable counters side by side, one for to-dos and one for messages. Both open
 * MessageScreen and differ in the key that they pass, 'pending' or 'message'. The numbers come
 * from the props; nothing is loaded here.
 */
import { Colors, LightBackgroundColors } from '@pelloq/look';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useNavigation } from '@react-navigation/native';
import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Images } from '../../images';

type HomeCountersProps = {
  /**
   * Each level is optional, so the row can be rendered before the statistics have arrived. The
   * counters then have an icon and a title but no number, and can already be tapped.
   */
  data: { messageStatistics?: { allUnReadCount?: number }; appStatistics?: { todoCount?: number } };
  style?: StyleProp<ViewStyle>;
};

export function HomeCounters({ data: { messageStatistics, appStatistics }, style }: HomeCountersProps) {
  const navigation = useNavigation();

  return (
    <View style={[styles.row, style]}>
      <Counter
        title="待办"
        icon={Images.ic_home_upcoming}
        count={appStatistics?.todoCount}
        onPress={() => navigation.navigate('MessageScreen', { key: 'pending' })}
      />
      <Counter
        title="消息"
        icon={Images.ic_home_message}
        count={messageStatistics?.allUnReadCount}
        onPress={() => navigation.navigate('MessageScreen', { key: 'message' })}
      />
    </View>
  );
}

type CounterProps = { title: string; icon: ImageSourcePropType; count?: number; onPress: () => void };

/**
 * An undefined count leaves the last text empty, whereas 0 is shown as a number. The title takes
 * the free width and so pushes the number to the right edge.
 */
const Counter = ({ title, icon, count, onPress }: CounterProps) => (
  <Touchable onPress={onPress} style={styles.counter}>
    <Image source={icon} style={styles.icon} />
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.count}>{count}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, marginTop: 8 },
  counter: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 44,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: LightBackgroundColors.blue,
  },
  icon: { width: 20, height: 19 },
  title: { flex: 1, fontSize: 14, color: Colors.PrimaryFontColor },
  count: { fontSize: 14, fontWeight: 'bold', color: Colors.PrimaryFontColor },
});
