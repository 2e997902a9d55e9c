import { BaseButton } from '@pelloq/ui-kit/button';
import { Text } from '@pelloq/ui-kit/text';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors, DivideBorderStyles, Images } from '../../look';

type TenderInfoBottomBarProps = { collected: boolean; onCollect: () => void; onEnrol: () => void };

export function TenderInfoBottomBar({ collected, onCollect, onEnrol }: TenderInfoBottomBarProps) {
  const { bottom } = useSafeAreaInsets();

  return (
    <View style={[styles.bar, DivideBorderStyles.top, { paddingBottom: bottom + 10 }]}>
      <Pressable role="checkbox" aria-checked={collected} onPress={onCollect} style={styles.collect}>
        <Image source={collected ? Images.ic_collect_checked : Images.ic_collect_unchecked} style={styles.star} />
        <Text style={styles.collectText}>{collected ? '已收藏' : '收藏'}</Text>
      </Pressable>
      <BaseButton
        text="立即报名"
        type="primary"
        themeColor={Colors.PrimaryColor}
        // However often it is pressed, the tender opens once.
        debounceTime={500}
        onPress={onEnrol}
        style={styles.enrol}
        textStyle={styles.enrolText}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: 10,
    paddingHorizontal: 16,
    backgroundColor: '#FFFFFF',
  },
  collect: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, height: 40 },
  star: { width: 20, height: 20 },
  collectText: { fontSize: 14, color: Colors.PrimaryFontColor },
  enrol: { flex: 0.8, height: 40, margin: 0 },
  enrolText: { fontSize: 14 },
});
