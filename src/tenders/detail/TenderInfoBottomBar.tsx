/*
 * Draws the favourite toggle and the sign-up button below a tender. It holds no state: the
 * collected flag sets the icon, the text and the checkbox state together, and presses go to the
 * parent's callbacks.
 */
import { AppButton } from '@pelloq/forms/app-button';
import { BottomActionBar } from '@pelloq/forms/bottom-action-bar';
import { Colors } from '@pelloq/look';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { Image, StyleSheet } from 'react-native';
import { Images } from '../../images';

/**
 * The parent must pass a new collected value after onCollect, or the star stays as it was.
 */
type TenderInfoBottomBarProps = { collected: boolean; onCollect: () => void; onEnrol: () => void };

export const TenderInfoBottomBar = ({ collected, onCollect, onEnrol }: TenderInfoBottomBarProps) => (
  <BottomActionBar>
    <Touchable role="checkbox" aria-checked={collected} onPress={onCollect} style={styles.collect}>
      <Image source={collected ? Images.ic_collect_checked : Images.ic_collect_unchecked} style={styles.star} />
      <Text style={styles.collectText}>{collected ? '已收藏' : '收藏'}</Text>
    </Touchable>
    <AppButton
      text="立即报名"
      // Prevents a double press from opening the screen twice.
      debounceTime={500}
      onPress={onEnrol}
      style={styles.enrol}
      textStyle={styles.enrolText}
    />
  </BottomActionBar>
);

/**
 * The two parts share the width as 1 to 0.8: in a row with 360 units to divide, the favourite part
 * takes 200 and the button 160.
 */
const styles = StyleSheet.create({
  collect: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, height: 40 },
  star: { width: 20, height: 20 },
  collectText: { fontSize: 14, color: Colors.PrimaryFontColor },
  enrol: { flex: 0.8 },
  enrolText: { fontSize: 14 },
});
