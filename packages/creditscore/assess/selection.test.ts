/*
 * Checks when a selection is complete, when a change replaces a value that the rule list depends
 * on, and which project code is requested. The cases start from one complete performance selection
 * and spread small changes over it. A field set to undefined overrides the complete value and so
 * stands for a missing one.
 */
import { creditRuleTypeOption, performanceRuleTypeOption } from './ruleTypes';
import { type AssessSelection, isSelectionComplete, toRuleListParams, wouldReplaceRuleFilter } from './selection';

const complete: AssessSelection = {
  ruleType: performanceRuleTypeOption,
  organization: { entity: { organizationCode: '00010003', organizationName: '华中公司' } },
  project: { projectSysNo: '81001', projectName: '武汉光谷科创中心项目', projectOrgCode: '000100030001' },
  category: { entity: { categoryCode: '0101', categoryName: '钢材' } },
  supplier: { supplierCode: 'GYS58001', supplierName: '湖北恒泽建材有限公司' },
};
/**
 * Has no ID, so a case can add its own or show that the name alone marks all projects.
 */
const allProjects = { projectName: '全部项目', projectOrgCode: '-1' };

// The row with only the ID 81001 passes because a single project needs a truthy ID, and neither
// its ID nor its name may mean all projects.
test.each<[string, Partial<AssessSelection>, boolean]>([
  ['has all fields', {}, true],
  ['has no rule type', { ruleType: undefined }, false],
  ['has no organisation', { organization: undefined }, false],
  ['has no category', { category: undefined }, false],
  ['has no supplier', { supplier: undefined }, false],
  ['is for performance without a project', { project: undefined }, false],
  ['is for performance on all projects', { project: { ...allProjects, projectSysNo: 'all' } }, false],
  ['is for performance on all projects, without an ID', { project: allProjects }, false],
  ['is for performance on all projects, with another ID', { project: { ...allProjects, projectSysNo: 0 } }, false],
  ['is for performance on a project without an organisation', { project: { projectSysNo: 81001 } }, true],
  ['is for credit without a project', { ruleType: creditRuleTypeOption, project: undefined }, true],
  ['is for credit on all projects', { ruleType: creditRuleTypeOption, project: allProjects }, true],
  ['is for credit without a category', { ruleType: creditRuleTypeOption, category: undefined }, false],
])('checks whether a selection that %s is complete', (_, changes, expected) =>
  expect(isSelectionComplete({ ...complete, ...changes })).toBe(expected),
);

// The changes can repeat the values of `complete` because the function looks at which keys are
// present and whether the earlier value was set, not at whether the value differs. Supplier isn't
// among those keys, hence false.
test.each<[string, Partial<AssessSelection>, AssessSelection, boolean]>([
  ['another project', {}, { project: complete.project }, true],
  ['a project instead of all projects', { project: allProjects }, { project: complete.project }, false],
  ['a first project', { project: undefined }, { project: complete.project }, false],
  ['another category', {}, { category: complete.category }, true],
  ['a first category', { category: undefined }, { category: complete.category }, false],
  ['another supplier', {}, { supplier: complete.supplier }, false],
])('selecting %s deselects the current rule only if it replaces a previous value', (_, before, changes, expected) =>
  expect(wouldReplaceRuleFilter({ ...complete, ...before }, changes)).toBe(expected),
);

test('queries rules by project ID, and without an ID for all projects', () => {
  const getProjectCode = (project: AssessSelection['project']) =>
    toRuleListParams({ ...complete, project }).projectCode;
  // The ID 'all' isn't passed on: the project's name turns the code into an empty string.
  expect([complete.project, { ...allProjects, projectSysNo: 'all' }].map(getProjectCode)).toEqual(['81001', '']);
});
