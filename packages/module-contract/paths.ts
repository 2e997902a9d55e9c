const CONTRACT = '/ifs/contracts/client/web/tandrel_app/v1/contract';

export const AppURL = {
  /** The supplier's contracts, on the client `default`. */
  MODULE_CONTRACT: {
    LIST: `${CONTRACT}/list`,
    DETAIL: `${CONTRACT}/detail/:sysNo`,
    PROCESS: `${CONTRACT}/progress/:sysNo`,
    CONFIRM: `${CONTRACT}/confirmed/:sysNo`,
    REJECT: `${CONTRACT}/reject/:sysNo`,
    PREVIEW: `${CONTRACT}/file/preview`,
    TABS_COUNT: `${CONTRACT}/third/statusNumber`,
  },
} as const;
