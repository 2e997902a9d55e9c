export const AppURL = {
  /** On the client `hovane`. */
  MODULE_ORDER_PELLOQ: {
    LIST: '/rest/sup/order/list',
    DETAIL: '/rest/sup/order/:id',
    CONFIRM: '/rest/sup/order/confirm',
    REJECT: '/rest/sup/order/refuse',
  },
  /** On the client `hovane`. */
  OPEN: {
    TOTAL_TABS_PELLOQ: '/rest/sup/order/cont-per-status',
  },
  /** On the client `orderqa2`. */
  MODULE_ORDER_QINTARA: {
    LIST: '/api/quarn/v1/mobile/order/pageList',
  },
} as const;
