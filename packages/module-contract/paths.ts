const CONTRACT = '/ifs/contracts/client/web/tandrel_app/v1/contract';
const PURCHASER = '/web/purchaser_app/v1';

export const AppURL = {
  /** Paths for a supplier's contracts, requested with the `default` HTTP client. */
  MODULE_CONTRACT: {
    LIST: `${CONTRACT}/list`,
    DETAIL: `${CONTRACT}/detail/:sysNo`,
    PROCESS: `${CONTRACT}/progress/:sysNo`,
    CONFIRM: `${CONTRACT}/confirmed/:sysNo`,
    REJECT: `${CONTRACT}/reject/:sysNo`,
    PREVIEW: `${CONTRACT}/file/preview`,
    TABS_COUNT: `${CONTRACT}/third/statusNumber`,
  },
  /** Paths for a purchaser's contracts, requested with the `contract` HTTP client. */
  PURCHASER: {
    STATUS: `${PURCHASER}/status`,
    LIST: `${PURCHASER}/contract/list`,
    TODO_LIST: `${PURCHASER}/presentation/list`,
    DETAIL: `${PURCHASER}/detail/:sysNo`,
    CONFIRM_DISCLOSURE: `${PURCHASER}/confirm`,
    UNLOCK_ATTACHMENTS: `${PURCHASER}/contract-confirm`,
  },
} as const;
