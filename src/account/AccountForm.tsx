import { AppButton } from '@pelloq/forms/app-button';
import { BottomActionBar } from '@pelloq/forms/bottom-action-bar';
import { Colors } from '@pelloq/look';
import type { BaseButtonProps } from '@pelloq/ui-kit/button';
import { KeyboardAwareScrollView } from '@pelloq/ui-kit/keyboard';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type AccountFormProps = Pick<BaseButtonProps, 'text' | 'disable' | 'loading' | 'onPress'> & { children: ReactNode };

/** Scrollable form fields above a submit button. */
export const AccountForm = ({ children, ...button }: AccountFormProps) => (
  <View style={styles.page}>
    <KeyboardAwareScrollView contentContainerStyle={styles.fields}>{children}</KeyboardAwareScrollView>
    <BottomActionBar>
      <AppButton {...button} />
    </BottomActionBar>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  fields: { gap: 20, paddingVertical: 16 },
});
