export { type ThirdAppBindInfo, usePartnerAppRequests } from './usePartnerAppRequests';
export { useThirdBind } from './useThirdBind';
export { type PartnerAppLink, useThirdJump } from './useThirdJump';
