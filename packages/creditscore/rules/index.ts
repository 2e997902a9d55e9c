export type * from './ruleRecords';
