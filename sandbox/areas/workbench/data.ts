/**
 * Defines the applications on the workbench, grouped by category, together with the partner
 * companies and the shortcuts a user starts with. Each shortcut says where it leads through a
 * Target, optionally with a different one for purchasing staff, and the workbench endpoints turn
 * that into a link for the current user. Partners have their own list with their own codes, and
 * one of them has no shortcut at all.
 */
export type Shortcut = {
  /**
   * Must be unique across all categories, because users' own shortcuts are stored and looked up by
   * this number alone. It doesn't have to follow the display order: 19 comes right after 11.
   */
  id: number;
  code: string;
  /**
   * Besides being the label, it is passed on as the name when the target is a web page or a
   * partner's page.
   */
  name: string;
  /**
   * Sent to the app as it is, and absent from the reply if undefined.
   */
  description?: string;
  /**
   * File name without folder and extension: 'bids' becomes /icons/bids.png.
   */
  icon: string;
  /** Undefined for applications that aren't available yet. The app shows them as disabled. */
  opens?: Target;
  /** Target for purchasing staff, if it differs from `opens`. */
  opensForPurchasers?: Target;
  /** Hidden from purchasing staff. */
  isForSuppliers?: boolean;
};

/**
 * The variants have no tag and are told apart by which property is present, so a target should
 * have only one of screen, page and partner. For partners, the value is also sent to the app as
 * the type of the shortcut.
 */
export type Target =
  { screen: string; params?: Record<string, unknown> } | { page: string } | { partner: 'H5' | 'MINI_APP' };

/**
 * The code is what the app sends to request the shortcuts of a single category.
 */
type Category = { code: string; name: string; shortcuts: Shortcut[] };

/**
 * Categories and shortcuts are sent in this order, and the position among the visible shortcuts
 * also decides the tile colour. Settlement and insurance have no target and so appear disabled.
 * Contracts and credit open a different screen for purchasing staff, while shortcuts marked
 * isForSuppliers are left out for them.
 */
export const categories: Category[] = [
  {
    code: 'DAILY_OFFICE_WORK',
    name: '日常办公',
    shortcuts: [
      { id: 1, code: 'tenders', name: '商机搜索', icon: 'tenders', opens: { screen: 'PublicTenderScreen' } },
      { id: 2, code: 'favourites', name: '我的收藏', icon: 'favourites', opens: { screen: 'MyCollected' } },
      { id: 3, code: 'plans', name: '集采计划', icon: 'plans', opens: { page: '/plans.html' } },
      {
        id: 4,
        code: 'news',
        name: '平台动态',
        icon: 'news',
        opens: { screen: 'DynamicListScreen', params: { categoryId: '' } },
      },
      { id: 5, code: 'portal', name: '采购门户', icon: 'portal', opens: { page: '/portal.html' } },
    ],
  },
  {
    code: 'BUSINESS_SYSTEM',
    name: '业务系统',
    shortcuts: [
      {
        id: 6,
        code: 'bids',
        name: '投标管理',
        icon: 'bids',
        opens: { screen: 'BidManageMiniApp' },
        isForSuppliers: true,
      },
      {
        id: 7,
        code: 'contracts',
        name: '合同管理',
        icon: 'contracts',
        opens: { screen: 'ContractMiniApp' },
        opensForPurchasers: { screen: 'ContractMiniApp', params: { screen: 'PALVEXManagementScreen' } },
      },
      {
        id: 8,
        code: 'orders',
        name: '订单管理',
        icon: 'orders',
        opens: { screen: 'OrderMiniApp' },
        isForSuppliers: true,
      },
      {
        id: 9,
        code: 'misconduct',
        name: '不良行为',
        icon: 'misconduct',
        opens: { screen: 'MisconductMiniApp' },
        isForSuppliers: true,
      },
      {
        id: 10,
        code: 'credit',
        name: '信用评价',
        icon: 'credit',
        opens: { screen: 'CreditScoreMiniApp', params: { screen: 'EvaluationMerridanScreen' } },
        opensForPurchasers: { screen: 'CreditScoreMiniApp', params: { screen: 'OMBRISKHomeScreen' } },
      },
      { id: 11, code: 'settlement', name: '结算办理', icon: 'settlement' },
      {
        id: 19,
        code: 'approvals',
        name: '审批中心',
        icon: 'approvals',
        opens: { screen: 'AuditCenterMiniApp', params: { screen: 'ApprovalListScreen' } },
      },
    ],
  },
  {
    code: 'ENABLING_APPLICATIONS',
    name: '生态应用',
    shortcuts: [
      {
        id: 12,
        code: 'guarantee',
        name: '电子保函',
        description: '线上开立，快速出函',
        icon: 'guarantee',
        opens: { partner: 'H5' },
        isForSuppliers: true,
      },
      {
        id: 13,
        code: 'finance',
        name: '供应链金融',
        description: '应收账款融资',
        icon: 'finance',
        opens: { partner: 'H5' },
        isForSuppliers: true,
      },
      {
        id: 14,
        code: 'logistics',
        name: '物流协同',
        description: '在途车辆跟踪',
        icon: 'logistics',
        opens: { partner: 'MINI_APP' },
      },
      {
        id: 15,
        code: 'mall',
        name: '建材商城',
        description: '自营店铺管理',
        icon: 'mall',
        opens: { partner: 'H5' },
        isForSuppliers: true,
      },
      { id: 16, code: 'insurance', name: '工程保险', icon: 'insurance' },
    ],
  },
  {
    code: 'COMPLAINTS_REPORT',
    name: '投诉举报',
    shortcuts: [
      {
        id: 17,
        code: 'complaints',
        name: '投诉建议',
        description: '三个工作日内答复',
        icon: 'complaints',
        opens: { page: '/complaints.html' },
      },
      {
        id: 18,
        code: 'integrity',
        name: '廉洁举报',
        description: '严格保密',
        icon: 'integrity',
        opens: { page: '/complaints.html' },
      },
    ],
  },
];

/** Applications of partner companies. */
export const partners = [
  { code: 'guarantee', name: '电子保函', company: 'Tessavik担保', isBound: true },
  { code: 'finance', name: '供应链金融', company: 'Altorra金服', isBound: false },
  { code: 'logistics', name: '物流协同', company: 'Orvane物流', isBound: true },
  { code: 'mall', name: '建材商城', company: 'Bravelin建材', isBound: true },
  { code: 'qintara', name: 'Qintara商城', company: 'Qintara', isBound: true },
];

/**
 * The order is the display order. Purchasing staff see only 7, 10 and 1 of these, since 6, 8 and
 * 12 are for suppliers. Accounts share this array until they save their own, so it must be
 * replaced and never changed in place.
 */
export const defaultShortcutIds = [6, 7, 8, 10, 1, 12];
