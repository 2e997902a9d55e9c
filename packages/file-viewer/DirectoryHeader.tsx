/*
 * Draws a 44-high bar with a back button on the left, a centred one-line title and, if
 * `rightTitle` isn't empty, a text button on the right. It keeps no state, and both presses go
 * straight to the callbacks in its props.
 */
import { Colors } from '@pelloq/look';
import { Icon } from '@pelloq/ui-kit/icon';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';

type DirectoryHeaderProps = {
  title?: string;
  rightTitle?: string;
  /**
   * Has no influence on whether the right button is drawn. That depends on `rightTitle` alone.
   */
  onRightTitlePress?: () => void;
  onBack: () => void;
};

export function DirectoryHeader({ title, rightTitle, onRightTitlePress, onBack }: DirectoryHeaderProps) {
  return (
    <View style={styles.header}>
      <Text style={styles.title} numberOfLines={1}>
        {title}
      </Text>
      <Touchable aria-label="返回" style={[styles.button, styles.back]} onPress={onBack}>
        <Icon name="icnavigation_back" size={17} color={Colors.PrimaryFontColor} />
      </Touchable>
      {rightTitle && (
        <Touchable style={[styles.button, styles.right]} onPress={onRightTitlePress}>
          <Text style={styles.rightTitle}>{rightTitle}</Text>
        </Touchable>
      )}
    </View>
  );
}

/**
 * The buttons are positioned absolutely, so they don't push the title off centre. The header's
 * padding of 70 on both sides keeps the title clear of the back button, which is 11 + 17 + 20 = 48
 * wide.
 */
const styles = StyleSheet.create({
  header: { height: 44, paddingHorizontal: 70, justifyContent: 'center', backgroundColor: Colors.White },
  title: { fontSize: 17, color: Colors.PrimaryFontColor, textAlign: 'center' },
  button: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  back: { left: 0, paddingLeft: 11, paddingRight: 20 },
  right: { right: 0, paddingHorizontal: 15 },
  rightTitle: { fontSize: 16, color: Colors.PrimaryFontColor },
});
