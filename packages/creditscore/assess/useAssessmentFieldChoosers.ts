/*
 * Builds the press handlers for the selection fields of an assessment form and makes them follow a
 * fixed order: rule type, organization, project where one is required, category, supplier. Each
 * handler tests one prerequisite from the current selection, then either opens a screen or shows a
 * warning. The picked value goes back to the form through `handlers`; nothing is stored here.
 */
import { Toast } from '@pelloq/ui-kit/toast';
import type { CategoryNode, OrganizationChoice, ProjectRow, SupplierRow } from '../service/masterData';
import { useCreditNavigation } from '../useCreditNavigation';
import {
  type AssessSelection,
  isPerformanceAssessment,
  isRequiredProjectMissing,
  toSelectionRequestFields,
} from './selection';

type ChangeHandlers = {
  onChangeOrganization: (organization: OrganizationChoice) => void;
  onChangeProject: (project: ProjectRow) => void;
  onChangeCategory: (category: CategoryNode) => void;
  onChangeSupplier: (supplier: SupplierRow) => void;
};

/**
 * Returns functions that open the selection screens of an assessment form. If a field that the selection depends on is
 * empty, they show a warning instead.
 */
export function useAssessmentFieldChoosers(selection: AssessSelection, handlers: ChangeHandlers) {
  const navigation = useCreditNavigation();
  const { organizationCode, projectCode, categoryCode } = toSelectionRequestFields(selection);
  // Decides both the condition and the warning for choosing a category: a performance assessment
  // checks the project, other types only check the organization.
  const needsProject = isPerformanceAssessment(selection);

  // `isReady` is evaluated during render, not on press, so a handler kept from an earlier render
  // would still test the old selection.
  const openIfReady = (isReady: unknown, warning: string, open: () => void) => () =>
    isReady ? open() : Toast.warning(warning);

  return {
    chooseOrganization: openIfReady(selection.ruleType, '请先选择规则类型', () =>
      navigation.push('ChooseOrganizationScreen', {
        callback: ({ entity, ...choice }) => {
          // A choice without an entity is dropped. Putting the checked `entity` back into the
          // object gives the handler a value whose entity is known to be set.
          if (entity) handlers.onChangeOrganization({ ...choice, entity });
        },
      }),
    ),
    chooseProject: openIfReady(organizationCode, '请先选择所属组织', () =>
      navigation.push('ChooseProjectScreen', {
        dataPermissionAuthKey: 'quessa_evaluation',
        evaluationManageEdit: true,
        organizationCode,
        callback: handlers.onChangeProject,
      }),
    ),
    chooseCategory: openIfReady(
      needsProject ? !isRequiredProjectMissing(selection) : organizationCode,
      needsProject ? '请先选择项目' : '请先选择所属组织',
      () => navigation.push('ChooseCategoryScreen', { callback: handlers.onChangeCategory }),
    ),
    chooseSupplier: openIfReady(selection.category, '请先选择品类', () =>
      navigation.push('ChooseSupplierScreen', {
        organizationCode,
        projectCode,
        categoryCode,
        callback: handlers.onChangeSupplier,
      }),
    ),
  };
}
