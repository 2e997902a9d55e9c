/*
 * Combines a text input of up to 500 characters with a picker for up to 10 attachments. Text and
 * files take separate paths: the text goes through `value` and `onChange`, while the upload hook
 * behind `attachments` manages the files and supplies the picker's props. Pressing an attachment
 * opens a preview, which is rendered next to the picker.
 */
import { ImageListPicker } from '@pelloq/media/image-list-picker';
import type { GalleryFileType } from '@pelloq/media/picked-file';
import { TextArea } from '@pelloq/ui-kit/input';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../colors';
import { useAttachmentPreview } from '../useAttachmentPreview';
import type { ApprovalAttachments } from './useApprovalAttachmentUpload';

type ApprovalSuggestionProps = {
  /**
   * Without a title no heading is rendered. The sheets leave it out, except the one for approving
   * or rejecting.
   */
  title?: string;
  placeholder?: string;
  value: string;
  onChange: (text: string) => void;
  /**
   * Comes from outside so that the files don't depend on this field staying mounted.
   */
  attachments: ApprovalAttachments;
};

/** Maximum size of an attachment in KB. Larger files are rejected, larger pictures are compressed. */
const MAX_SIZE = 10_240;
/**
 * File types offered by the picker in addition to photos.
 */
const documents: GalleryFileType[] = ['doc', 'pdf', 'ppt', 'text', 'xls', 'zip'];

/** Comment field with attachments. */
export function ApprovalSuggestion({
  title,
  placeholder = '请填写审批意见',
  value,
  onChange,
  attachments,
}: ApprovalSuggestionProps) {
  const { preview, renderPreview } = useAttachmentPreview();

  return (
    <View style={styles.field}>
      {title && <Text style={styles.title}>{title}</Text>}
      <TextArea
        value={value}
        onChangeValue={onChange}
        maxLength={500}
        placeholder={placeholder}
        placeholderTextColor={Colors.PlaceholderTextColor}
        textInputStyle={styles.text}
      />
      <ImageListPicker
        {...attachments.picker}
        maxUploadNum={10}
        fileMaxSize={MAX_SIZE}
        quality={MAX_SIZE}
        sourceType="photo"
        withFile="with"
        filterFileTypes={documents}
        allowDelete
        onListItemClick={({ url }) => {
          // An item can lack a URL, since a rejected upload yields a result with a message
          // instead. There is nothing to preview then.
          if (url) preview(url);
          return true;
        }}
      />
      {renderPreview()}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 12, padding: 12, borderRadius: 4, backgroundColor: Colors.White },
  // Limits the height of the comment field, because the keyboard would cover the lower part of a taller one.
  text: { maxHeight: 90 },
  title: { fontSize: 16, fontWeight: 'bold', color: Colors.Text },
});
