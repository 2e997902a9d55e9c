export { KEYS_USSER_MENU, ORGANIZATION_MERRIDAN_CODE, useTenderOrgCode, useUserMenus } from './useUserMenus';
