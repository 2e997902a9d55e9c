/*
 * Lets the user narrow the board by projects and categories in a modal with two tabbed pages. Both
 * pages edit one shared draft, which reaches the board through `onChange` only on confirming. A
 * reset skips the draft stage and is applied at once.
 */
import { TabbedFilterPages } from '@pelloq/choosers/filter-pages';
import { useState } from 'react';
import { CategoryMultiSelect } from '../../choosers/CategoryMultiSelect';
import { PermissionKeys } from '../../service/keys';
import type { BoardFilter } from '../boardRecords';
import { BoardFilterButton } from './BoardFilterButton';
import { BoardFilterModal } from './BoardFilterModal';
import { ProjectMultiSelectList } from './ProjectMultiSelectList';

type Chosen = Pick<BoardFilter, 'projects' | 'headerIndex' | 'nodeMap'>;

type BoardProjectCategoryFilterProps = {
  value: Chosen;
  /** Organisation whose projects can be selected. */
  organizationCode?: string;
  onChange: (chosen: Chosen) => void;
};

export function BoardProjectCategoryFilter(props: BoardProjectCategoryFilterProps) {
  const [isOpen, setOpen] = useState(false);
  const dismiss = () => setOpen(false);
  const { projects, nodeMap } = props.value;
  // An entry of `nodeMap` may hold an empty list, so the lists are checked rather than the keys:
  // `{ a: [] }` doesn't highlight the button. `headerIndex` alone doesn't count either.
  const isNarrowed = projects.length > 0 || Object.values(nodeMap).some(chosen => chosen.length > 0);

  return (
    <>
      <BoardFilterButton text="筛选" icon="creditscore-huaban" isNarrowed={isNarrowed} onPress={() => setOpen(true)} />
      <BoardFilterModal visible={isOpen} dismiss={dismiss}>
        <BoardProjectCategoryPanel {...props} dismiss={dismiss} />
      </BoardFilterModal>
    </>
  );
}

function BoardProjectCategoryPanel({
  value,
  organizationCode,
  onChange,
  dismiss,
}: BoardProjectCategoryFilterProps & { dismiss: () => void }) {
  const [pageIndex, setPageIndex] = useState(0);
  // Reads `value` only on mounting. Later changes of `value` don't reach a draft that is already
  // mounted.
  const [draft, setDraft] = useState(value);
  const change = (changes: Partial<Chosen>) => setDraft({ ...draft, ...changes });

  // Leaves the modal open on the first page, because it doesn't call `dismiss`.
  function reset() {
    // Keeps selections that are already empty. Replacing them with new empty objects would reload the board without
    // need.
    const { projects, nodeMap } = value;
    // Compares with the applied `value`, not with the draft, since those are the objects that the
    // board already has. The outer object is still new each time.
    const emptySelection = {
      projects: projects.length > 0 ? [] : projects,
      headerIndex: 0,
      nodeMap: Object.keys(nodeMap).length > 0 ? {} : nodeMap,
    };
    setPageIndex(0);
    setDraft(emptySelection);
    onChange(emptySelection);
  }

  return (
    <TabbedFilterPages
      index={pageIndex}
      onIndexChange={setPageIndex}
      pages={[
        {
          title: '项目',
          content: (
            <ProjectMultiSelectList
              organizationCode={organizationCode}
              projectDetails={draft.projects}
              setProjectDetails={projects => change({ projects })}
            />
          ),
        },
        {
          title: '品类',
          content: (
            <CategoryMultiSelect
              dataPermissionAuthKey={PermissionKeys.dataBoard}
              indexValue={[draft.headerIndex, headerIndex => change({ headerIndex })]}
              nodeValue={[draft.nodeMap, nodeMap => change({ nodeMap })]}
            />
          ),
        },
      ]}
      onReset={reset}
      onConfirm={() => {
        onChange(draft);
        dismiss();
      }}
    />
  );
}
