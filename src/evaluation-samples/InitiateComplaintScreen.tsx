/*
 * Collects files and an explanation for an appeal, with the button bar outside the scrolling area
 * so that it stays visible. The upload hook owns the file list and its result is spread into the
 * picker, while the explanation is local state.
 */
import { AppButton } from '@pelloq/forms/app-button';
import { BottomActionBar } from '@pelloq/forms/bottom-action-bar';
import { CountedTextArea } from '@pelloq/forms/counted-text-area';
import { RequiredLabel } from '@pelloq/forms/required-label';
import { Colors } from '@pelloq/look';
import { useFileUpload } from '@pelloq/media/file-upload';
import { ImageListPicker } from '@pelloq/media/image-list-picker';
import { KeyboardAwareScrollView } from '@pelloq/ui-kit/keyboard';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Prototype of the appeal form. It uploads the attached files, but there is no service to submit the appeal to yet. */
export function InitiateComplaintScreen() {
  const materials = useFileUpload();
  const [explanation, setExplanation] = useState('');
  // One file with the status `uploading` is enough to turn off deletion for the whole list. With
  // two finished files and one in progress, none can be deleted until the third changes its
  // status. An empty list gives `false`.
  const isUploading = materials.dataSource.some(({ status }) => status === 'uploading');

  return (
    <View style={styles.page}>
      <KeyboardAwareScrollView contentContainerStyle={styles.content}>
        <RequiredLabel text="申诉材料" />
        <ImageListPicker {...materials} itemWidth={84} itemHeight={84} allowDelete={!isUploading} />
        <RequiredLabel text="申诉说明" />
        <CountedTextArea value={explanation} onChangeValue={setExplanation} maxLength={10} />
      </KeyboardAwareScrollView>
      <BottomActionBar>
        <AppButton text="提交" />
      </BottomActionBar>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.White },
  content: { padding: 16, paddingTop: 4 },
});
