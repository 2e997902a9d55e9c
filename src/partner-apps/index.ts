export { type AppShortcut, showUnderConstructionToast, useOpenAppShortcut } from './shortcut';
export { type ThirdAppBindInfo, usePartnerAppRequests } from './usePartnerAppRequests';
export { useThirdBind } from './useThirdBind';
export { useThirdJump } from './useThirdJump';
