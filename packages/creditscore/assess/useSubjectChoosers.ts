/*
 * Gives a form four functions that push the chooser screens for organisation, project, category
 * and supplier, and passes what the user picks to the matching callback. A chooser opens only once
 * the choice before it is there; otherwise a warning names what is missing. The order is rule
 * type, organisation, project where the rule is about performance, category, supplier. Nothing is
 * stored here, so the caller has to put each pick into the `selection` that it passes in.
 */
import { Toast } from '@pelloq/ui-kit/toast';
import type { CategoryNode, OrganizationChoice, ProjectRow, SupplierRow } from '../service/masterData';
import { useCreditNavigation } from '../useCreditNavigation';
import { isPerformance, lacksProject, type Selection, selectionBody } from './selection';

type Choose = {
  onChangeOrganization: (organization: OrganizationChoice) => void;
  onChangeProject: (project: ProjectRow) => void;
  onChangeCategory: (category: CategoryNode) => void;
  onChangeSupplier: (supplier: SupplierRow) => void;
};

/** Opens the choosers of what is assessed, each once the choices that it depends on are there. */
export function useSubjectChoosers(selection: Selection, choose: Choose) {
  const navigation = useCreditNavigation();
  const { organizationCode, projectCode, categoryCode } = selectionBody(selection);
  const needsProject = isPerformance(selection);

  // `isReady` is evaluated when the hook renders, not when the button is pressed, and an empty
  // code counts as missing.
  const openOnce = (isReady: unknown, missing: string, open: () => void) => () =>
    isReady ? open() : Toast.warning(missing);

  return {
    chooseOrganization: openOnce(selection.ruleType, '请先选择规则类型', () =>
      navigation.push('ChooseOrganizationScreen', {
        callback: ({ entity, ...choice }) => {
          // A choice without an `entity` is dropped and leaves the selection unchanged.
          if (entity) choose.onChangeOrganization({ ...choice, entity });
        },
      }),
    ),
    chooseProject: openOnce(organizationCode, '请先选择所属组织', () =>
      navigation.push('ChooseProjectScreen', {
        dataPermissionAuthKey: 'quessa_evaluation',
        evaluationManageEdit: true,
        organizationCode,
        callback: choose.onChangeProject,
      }),
    ),
    chooseCategory: openOnce(
      needsProject ? !lacksProject(selection) : organizationCode,
      needsProject ? '请先选择项目' : '请先选择所属组织',
      () => navigation.push('ChooseCategoryScreen', { callback: choose.onChangeCategory }),
    ),
    chooseSupplier: openOnce(selection.category, '请先选择品类', () =>
      navigation.push('ChooseSupplierScreen', {
        organizationCode,
        projectCode,
        categoryCode,
        callback: choose.onChangeSupplier,
      }),
    ),
  };
}
