/*
 * Shows the change history of an evaluation as a vertical list of steps in a modal. The modal
 * keeps its own visibility, so a parent opens it by calling `show` on the ref, and closing it
 * needs nothing from the parent. Records appear in the order in which they are passed; nothing
 * here sorts them.
 */
import { formatServerDate } from '@pelloq/look/date';
import { Modal } from '@pelloq/ui-kit/modal';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Steps } from '@pelloq/ui-kit/steps';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../look';
import type { TemplateModifyRecord } from './scoreRecords';

/**
 * What a parent gets through the ref. It can only open the modal; closing stays with the modal's
 * own button and its close request.
 */
export type ModifyRecordHandle = { show: () => void };

type ModifyRecordModelProps = { ref: Ref<ModifyRecordHandle>; data: TemplateModifyRecord[] };

/** Modal that shows who has changed the scores of an evaluation, and when. */
export function ModifyRecordModel({ ref, data: records }: ModifyRecordModelProps) {
  const [visible, setVisible] = useState(false);
  const close = () => setVisible(false);
  // The handle is rebuilt on each render, which does no harm here, because `show` only uses the
  // state setter and that stays the same.
  useImperativeHandle(ref, () => ({ show: () => setVisible(true) }));

  return (
    <Modal aria-label="修改记录" visible={visible} onRequestClose={close}>
      <View style={styles.header}>
        <Text style={styles.title}>修改记录</Text>
        <Touchable hitSlop={12} onPress={close} style={styles.close}>
          <Text style={styles.closeText}>关闭</Text>
        </Touchable>
      </View>
      <ScrollView style={styles.body} contentContainerStyle={styles.content}>
        <Steps dir="vertical" current={0} progressDot dotLine primaryColor={Colors.PrimaryColor}>
          {records.map((record, index) => (
            <ModifyRecord key={`${record.updateTime}_${index}`} {...record} />
          ))}
        </Steps>
      </ScrollView>
    </Modal>
  );
}

/**
 * Receives the fields of one record as props. Its key in the list combines time and index, because
 * two records may have the same `updateTime` or none at all.
 */
const ModifyRecord = ({ updateTime, editeUserName, editeContent }: TemplateModifyRecord) => (
  <View style={styles.record}>
    <Text style={styles.time}>{formatServerDate(updateTime)}</Text>
    <Text style={styles.user}>{editeUserName}</Text>
    <Text style={styles.change}>{editeContent}</Text>
  </View>
);

/**
 * `close` is positioned absolutely so that the title stays centred in the header. `body` is
 * limited to a height of 316, so a long history scrolls while the header remains visible.
 */
const styles = StyleSheet.create({
  header: {
    justifyContent: 'center',
    height: 44,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.DivideBorderColor,
  },
  title: { fontSize: 16, textAlign: 'center', color: Colors.PrimaryFontColor },
  close: { position: 'absolute', right: 15 },
  closeText: { fontSize: 16, color: Colors.LinkColor },
  body: { maxHeight: 316 },
  content: { padding: 15 },
  record: { gap: 4, paddingBottom: 20 },
  time: { fontSize: 13, fontWeight: '500', color: Colors.PrimaryFontColor },
  user: { fontSize: 17, fontWeight: '600', color: Colors.PrimaryFontColor },
  change: { fontSize: 13, lineHeight: 19, color: Colors.PlaceholderTextColor },
});
