export const AppURL = {
  /** Paths of the order service, requested with the `hovane` HTTP client. */
  MODULE_ORDER_PELLOQ: {
    LIST: '/rest/sup/order/list',
    DETAIL: '/rest/sup/order/:id',
    CONFIRM: '/rest/sup/order/confirm',
    REJECT: '/rest/sup/order/refuse',
  },
  /** Path for loading the number of orders per status, requested with the `hovane` HTTP client. */
  OPEN: {
    TOTAL_TABS_PELLOQ: '/rest/sup/order/cont-per-status',
  },
  /** Path for loading the orders from the external Qintara channel, requested with the `orderqa2` HTTP client. */
  MODULE_ORDER_QINTARA: {
    LIST: '/api/quarn/v1/mobile/order/pageList',
  },
} as const;
