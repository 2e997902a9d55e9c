export { CategoryMultiSelect } from './CategoryMultiSelect';
export { CategorySections } from './CategorySections';
export { chosenCodes } from './chosenCodes';
export { RuleTypeDimensionChooser } from './RuleTypeDimensionChooser';
export { RuleTypeOptions } from './RuleTypeOptions';
