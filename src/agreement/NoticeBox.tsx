/*
 * Draws a white card of fixed width with a centered title, free content and a row of buttons
 * divided from it by a thin line. NoticeBox doesn't create the buttons itself: the caller passes
 * them in as nodes, usually NoticeButton elements, and keeps their handlers and state.
 */
import { Colors } from '@pelloq/look';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type NoticeBoxProps = { title: string; children: ReactNode; buttons: ReactNode };

export function NoticeBox({ title, children, buttons }: NoticeBoxProps) {
  return (
    <View style={styles.box}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {children}
      <View style={styles.buttons}>{buttons}</View>
    </View>
  );
}

type NoticeButtonProps = { text: string; color: string; disabled?: boolean; onPress: () => void };

/**
 * `disabled` goes to Touchable only, while the label keeps the given color, so a caller that wants
 * a different text color for that state has to pass one.
 */
export function NoticeButton({ text, color, disabled, onPress }: NoticeButtonProps) {
  return (
    <Touchable disabled={disabled} onPress={onPress} style={styles.button}>
      <Text style={[styles.buttonText, { color }]}>{text}</Text>
    </Touchable>
  );
}

/**
 * `flexGrow` shares out the width that the labels leave over, so a single button fills the row.
 * `overflow` clips the content at the rounded corners.
 */
const styles = StyleSheet.create({
  box: { width: 295, borderRadius: 12, overflow: 'hidden', backgroundColor: Colors.White },
  title: { paddingVertical: 18, fontSize: 17, fontWeight: 'bold', color: Colors.PrimaryFontColor, textAlign: 'center' },
  buttons: { flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.DivideBorderColor },
  button: { flexGrow: 1, height: 50, paddingHorizontal: 8, alignItems: 'center', justifyContent: 'center' },
  buttonText: { fontSize: 15, fontWeight: '500' },
});
