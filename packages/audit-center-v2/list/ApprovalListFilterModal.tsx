/*
 * Lets the user narrow the approval list in a panel at the right edge of the screen. The parent
 * opens it by calling `show` on the ref, which copies the current filter into a draft. Choices
 * change only that draft, and the confirm button hands it to `onChange`. Closing the panel in
 * another way leaves the parent's filter as it was, and the next `show` overwrites the abandoned
 * draft.
 */
import { Modal } from '@pelloq/ui-kit/modal';
import { Query } from '@pelloq/ui-kit/query';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ApprovalListSearchType, ApprovalStatus } from '../codes';
import { Colors } from '../colors';
import { FooterOperate } from '../controls/FooterOperate';
import type { ApprovalListQueryOption, ApprovalSort } from './queryOption';
import { useFindAuditNode } from './useFindAuditNode';

type Filter = Pick<ApprovalListQueryOption, 'nodeCode' | 'status' | 'sort'>;

export type ApprovalListFilterHandle = { show: () => void };

type ApprovalListFilterModalProps = {
  ref: Ref<ApprovalListFilterHandle>;
  searchType?: ApprovalListSearchType;
  value: Filter;
  onChange: (filter: Filter) => void;
};

/**
 * `Section` uses the label as the React key, so labels have to differ within a section.
 */
type Choice<Value> = { label: string; value: Value };

/**
 * Offered only in the tab of approvals waiting for the user. The other tabs have the status
 * section in its place.
 */
const sorts: Choice<ApprovalSort>[] = [
  { label: '按流转时间最近优先', value: 'updateTime' },
  { label: '按待审时长最久优先', value: 'startTime' },
];

/**
 * Undefined is a real choice here: it is marked as chosen while no status is set, and choosing it
 * removes the status from the draft.
 */
const statuses: Choice<ApprovalStatus | undefined>[] = [
  { label: '全部状态', value: undefined },
  { label: '已通过', value: ApprovalStatus.PASS },
  { label: '审批中', value: ApprovalStatus.ACTIVE },
  { label: '已拒绝', value: ApprovalStatus.REJECT },
  { label: '已撤销', value: ApprovalStatus.CANCEL },
  { label: '处理中', value: ApprovalStatus.PROCESSING },
];

export function ApprovalListFilterModal({ ref, searchType, value, onChange }: ApprovalListFilterModalProps) {
  const { width } = useWindowDimensions();
  const [visible, setVisible] = useState(false);
  const [draft, setDraft] = useState(value);
  // `nodes.data.map` below runs while this component renders, before `Query` decides what to
  // display. `data` therefore has to be an array even while the nodes are loading.
  const nodes = useFindAuditNode(searchType, visible);
  const close = () => setVisible(false);

  // Without a dependency list, the handle is renewed after each render, so `show` sees the latest
  // `value`.
  useImperativeHandle(ref, () => ({
    show() {
      // `useState(value)` reads its argument only on the first render. Without this line, the
      // panel would reopen with the last draft, even if that was cancelled or the tab has changed
      // since.
      setDraft(value);
      setVisible(true);
    },
  }));

  return (
    <Modal aria-label="筛选" visible={visible} position="right" width={width * 0.8} onRequestClose={close}>
      <View style={styles.panel}>
        <View style={styles.body}>
          <Query queryResult={nodes}>
            <ScrollView contentContainerStyle={styles.sections}>
              {searchType === ApprovalListSearchType.TO_BE_HAND ? (
                <Section
                  title="排序方式"
                  choices={sorts}
                  chosen={draft.sort}
                  onChoose={sort => setDraft({ ...draft, sort })}
                />
              ) : (
                <Section
                  title="状态"
                  choices={statuses}
                  chosen={draft.status}
                  onChoose={status => setDraft({ ...draft, status })}
                />
              )}
              <Section
                title="审批节点"
                choices={[
                  { label: '全部审批节点', value: undefined },
                  ...nodes.data.map(node => ({ label: node.auditNodeName, value: node.auditNodeCode })),
                ]}
                chosen={draft.nodeCode}
                onChoose={nodeCode => setDraft({ ...draft, nodeCode })}
              />
            </ScrollView>
          </Query>
        </View>
        <FooterOperate
          primaryTitle="确定"
          onPrimaryPress={() => {
            // The draft also carries the value whose section isn't displayed. If `sort` is
            // `updateTime` and the user chooses the passed status in another tab, `onChange` gets
            // both.
            onChange(draft);
            close();
          }}
          secondTitle="取消"
          onSecondPress={close}
        />
      </View>
    </Modal>
  );
}

type SectionProps<Value> = {
  title: string;
  choices: Choice<Value>[];
  /**
   * Undefined marks the choice whose value is undefined. In a section without such a choice, like
   * the sort order, nothing is marked.
   */
  chosen: Value | undefined;
  onChoose: (value: Value) => void;
};

/**
 * Radio group for one filter. It keeps no state: a press reports the value, and the mark moves
 * once the parent passes it back as `chosen`. Pressing the chosen entry again reports the same
 * value and doesn't clear it.
 */
function Section<Value>({ title, choices, chosen, onChoose }: SectionProps<Value>) {
  return (
    <View role="radiogroup" aria-label={title} style={styles.section}>
      <Text style={styles.title}>{title}</Text>
      {choices.map(({ label, value }) => {
        const isChosen = value === chosen;
        return (
          <Touchable
            key={label}
            role="radio"
            aria-checked={isChosen}
            onPress={() => onChoose(value)}
            style={[styles.chip, isChosen && styles.chosen]}
          >
            <Text numberOfLines={2} style={[styles.label, isChosen && styles.chosenLabel]}>
              {label}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1 },
  body: { flex: 1 },
  sections: { gap: 24, padding: 16 },
  section: { gap: 10 },
  title: { fontSize: 16, fontWeight: 'bold', color: Colors.Text },
  chip: {
    alignItems: 'center',
    paddingHorizontal: 12,
    paddingVertical: 9,
    borderWidth: 1,
    borderColor: Colors.Grey,
    borderRadius: 4,
    backgroundColor: Colors.Grey,
  },
  chosen: { borderColor: Colors.PrimaryColor, backgroundColor: Colors.Chosen },
  label: { fontSize: 14, textAlign: 'center', color: Colors.Text },
  chosenLabel: { color: Colors.PrimaryColor },
});
