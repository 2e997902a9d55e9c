import { getOS } from '@pelloq/platform/system';
import { Icon } from '@pelloq/ui-kit/icon';
import { Palette } from '@pelloq/ui-kit/palette';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';
import { userBackAction } from './intercept-back';

type HeaderBackButtonProps = {
  /** Called when the button is pressed. By default, the button goes back one screen. */
  onPress?: () => void;
};

export function HeaderBackButton({ onPress }: HeaderBackButtonProps) {
  const navigation = useNavigation();
  const goBack = () => navigation.canGoBack() && navigation.dispatch(userBackAction);

  return (
    <Touchable aria-label="返回" onPress={onPress ?? goBack} style={styles.button}>
      <Icon name="icnavigation_back" size={22} color={Palette.Text.Primary} />
    </Touchable>
  );
}

/**
 * Height of the stack's header in a browser, without the status bar. On phones the system sets it. For headers that
 * screens render themselves, use the height from `@pelloq/ui-kit/nav-bar`.
 */
export const HEADER_HEIGHT = 48;

const titleStyle = { color: Palette.Text.Primary, fontSize: 17, fontWeight: 'bold' } as const;

/** Default header options of all stack screens. */
export const headerStyle: NativeStackNavigationOptions = {
  animation: 'slide_from_right',
  headerBackVisible: false,
  headerLeft: () => <HeaderBackButton />,
  // iOS 26 would show a glass background behind each button, even when the screen currently renders none.
  headerLeftBackgroundVisible: false,
  headerRightBackgroundVisible: false,
  headerShadowVisible: false,
  headerStyle: { backgroundColor: Palette.Theme.White },
  // The default title would grow with Android's font size setting. On iOS the system renders it.
  headerTitle:
    getOS() === 'ios'
      ? undefined
      : ({ children }) => (
          <Text role="heading" numberOfLines={1} style={titleStyle}>
            {children}
          </Text>
        ),
  headerTitleAlign: 'center',
  // The navigator's default font differs from the app's, which is visible in Latin letters.
  headerTitleStyle: { ...titleStyle, fontFamily: 'System' },
};

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
