import { Colors } from '@pelloq/business/look';
import { useStable } from '@pelloq/http/core';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';

/** Puts a "确定" into the header of the calling screen; it is pale while what it began is under way. */
export function useConfirmButton(onConfirm: () => void, isBusy = false) {
  const navigation = useNavigation();
  const confirm = useStable(onConfirm);

  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <Touchable role="button" hitSlop={10} onPress={confirm} style={[styles.button, isBusy && styles.busy]}>
          <Text style={styles.label}>确定</Text>
        </Touchable>
      ),
    });
  }, [navigation, confirm, isBusy]);
}

const styles = StyleSheet.create({
  button: {
    marginRight: 14,
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderRadius: 6,
    backgroundColor: Colors.PrimaryColor,
  },
  busy: { opacity: 0.5 },
  label: { fontSize: 14, lineHeight: 20, color: Colors.White },
});
