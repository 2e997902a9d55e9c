/*
 * Lets the user walk down the organization tree and choose one organization by radio button.
 * `path` holds the opened organizations from top to bottom, and its last entry determines the
 * level on display. Levels covered by the loaded chain come from `tree`, and deeper ones are
 * requested page by page. Browsing and choosing are separate: opening a row changes `path`,
 * ticking it changes `choice`, and `onChange` gets the choice only on confirmation.
 */
import { Breadcrumbs } from '@pelloq/choosers/select-tree';
import { Modal } from '@pelloq/ui-kit/modal';
import { Query, QueryPaging, type QueryPagingProps } from '@pelloq/ui-kit/query';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import { ApprovalCheckbox } from '../controls/ApprovalCheckbox';
import { FooterOperate } from '../controls/FooterOperate';
import { ApprovalIcon } from '../icons';
import { TOUCH_SLOP } from '../keys';
import { type ApprovalOrganization, getChildOrganizations } from './organizations';
import { type useApprovalOrgTree, useChildOrganizations } from './useApprovalOrgTree';

type OrganizationPickerProps = {
  visible: boolean;
  tree: ReturnType<typeof useApprovalOrgTree>;
  startCode?: string;
  /** Organization that is selected when the picker opens. */
  value?: ApprovalOrganization;
  onChange: (organization: ApprovalOrganization) => void;
  onClose: () => void;
};

/** Picker for an organization that displays one level at a time. Reopens at the level that was displayed last. */
export function OrganizationPicker({ visible, tree, startCode, value, onChange, onClose }: OrganizationPickerProps) {
  // Not reset when the picker closes, which is why it reopens at the same level. Empty means the
  // top level.
  const [path, setPath] = useState<ApprovalOrganization[]>([]);
  const [wasVisible, setWasVisible] = useState(visible);
  const [choice, setChoice] = useState(value);
  // Compares with the previous render to detect opening and closing, and resets the choice to
  // `value` then, so that a choice cancelled earlier doesn't reappear. Updating `wasVisible` first
  // is essential: without it the condition would stay true and the component would render
  // endlessly.
  if (visible !== wasVisible) {
    setWasVisible(visible);
    setChoice(value);
  }

  const parent = path.at(-1);
  // For a chain 1 > 2 > 3, the top level lists 1, and opening 1 lists 2. Opening 3 finds no
  // children in the chain, so they are requested from the service.
  const knownChildren = getChildOrganizations(tree.chain, parent);
  const rows = {
    choice,
    onChoose: setChoice,
    onOpen: (organization: ApprovalOrganization) => setPath([...path, organization]),
  };

  // The leading `undefined` stands for the top level and shifts the breadcrumbs by one, so an
  // index equals the number of entries to keep. With path A, B, C, pressing B (index 2) leaves A,
  // B, and index 0 empties the path. The key on `ChildOrganizations` gives each parent its own
  // pager, so pages of different parents don't mix. Reloading the tree shows the loading state
  // only while the chain is empty.
  return (
    <Modal aria-label="所属组织" visible={visible} height={471} onRequestClose={onClose}>
      <Text style={styles.title}>所属组织</Text>
      <Breadcrumbs
        data={[undefined, ...path]}
        textExtractor={organization => organization?.name ?? '全部'}
        onItemPress={(_, index) => setPath(path.slice(0, index))}
        dividerIcon={<ApprovalIcon name="approval-arrow-right" size={12} color={Colors.Tip} />}
        selectedColor={Colors.PrimaryColor}
        itemLabelStyle={styles.crumb}
        style={styles.path}
      />
      <View style={styles.list}>
        {parent && knownChildren.length === 0 ? (
          <ChildOrganizations key={parent.code} parent={parent} startCode={startCode} {...rows} />
        ) : (
          <Query queryResult={{ ...tree, loading: tree.loading && tree.chain.length === 0 }}>
            <Rows data={knownChildren} called ListFooterComponent={null} {...rows} />
          </Query>
        )}
      </View>
      <FooterOperate
        primaryTitle="确认"
        onPrimaryPress={() => {
          // Confirming without a choice just closes the picker.
          if (choice) onChange(choice);
          onClose();
        }}
        secondTitle="取消"
        onSecondPress={onClose}
      />
    </Modal>
  );
}

type RowsProps = {
  choice?: ApprovalOrganization;
  onChoose: (organization: ApprovalOrganization) => void;
  onOpen: (organization: ApprovalOrganization) => void;
};

type ChildOrganizationsProps = RowsProps & { parent: ApprovalOrganization; startCode?: string };

function ChildOrganizations({ parent, startCode, ...rows }: ChildOrganizationsProps) {
  const pager = useChildOrganizations(parent.code, startCode);
  // Shows the loading state only until the first request has completed; later refreshes keep the
  // rows on screen.
  return pager.refreshing && !pager.called ? <Query queryResult={{ loading: true }} /> : <Rows {...pager} {...rows} />;
}

function Rows({
  choice,
  onChoose,
  onOpen,
  ...list
}: RowsProps & Omit<QueryPagingProps<ApprovalOrganization>, 'renderItem'>) {
  // The two error props come before the spread, so they are defaults: a pager's own values replace
  // them, while the rows from the chain have none. The choice is compared by `id`, and `extraData`
  // makes the rows follow it.
  return (
    <QueryPaging
      isRefreshError={null}
      isLoadError={null}
      {...list}
      enablePullToRefresh={false}
      extraData={choice}
      keyExtractor={({ code }) => code}
      renderItem={({ item }) => (
        <View style={styles.row}>
          <Touchable
            role="radio"
            aria-label={`选择${item.name}`}
            aria-checked={item.id === choice?.id}
            hitSlop={TOUCH_SLOP}
            onPress={() => onChoose(item)}
          >
            <ApprovalCheckbox checked={item.id === choice?.id} />
          </Touchable>
          <Touchable disabled={!item.hasChildren} onPress={() => onOpen(item)} style={styles.open}>
            <Text numberOfLines={2} style={styles.name}>
              {item.name}
            </Text>
            {item.hasChildren && <ApprovalIcon name="approval-arrow-right" size={14} color={Colors.Tip} />}
          </Touchable>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  title: { paddingVertical: 16, fontSize: 17, fontWeight: 'bold', textAlign: 'center', color: Colors.Text },
  path: { paddingBottom: 8 },
  crumb: { fontSize: 14 },
  list: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingHorizontal: 16 },
  open: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 12 },
  name: { flex: 1, fontSize: 14, lineHeight: 20, color: Colors.Text },
});
