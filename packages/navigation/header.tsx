import { Icon } from '@pelloq/ui-kit/icon';
import { Palette } from '@pelloq/ui-kit/theme';
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Pressable, StyleSheet } from 'react-native';

export function HeaderBackButton() {
  const navigation = useNavigation();

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="返回"
      hitSlop={{ left: 10, right: 20 }}
      onPress={() => navigation.canGoBack() && navigation.goBack()}
      style={styles.button}
    >
      <Icon name="icnavigation_back" size={22} color={Palette.Text.Primary} />
    </Pressable>
  );
}

/** The header that every stack screen wears. */
export const headerStyle: NativeStackNavigationOptions = {
  animation: 'slide_from_right',
  headerBackVisible: false,
  headerLeft: () => <HeaderBackButton />,
  headerShadowVisible: false,
  headerStyle: { backgroundColor: '#FFFFFF' },
  headerTitleAlign: 'center',
  headerTitleStyle: { color: '#36383B', fontSize: 17, fontWeight: 'bold' },
};

const styles = StyleSheet.create({
  button: { paddingHorizontal: 11 },
});
