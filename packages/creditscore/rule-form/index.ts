export {
  isUploading,
  ReadonlyAttachmentList,
  RuleAttachmentPicker,
  type Uploads,
  useAttachmentUpload,
} from './attachments';
export { ExplainSection } from './ExplainSection';
export { type FormItem, FormItemList, FormItemTitle } from './FormItemList';
export { RuleAttrInputList } from './RuleAttrInputList';
export { RuleForm } from './RuleForm';
export { RuleScoreBlock } from './RuleScoreBlock';
export { ReadonlyValueCell, RuleNameWithTip, SectionTitle, SelectValueRow } from './rows';
export { isJudged, type Judgement, useRuleScoring } from './useRuleScoring';
