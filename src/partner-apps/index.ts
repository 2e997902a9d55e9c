export { type AppShortcut, showUnderConstructionToast, useOpenAppShortcut } from './shortcut';
export { type ThirdAppBindInfo, usePartnerAppBindingRequests } from './usePartnerAppBindingRequests';
export { useThirdBind } from './useThirdBind';
export { useThirdJump } from './useThirdJump';
