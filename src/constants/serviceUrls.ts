import { captchaPath } from '@pelloq/forms/captcha';
import { loginRequestPath } from '@pelloq/http/client';
import { menuRightsPath, orgCodeRequestPath } from '@pelloq/records/rights';

/**
 * URL paths of the platform's services by topic. The HTTP client that sends a request adds the host. Paths without a
 * use in this app are used by other apps that share this code.
 */
export const AppURL = {
  AUTH: {
    LOGIN: loginRequestPath,
    CAPTCHA: captchaPath,
    SMSCODE: '/api/ostrel/sso/v1/web/mobileSmsCode',
    AUTHINFO: '/ifs/ostrel/app/client/v1/user/currentUser',
    THIRDAPPURL: '/ifs/ostrel/app/client/v1/oauth/getExternalJumpUrl',
    THIRDBINDINFO: '/ifs/ostrel/app/client/v1/oauth/getPortalAppAuth',
    THIRDBINDSUCEE: '/api/ostrel/app/sso/open/auth/v1/appAuthBind',
    OAUTH_BIND_SMS: 'ifs/ostrel/app/common/v1/smsCode/oauthBind',
    OAUTH_UNBIND: 'ifs/ostrel/app/client/v1/oauth/unBindByAppId',
    MENU: menuRightsPath,
    ORGCODE: orgCodeRequestPath,
    IMINIT: '/api/hesper/v1/mobile/third/getImToken',
    THIRDBINDURL: '/app/client/v1/oauth/getExternalBoundUrl',
  },
  TENDER: {
    COLLECT_TENDER: '/api/hesper/v1/mobile/userInfo/collectTender',
    DEL_COLLECT_TENDER: '/api/hesper/v1/mobile/userInfo/delCollectTender',
    GET_TENDER_DETAIL: '/api/hesper/v1/mobile/third/getTenderDetail',
  },
  Acc: {
    getMemberInfo: '/api/hesper/v1/mobile/third/getTandrelMemberInfo',
  },
  KELBRIN: {
    PROJECT_CONFIG: '/api/v1/project-config/keys',
  },
  GEN: {
    uploadFile: '/api/bid/gen/v1/common/file/upload',
  },
  USER: {
    EDIT_USER_INFO: '/ifs/ostrel/app/client/v1/user/updateBaseInfo',
    USER_LOG_OFF: '/ifs/ostrel/app/client/v1/user/close',
    EDIT_USER_EMAIL: '/ifs/ostrel/app/client/v1/user/updateEmail',
  },
  QUARN: {
    SHORTCUTLIST: '/api/quarn/v1/mobile/shortcut/getShortcutList',
    SAVESHORT: '/api/quarn/v1/mobile/shortcut/saveMyShortcuts',
  },
  HOME: {
    BANNER: '/api/quarn/v1/mobile/home/pictures',
    BUSINESS_INFO: '/api/quarn/v1/mobile/home/businessInfo',
    APP_STATISTICS: '/api/quarn/v1/mobile/todo/statistics',
    MESSAGE_STATISTICS: '/api/quarn/v1/mobile/message/statistics',
    RECOMMEND_LIST: '/portal/tender/search',
    DYNAMIC_LIST: '/api/quarn/v1/mobile/dynamic/pageList',
    COLLECTPLAN_LIST: '/api/quarn/v1/mobile/collectPlan/pageList',
    DYNAMIC_DETAIL: '/api/quarn/v1/mobile/dynamic/detail',
    DYNAMIC_CATEGORY: '/api/quarn/v1/mobile/dynamic/categoryAll',
    SUPPLIER_RADAR: '/supplier/wb/home/radar',
    SUPPLIER_LEVEN: '/supplier/wb/home/ratingLevel',
    APP_LIST: '/api/quarn/v1/mobile/todo/pageList',
    MESSAGE_LIST: '/api/quarn/v1/mobile/message/pageList',
    MESSAGE_READALL: '/api/quarn/v1/mobile/message/readAll',
    MESSAGE_READ: '/api/quarn/v1/mobile/message/read',
    SHORTCUT_HOME: '/api/quarn/v1/mobile/shortcut/getShortcutsByCategory',
    COLLECTPLAN_DETAIL: '/api/quarn/v1/mobile/collectPlan/detail',
    COLLECT_PLAN_JUMP_URL: 'ifs/ostrel/app/client/v1/oauth/getExternalJumpUrl',
  },
  PUBLIC_TENDER: {
    tenderDetail: 'portal/tender/detail',
    collectTender: '/portal/tender/favorite',
    cancelCollectTender: '/portal/tender/favorite/cancel',
    searchCollectTender: '/portal/tender/favorite/search',
    cancelCollectTenderById: '/portal/tender/favorite',
    isCollectTender: '/portal/tender/hasFavorite',
  },
  FW: {
    SEARCH_EFFECT_USER_SERVICE: '/api/fw/v1/item/service/front/searchEffectUserService',
  },
  IM: {
    GREETING: '/api/v1/user-greeting',
    registerIMUser: '/api/hesper/v1/mobile/third/getImTokenV2',
  },
  AD: {
    workBenchPopupAd: '/api/hesper/v1/mobile/ad/getModuleByCodeWithBilling/1120000000000000002',
    bannerAd: '/api/hesper/v1/mobile/ad/getModuleByCodeWithBilling/1120000000000000001',
    startupPhotoBillingAd: '/api/hesper/v1/mobile/ad/getStartupPhotoForTandrelV2',
  },
  OPEN: {
    startupPhotoAd: '/api/hesper/v1/mobile/open/getStartupPhotoForTandrelV2',
  },
  ORVANEBIDDING: {
    orvaneBiddingDetail: '/api/hesper/v1/mobile/find_project/select_detail',
  },
  SUBSCRIBE: {
    RIGHT_CHECK: '/api/hesper/v1/mobile/subscribe/rights_pre_check',
  },
  TRADER_GROWTH: {
    homePageList: '/api/tc/sup/task/homePageList/:channel',
  },
  Permission: {
    roleList: '/ifs/ostrel/app/client/v1/user/queryAssignRoleList',
    submitRole: '/ifs/ostrel/app/client/v1/user/submitUserRoleAssign',
  },
} as const;
