import { useState } from 'react';
import { View } from 'react-native';
import { OrgTreeView } from '../../choosers/OrgTreeView';
import { CommonStyles } from '../../look';
import { TwoBottomActionBtn } from '../../look/bottom-buttons';
import type { BoardFilter } from '../boardRecords';
import { BoardFilterButton } from './BoardFilterButton';
import { BoardFilterModal } from './BoardFilterModal';

type OrganizationSelection = Pick<BoardFilter, 'organization' | 'path'>;

type BoardOrgPickerProps = {
  value: OrganizationSelection;
  /**
   * Called with the selected organisation, or without one after a reset. The board then shows the user's first
   * organisation.
   */
  onChange: (selection: OrganizationSelection) => void;
};

export function BoardOrgPicker({ value, onChange }: BoardOrgPickerProps) {
  const [isOpen, setOpen] = useState(false);
  const dismiss = () => setOpen(false);

  return (
    <>
      {/* Cuts off the start of long names, because a company group's organisations all start with the same words. */}
      <BoardFilterButton
        text={value.organization?.title ?? '选择组织'}
        ellipsizeMode="head"
        onPress={() => setOpen(true)}
      />
      <BoardFilterModal visible={isOpen} dismiss={dismiss}>
        <BoardOrgFilterPanel value={value} onChange={onChange} dismiss={dismiss} />
      </BoardFilterModal>
    </>
  );
}

const initialSelection: OrganizationSelection = { organization: undefined, path: [] };

function BoardOrgFilterPanel({ value, onChange, dismiss }: BoardOrgPickerProps & { dismiss: () => void }) {
  const [draft, setDraft] = useState(value);
  const [resets, setResets] = useState(0);

  function reset() {
    onChange(initialSelection);
    setDraft(initialSelection);
    setResets(resets + 1);
  }

  return (
    <>
      <View style={CommonStyles.flex1}>
        <OrgTreeView
          // Remounts the tree after a reset, so that it starts at the top level.
          key={resets}
          inputPath={draft.path}
          outputPath={path => setDraft(before => ({ ...before, path }))}
          inputSelectedItem={draft.organization ?? value.organization}
          outPutSelectedItem={organization => setDraft(before => ({ ...before, organization }))}
        />
      </View>
      <TwoBottomActionBtn
        leftBtn={{ title: '重置', onPress: reset }}
        rightBtn={{
          title: '确认',
          onPress() {
            onChange(draft);
            dismiss();
          },
        }}
      />
    </>
  );
}
