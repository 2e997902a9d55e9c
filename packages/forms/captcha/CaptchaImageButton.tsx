/*
 * Draws either the captcha image or a refresh label, as the parent's `failed` flag says. It holds
 * no state itself: load errors and presses go to the parent through callbacks.
 */
import { Colors } from '@pelloq/look/colors';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { Image, StyleSheet } from 'react-native';

type CaptchaPictureProps = {
  address: string;
  /**
   * Must be reset when refreshing, since no image is mounted while it is true.
   */
  failed: boolean;
  onFailed: () => void;
  onRefresh: () => void;
};

/** Captcha image. Pressing it loads another one. */
export function CaptchaImageButton({ address, failed, onFailed, onRefresh }: CaptchaPictureProps) {
  return (
    <Touchable aria-label="刷新" onPress={onRefresh} style={styles.button}>
      {failed ? (
        <Text style={styles.refresh}>刷新</Text>
      ) : (
        <Image source={{ uri: address }} resizeMode="contain" onError={onFailed} style={styles.picture} />
      )}
    </Touchable>
  );
}

/**
 * `picture` and `refresh` share a width of 88, so the button keeps its size when loading fails.
 */
const styles = StyleSheet.create({
  button: { height: 52, paddingHorizontal: 16, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 88, height: 34, borderRadius: 6 },
  refresh: { width: 88, fontSize: 14, textAlign: 'center', color: Colors.PrimaryColor },
});
