import { FileIcon } from '@pelloq/business/file-kind';
import { getImage } from '@pelloq/business/formats';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import type { ContractAttachment } from './records';

type AttachmentLinksProps = {
  attachments: ContractAttachment[];
  color: string;
  onPress: (attachment: ContractAttachment, index: number) => void;
};

/** Files to open, each with its kind's picture. */
export const AttachmentLinks = ({ attachments, color, onPress }: AttachmentLinksProps) => (
  <View style={styles.files}>
    {attachments.map((attachment, index) => (
      <Touchable
        key={`${index} ${attachment.ossUrl}`}
        hitSlop={4}
        onPress={() => onPress(attachment, index)}
        style={styles.file}
      >
        <FileIcon name={getImage(attachment.fileName)} size={16} />
        <Text numberOfLines={1} ellipsizeMode="middle" style={[styles.name, { color }]}>
          {attachment.fileName}
        </Text>
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  files: { flex: 1, gap: 8 },
  file: { flexDirection: 'row', alignItems: 'center', gap: 5, minHeight: 22 },
  name: { flexShrink: 1, fontSize: 13, lineHeight: 20 },
});
