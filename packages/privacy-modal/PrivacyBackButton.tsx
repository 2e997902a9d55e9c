import { Icon } from '@pelloq/ui-kit/icon';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { StyleSheet } from 'react-native';

/** Back button. If `onPress` is set, calls it instead of going back. Does nothing if there is no previous screen. */
export function PrivacyBackButton({ onPress }: { onPress?: () => void }) {
  const navigation = useContext(NavigationContext);

  function goBack() {
    if (!navigation?.canGoBack()) return;
    requestAnimationFrame(onPress ?? (() => navigation.goBack()));
  }

  return <BackIconButton onPress={goBack} />;
}

export function BackIconButton({ onPress }: { onPress: () => void }) {
  return (
    <Touchable aria-label="返回" hitSlop={10} onPress={onPress} style={styles.button}>
      <Icon name="icnavigation_back" size={17} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { width: 35, alignItems: 'center', justifyContent: 'center', alignSelf: 'stretch' },
});
