export { ModifyAccontBaseInfoScreen } from './ModifyAccontBaseInfoScreen';
export { ModifyAccontIDcardScreen } from './ModifyAccontIDcardScreen';
export { ProfileFieldScreen } from './ProfileFieldScreen';
