import { useState } from 'react';
import { View } from 'react-native';
import { OrgTreeView } from '../../choosers/OrgTreeView';
import { CommonStyles } from '../../look';
import { TwoBottomActionBtn } from '../../look/bottom-buttons';
import type { BoardFilter } from '../boardRecords';
import { FilterPanel } from './FilterPanel';
import { HeaderButton } from './HeaderButton';

type Place = Pick<BoardFilter, 'organization' | 'path'>;

type BoardOrgPickerProps = {
  value: Place;
  /** Without an organisation, the board returns to the user's first one. */
  onChange: (place: Place) => void;
};

export function BoardOrgPicker({ value, onChange }: BoardOrgPickerProps) {
  const [isOpen, setOpen] = useState(false);
  const dismiss = () => setOpen(false);

  return (
    <>
      {/* The names of a group's organisations all begin alike. */}
      <HeaderButton text={value.organization?.title ?? '选择组织'} ellipsizeMode="head" onPress={() => setOpen(true)} />
      <FilterPanel visible={isOpen} dismiss={dismiss}>
        <BoardOrgFilterPanel value={value} onChange={onChange} dismiss={dismiss} />
      </FilterPanel>
    </>
  );
}

const firstPlace: Place = { organization: undefined, path: [] };

function BoardOrgFilterPanel({ value, onChange, dismiss }: BoardOrgPickerProps & { dismiss: () => void }) {
  const [draft, setDraft] = useState(value);
  const [resets, setResets] = useState(0);

  function reset() {
    onChange(firstPlace);
    setDraft(firstPlace);
    setResets(resets + 1);
  }

  return (
    <>
      <View style={CommonStyles.flex1}>
        <OrgTreeView
          // After a reset it begins at its top.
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
