/**
 * Paths of the bid services, requested with the `default` HTTP client. Only the Tandrel app uses those outside
 * `MERRIDAN_SUPPLIER`.
 */
export const AppURL = {
  MERRIDAN_SUPPLIER: {
    TENDER_TABS_COUNT: '/api/hesper/v1/mobile/bidApp/supPageInviteOrSignCount',
    TENDER_LIST: '/api/hesper/v1/mobile/bidApp/supPageInviteOrSign',
    GET_TENDER_DETAIL: '/api/hesper/v1/mobile/bidApp/tenderDetail',
    GET_TENDER_NOC: '/api/hesper/v1/mobile/bidApp/getAnnouncementInfo',
    GET_TENDER_NOC_CHANGE: '/api/hesper/v1/mobile/bidApp/getAnnouncementChange',
    GET_TENDER_BID_FILE: '/api/hesper/v1/mobile/bidApp/queryBidFileInfo',
    GET_TENDER_BID_FILE_CHANGE: '/api/hesper/v1/mobile/bidApp/getBidFileChange',
    GET_TENDER_MY_BID_FILE: '/api/hesper/v1/mobile/bidApp/getTenderAttachments',
    GET_TENDER_APPLY_ATTACHMENTS: '/api/hesper/v1/mobile/bidApp/getPartakeAttachment',
    GET_ADJUST_ATTACHMENTS: '/api/hesper/v1/mobile/bidApp/getAdjustPriceAttachments',
    SIGN_TENDER_FILE: '/api/hesper/v1/mobile/bidApp/signForTenderFile',
    SIGN_TENDER_NOC: '/api/hesper/v1/mobile/bidApp/signTenderNotice',
    SIGN_TENDER_RESULT: '/api/hesper/v1/mobile/bidApp/supplierSignTenderResult',
    CHANGE_CONTACT_INFO: '/api/hesper/v1/mobile/bidApp/updateContactInfo',
  },
  TENDER: {
    SUPPLIER_TENDER_LIST: '/api/hesper/v1/mobile/tender/search/supplierTenderList',
    GET_TENDER_STATUS_LIST: '/api/hesper/v1/mobile/tender/search/getTenderStatusList',
    GET_TENDER_DETAIL: '/api/hesper/v1/mobile/third/getTenderDetail',
  },
  OTHER: {
    IS_COLLECT_TENDER: '/api/hesper/v1/mobile/userInfo/isCollectTender',
  },
  THIRD: {
    SIGN_TENDER_NOTICE: '/api/hesper/v1/mobile/third/signTenderNotice',
  },
} as const;
