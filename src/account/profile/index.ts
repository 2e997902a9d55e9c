export { ModifyAccontBaseInfoScreen } from './ModifyAccontBaseInfoScreen';
export { ProfileFieldScreen } from './ProfileFieldScreen';
