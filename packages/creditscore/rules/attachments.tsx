import { FieldLabel } from '@pelloq/forms/required-label';
import { useFileDownload } from '@pelloq/media/download';
import { useFileUpload } from '@pelloq/media/file-upload';
import { ImageListPicker, type ImageListPickerProps } from '@pelloq/media/image-list-picker';
import type { PickerFileItem } from '@pelloq/media/picked-file';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';

/** Manages the attachments of a form. Spread the returned values into `ReadonlyAttachmentList` to display them. */
export const useAttachmentUpload = useFileUpload;

/** Maximum number of attachments in a form for a single rule. Forms on rule cards have no limit. */
const maxFiles = 5;

export const isUploading = (files: PickerFileItem[] = []) =>
  files.some(({ status }) => status === 'start' || status === 'uploading');

/** List of attachments. Read-only by default; with `model` "add" the user can upload more. */
export function ReadonlyAttachmentList(picker: ImageListPickerProps) {
  const { downloadFile } = useFileDownload();
  if (picker.model !== 'add' && !picker.dataSource?.length) return <Text style={styles.none}>--</Text>;
  return (
    <ImageListPicker
      maxUploadNum={maxFiles}
      sourceType="all"
      withFile="with"
      filterFileTypes={['doc', 'pdf', 'ppt', 'xls']}
      model="check"
      allowDelete={false}
      itemWidth={60}
      itemHeight={60}
      fileMaxSize={102400}
      videoMaxDuration={60}
      downloadFile={fileUrl => downloadFile({ fileUrl })}
      {...picker}
    />
  );
}

export type Uploads = ReturnType<typeof useAttachmentUpload>;

type RuleAttachmentPickerProps = { uploads: Uploads; isCard: boolean };

/** Field to upload attachments that support an assessment. */
export const RuleAttachmentPicker = ({ uploads, isCard }: RuleAttachmentPickerProps) => (
  <View style={styles.picker}>
    <FieldLabel text={isCard ? '上传附件' : '上传凭证'} />
    <ReadonlyAttachmentList
      {...uploads}
      model="add"
      maxUploadNum={isCard ? undefined : maxFiles}
      allowDelete={!isUploading(uploads.dataSource)}
      itemWidth={84}
      itemHeight={84}
    />
  </View>
);

const styles = StyleSheet.create({
  none: { marginTop: 12, fontSize: 15, color: Colors.SecondaryFontColor },
  picker: { marginHorizontal: 15 },
});
