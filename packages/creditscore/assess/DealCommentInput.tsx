/*
 * Provides a required text area for a handling comment and reports each change to the parent.
 */
import { CountedTextArea } from '@pelloq/forms/counted-text-area';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';
import { FormItemTitle } from '../rules/FormItemList';

type DealCommentInputProps = { maxLength: number; onChangeText: (text: string) => void };

/**
 * The text starts empty and lives here, so a parent can't prefill or reset it through props.
 */
export function DealCommentInput({ maxLength, onChangeText }: DealCommentInputProps) {
  const [text, setText] = useState('');
  return (
    <View style={styles.section}>
      <FormItemTitle must title="处理意见" style={styles.title} />
      <CountedTextArea
        value={text}
        placeholder="请输入处理意见"
        maxLength={maxLength}
        onChangeValue={typed => {
          // The text area is controlled, so it needs this update to show what was typed. The
          // parent gets the same text, untrimmed.
          setText(typed);
          onChangeText(typed);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginBottom: 10, paddingHorizontal: 15, paddingBottom: 10, backgroundColor: Colors.White },
  title: { marginBottom: 10 },
});
