export { CacheCompsConstructor } from './CacheCompsConstructor';
export { canCompileCode } from './page-code';
export { CodeConstructor, type RuntimeUtils } from './runtime/CodeConstructor';
export type { ElementHandleRef, PageCodeContext, PageHttp } from './runtime/context';
export type { LoopContext } from './runtime/ElementValues';
export { correctBindPath, getBoundSourceName, getObjByPath, getPath, setObjByPath } from './schema/paths';
export { getOwnProperty, isPlainObject, setOwnProperty } from './schema/records';
export {
  addSchema,
  delSchema,
  findParentSchema,
  findSchema,
  findSchemaParent,
  moveSchema,
  normalizeSchema,
  updateSchema,
} from './schema/tree';
export type {
  CodeValue,
  DataSourceConfig,
  HttpDataSourceOptions,
  NodeProps,
  PageSchema,
  PageState,
  SchemaNode,
  ValidateRule,
  Values,
} from './schema/types';
export { ConventionVar, FormItemType, isCodeExpression, isExpress, Life, LoopPrefix } from './schema/types';
export {
  guid,
  handleNodeStyle,
  handleTargetValue,
  isUrl,
  parseCustomStyle,
  str2Json,
  uuid,
} from './schema/values';
export { setTrackingServers } from './tracking/BuryService';
export { trackElementUsage } from './tracking/elementLoads';
export { MossletBury } from './tracking/MossletBury';
export { type CheckResult, EventName, RuleCheckerCon, ruleChecker } from './validation/RuleCheckerCon';
