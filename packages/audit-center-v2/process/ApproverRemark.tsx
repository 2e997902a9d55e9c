/*
 * Shows an approver's comment and attachments in a grey box that can be collapsed to one line. The
 * box is first laid out in full, and its measured height decides whether a toggle appears.
 * Pressing an attachment passes its `url` to the preview, which is rendered inside the same box.
 */
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import { ApprovalIcon } from '../icons';
import { useAttachmentPreview } from '../operations/useAttachmentPreview';
import { ellipseText } from '../texts';
import type { TimelineAttachment } from './timeline';

type ApproverRemarkProps = { content?: string; attachments: TimelineAttachment[] };

/** Maximum height of a remark with a single line. Taller remarks can be collapsed. */
const SINGLE_LINE_HEIGHT = 36;
/**
 * Longer file names are passed through `ellipseText` with this limit. Names within it can still
 * wrap, because the text has no line limit.
 */
const MAX_NAME_LENGTH = 30;

export function ApproverRemark({ content, attachments }: ApproverRemarkProps) {
  const { preview, renderPreview } = useAttachmentPreview();
  // Has to start open: a collapsed remark would be measured at the height of one line, so the
  // toggle would never appear.
  const [isOpen, setOpen] = useState(true);
  // Is set to true but never back to false. Collapsing shrinks the box to one line, and the toggle
  // must remain so that the user can open it again.
  const [isLong, setLong] = useState(false);

  // One line of text gives 8 + 18 + 8 = 34, which is below the limit of 36, while two lines give
  // 52 and bring up the toggle. When collapsed, a comment is cut to one line and the attachments
  // are hidden; without a comment, their number is shown instead.
  return (
    <View
      style={styles.box}
      onLayout={({ nativeEvent }) => nativeEvent.layout.height > SINGLE_LINE_HEIGHT && setLong(true)}
    >
      <View style={styles.remark}>
        {content && (
          <Text numberOfLines={isOpen ? undefined : 1} style={styles.content}>
            {content}
          </Text>
        )}
        {isOpen &&
          attachments.map(file => (
            <Touchable
              key={file.url}
              hitSlop={{ top: 4, bottom: 4 }}
              onPress={() => preview(file.url)}
              style={styles.file}
            >
              <ApprovalIcon name="approval-attachment" size={14} color={Colors.PrimaryColor} />
              <Text style={styles.name}>{ellipseText(file.filename, MAX_NAME_LENGTH)}</Text>
            </Touchable>
          ))}
        {!isOpen && !content && <Text style={styles.content}>附件 {attachments.length}</Text>}
      </View>
      {isLong && (
        <Touchable
          aria-label={isOpen ? '收起' : '展开'}
          hitSlop={10}
          onPress={() => setOpen(!isOpen)}
          style={isOpen && styles.turned}
        >
          <ApprovalIcon name="approval-arrow-down" size={16} color={Colors.Label} />
        </Touchable>
      )}
      {renderPreview()}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: 8,
    paddingHorizontal: 10,
    paddingVertical: 8,
    borderRadius: 4,
    backgroundColor: Colors.Grey,
  },
  remark: { flex: 1, gap: 6 },
  content: { fontSize: 13, lineHeight: 18, color: Colors.Text },
  file: { flexDirection: 'row', alignItems: 'flex-start', gap: 4 },
  name: { flex: 1, fontSize: 13, lineHeight: 18, color: Colors.PrimaryColor },
  turned: { transform: [{ rotate: '180deg' }] },
});
