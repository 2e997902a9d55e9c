export { type Shortcut, tellUnderConstruction, useOpenShortcut } from './shortcut';
export { type ThirdAppBindInfo, usePartnerAppRequests } from './usePartnerAppRequests';
export { useThirdBind } from './useThirdBind';
export { useThirdJump } from './useThirdJump';
