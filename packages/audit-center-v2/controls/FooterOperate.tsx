import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '../colors';

type FooterOperateProps = {
  primaryTitle: string;
  primaryDisable?: boolean;
  onPrimaryPress: () => void;
  /** Without it the primary button has the row to itself. */
  secondTitle?: string;
  onSecondPress?: () => void;
  height?: number;
  borderRadius?: number;
};

export function FooterOperate({
  primaryTitle,
  primaryDisable = false,
  onPrimaryPress,
  secondTitle,
  onSecondPress,
  height = 40,
  borderRadius = 4,
}: FooterOperateProps) {
  const { bottom } = useSafeAreaInsets();
  const button = [styles.button, { height, borderRadius }];

  return (
    <View style={[styles.bar, { paddingBottom: 12 + bottom }]}>
      {secondTitle && (
        <Touchable onPress={onSecondPress} style={[button, styles.second]}>
          <Text style={styles.secondTitle}>{secondTitle}</Text>
        </Touchable>
      )}
      <Touchable disabled={primaryDisable} onPress={onPrimaryPress} style={[button, primaryDisable && styles.disabled]}>
        <Text numberOfLines={1} style={styles.title}>
          {primaryTitle}
        </Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingTop: 12, backgroundColor: Colors.White },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.PrimaryColor },
  disabled: { backgroundColor: Colors.Border },
  title: { fontSize: 16, fontWeight: 'bold', color: Colors.White },
  second: { borderWidth: 1, borderColor: Colors.Border, backgroundColor: Colors.White },
  secondTitle: { fontSize: 16, color: Colors.Text },
});
