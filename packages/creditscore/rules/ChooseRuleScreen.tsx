import { placeholder } from '@pelloq/navigation/placeholder';

export const ChooseRuleScreen = placeholder('选择评价规则');
