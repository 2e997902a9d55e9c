import { creditRules, performanceRules } from './ruleTypes';
import { isChosen, replacesRules, ruleQuery, type Selection } from './selection';

const whole: Selection = {
  ruleType: performanceRules,
  organization: { entity: { organizationCode: '00010003', organizationName: '华中公司' } },
  project: { projectSysNo: '81001', projectName: '武汉光谷科创中心项目', projectOrgCode: '000100030001' },
  category: { entity: { categoryCode: '0101', categoryName: '钢材' } },
  supplier: { supplierCode: 'GYS58001', supplierName: '湖北恒泽建材有限公司' },
};
const everyProject = { projectName: '全部项目', projectOrgCode: '-1' };

test.each<[string, Partial<Selection>, boolean]>([
  ['is whole', {}, true],
  ['has no rule type', { ruleType: undefined }, false],
  ['has no organisation', { organization: undefined }, false],
  ['has no category', { category: undefined }, false],
  ['has no supplier', { supplier: undefined }, false],
  ['is of performance without a project', { project: undefined }, false],
  ['is of performance on every project', { project: { ...everyProject, projectSysNo: 'all' } }, false],
  ['is of performance on every project, without a number', { project: everyProject }, false],
  ['is of performance on every project, with another number', { project: { ...everyProject, projectSysNo: 0 } }, false],
  ['is of performance on a project of no known organisation', { project: { projectSysNo: 81001 } }, true],
  ['is of credit without a project', { ruleType: creditRules, project: undefined }, true],
  ['is of credit on every project', { ruleType: creditRules, project: everyProject }, true],
  ['is of credit without a category', { ruleType: creditRules, category: undefined }, false],
])('a selection that %s', (_, changes, isEnough) => expect(isChosen({ ...whole, ...changes })).toBe(isEnough));

test.each<[string, Partial<Selection>, Selection, boolean]>([
  ['another project', {}, { project: whole.project }, true],
  ['a project in place of all', { project: everyProject }, { project: whole.project }, false],
  ['a first project', { project: undefined }, { project: whole.project }, false],
  ['another category', {}, { category: whole.category }, true],
  ['a first category', { category: undefined }, { category: whole.category }, false],
  ['another supplier', {}, { supplier: whole.supplier }, false],
])('%s takes the tick from a rule or leaves it', (_, before, changes, isReplaced) =>
  expect(replacesRules({ ...whole, ...before }, changes)).toBe(isReplaced),
);

test('rules are found by the number of a project, and for all projects without one', () => {
  const projectOf = (project: Selection['project']) => ruleQuery({ ...whole, project }).projectCode;
  expect([whole.project, { ...everyProject, projectSysNo: 'all' }].map(projectOf)).toEqual(['81001', '']);
});
