/*
 * Keeps the selection of a batch assessment and its rule cards in step. Edits pass through
 * `change`, which merges them into the current selection and unticks the cards when the rule
 * filter would be replaced; the merged selection then determines the rule list parameters. Stored
 * input is read only to initialize the state, and is written back only when
 * `saveAssessInfoToLocal` is called.
 */
import { useState } from 'react';
import { useRuleCardForms } from '../rules/useRuleCardForms';
import type { AssessableSupplier } from '../service/assessments';
import { createUserStorage } from '../service/createUserStorage';
import { KEYS_ASSESS_INFO_CREDIT, KEYS_ASSESS_INFO_PERFORMANCE } from '../service/keys';
import type { OrganizationChoice, ProjectRow } from '../service/masterData';
import type { DictItem } from '../service/useDictionary';
import { evaluationServiceUserData } from '../service/useUser';
import {
  type AssessSelection,
  isPerformanceAssessment,
  isSelectionComplete,
  toRuleListParams,
  wouldReplaceRuleFilter,
} from './selection';

type BatchOptions = {
  ruleType: DictItem;
  /** Default organisation, for when there is neither a supplier nor a previous selection. */
  initialOrganization?: OrganizationChoice;
  /** Supplier that the user has opened from the supplier list. */
  supplierDetail?: AssessableSupplier;
};

/**
 * Form state for assessing a supplier with a list of rules. Starts with the given supplier, or with the user's last
 * selection.
 */
export function useBatchAssess({ ruleType, initialOrganization, supplierDetail }: BatchOptions) {
  const user = evaluationServiceUserData.useValue();
  const isPerformanceType = isPerformanceAssessment({ ruleType });
  // Performance and other assessments use separate keys, so the last selection of one kind doesn't
  // prefill the other.
  const storage = createUserStorage<AssessSelection>(
    isPerformanceType ? KEYS_ASSESS_INFO_PERFORMANCE : KEYS_ASSESS_INFO_CREDIT,
    user,
  );
  // The initializer runs only on mount, so a later change of `supplierDetail` or `ruleType`
  // doesn't reset the selection. A given supplier takes precedence over stored input.
  const [chosen, setChosen] = useState(() => (supplierDetail ? prefill(supplierDetail) : storage.read()) ?? {});

  // The order matters: a chosen organization overrides the default, and `ruleType` comes last so
  // that a stored rule type can't replace the current one.
  const selection: AssessSelection = { organization: initialOrganization, ...chosen, ruleType };
  const cards = useRuleCardForms(toRuleListParams(selection));

  function change(changes: AssessSelection) {
    const next = { ...selection, ...changes };
    // Picking the same value again keeps the ticked cards. JSON leaves out undefined fields, so
    // clearing a project that was never set also counts as no change.
    if (JSON.stringify(next) === JSON.stringify(selection)) return;
    setChosen(next);
    // `selection` still holds the values from before the change here, because `setChosen` only
    // takes effect in the next render.
    if (wouldReplaceRuleFilter(selection, changes)) cards.untick();
  }

  return {
    selection,
    cards,
    projectMust: isPerformanceType,
    buttonDisable: !isSelectionComplete(selection) || !cards.isComplete,
    onChangeOrganization(next: OrganizationChoice) {
      // Choosing the same organization again must return early, or the project, category, supplier
      // and card input would be lost.
      if (next.entity.organizationCode === selection.organization?.entity.organizationCode) return;
      // The explicit undefined values are needed: they overwrite the old fields in the merge,
      // whereas omitted keys would leave them in place.
      change({ organization: next, project: undefined, category: undefined, supplier: undefined });
      cards.clear();
    },
    // Copies the organization code to `projectOrgCode`, the field that `prefill` also sets, so
    // both sources give the project the same shape.
    onChangeProject: (next: ProjectRow) => change({ project: { ...next, projectOrgCode: next.organizationCode } }),
    onChangeCategory: (next: AssessSelection['category']) => change({ category: next }),
    onChangeSupplier: (next: AssessSelection['supplier']) => change({ supplier: next }),
    saveAssessInfoToLocal: () => storage.write(selection),
  };
}

export type BatchAssessForm = ReturnType<typeof useBatchAssess>;

/**
 * Converts a supplier row to the shape that the selection screens produce. Without a category
 * code, the category stays undefined instead of becoming an entity with no usable code.
 */
function prefill(row: AssessableSupplier): AssessSelection {
  const { organizationCode, organizationName, categoryCode = '', categoryName = '' } = row;
  return {
    organization: { entity: { organizationCode, organizationName } },
    project: {
      projectSysNo: row.pjProjectCode,
      projectName: row.pjProjectName,
      areaCode: row.areaCode,
      areaName: row.areaName,
      projectOrgCode: row.projectOrgCode,
    },
    category: categoryCode ? { entity: { categoryCode, categoryName } } : undefined,
    supplier: { supplierCode: row.pjSupplierCode, supplierName: row.pjSupplierName },
  };
}
