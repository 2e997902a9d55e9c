import { getOS } from '@pelloq/platform/system';
import { Icon } from '@pelloq/ui-kit/icon';
import { Palette } from '@pelloq/ui-kit/palette';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';
import { stepOfUser } from './step-back';

type HeaderBackButtonProps = {
  /** In place of going back. */
  onPress?: () => void;
};

export function HeaderBackButton({ onPress }: HeaderBackButtonProps) {
  const navigation = useNavigation();
  const goBack = () => navigation.canGoBack() && navigation.dispatch(stepOfUser);

  return (
    <Touchable aria-label="返回" onPress={onPress ?? goBack} style={styles.button}>
      <Icon name="icnavigation_back" size={22} color={Palette.Text.Primary} />
    </Touchable>
  );
}

/**
 * Height of the stack's header below the status bar, in a browser; on a phone the system decides. That of
 * `@pelloq/ui-kit/nav-bar` is for headers that screens draw themselves.
 */
export const HEADER_HEIGHT = 48;

const titleStyle = { color: Palette.Text.Primary, fontSize: 17, fontWeight: 'bold' } as const;

/** The header that every stack screen wears. */
export const headerStyle: NativeStackNavigationOptions = {
  animation: 'slide_from_right',
  headerBackVisible: false,
  headerLeft: () => <HeaderBackButton />,
  // iOS 26 would lay glass below each button, also where a screen has none to show at the moment.
  headerLeftBackgroundVisible: false,
  headerRightBackgroundVisible: false,
  headerShadowVisible: false,
  headerStyle: { backgroundColor: Palette.Theme.White },
  // The navigator's own would grow with Android's font size. On iOS the system draws it.
  headerTitle:
    getOS() === 'ios'
      ? undefined
      : ({ children }) => (
          <Text role="heading" numberOfLines={1} style={titleStyle}>
            {children}
          </Text>
        ),
  headerTitleAlign: 'center',
  // The navigator's own typeface differs from that of the app's texts, which shows in Latin letters.
  headerTitleStyle: { ...titleStyle, fontFamily: 'System' },
};

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
