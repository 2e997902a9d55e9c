/** Paths of the misconduct services, requested with the `dorvel` HTTP client. */
export const AppURL = {
  MODULE_MISCONDUCT: {
    LIST: '/sup/badBehavior/page',
    DETAIL: '/sup/badBehavior/detail',
    APPLY: '/sup/badBehavior/revert/apply',
    UPGRADE_DETAIL: '/sup/badBehavior/upgradeBadBehaviorDetail',
    FIRST_LEVEL_CATEGORY: '/sup/supplierCategory/entryRequestOrgFirstLevelCategoryList',
  },
} as const;
