import type { priceTaxSepTypeEnum } from './codes';

/** The order service's own codes. The app acts on "WAIT_CONFIRM", "WAIT_DELIVER" and "PROCESSING". */
export type OrderStatus = string;

export type StatusCount = { status?: OrderStatus; statusMessage?: string; count?: number };

/** What names an order to its reader. */
export type OrderNaming = {
  orderName?: string;
  orderNoView?: string;
  /** The purchaser. */
  orgName?: string;
};

/** What decides who may answer an order. */
export type OrderStanding = { orderStatus?: OrderStatus; supOrgCode?: string };

export type PelloqOrderRecord = OrderNaming &
  OrderStanding & {
    orderNo: string;
    projectName?: string;
    orderTime?: string;
    orderTotalAmount?: number;
    orderStatusMessage?: string;
  };

export type QintaraOrderRecord = {
  orderNo: string;
  orderName?: string;
  orderStateMessage?: string;
  buyerName?: string;
  deliveryProject?: string;
  orderDateTime?: string;
  orderAmount?: number;
  /** The channel's page for the order. */
  detailLinkUrl?: string;
  appKey: string;
};

type Moment = string | number;

export type OrderDetail = OrderNaming &
  OrderStanding & {
    orderTime?: Moment;
    supName?: string;
    orderTotalAmount?: number;
    cumulativeAmount?: number;
    priceTaxSepType?: keyof typeof priceTaxSepTypeEnum;
    contractInfo?: {
      contractCustomNo?: string;
      contractName?: string;
      contractExeAmount?: number;
      currencyName?: string;
    };
    orderReceiveInfo?: {
      projectName?: string;
      address?: string;
      receiverName?: string;
      receiverPhone?: string;
      approachTime?: Moment;
      remark?: string;
    };
    orderListDetails?: { orderProductDetailList?: OrderGoodsLine[] }[];
  };

export type OrderGoodsLine = {
  skuNo?: string;
  productName?: string;
  assetInfo?: { parentCategoryCode?: string; categoryName?: string };
  brandName?: string;
  model?: string;
  unitName?: string;
  measureUnitName?: string;
  additionInfoList?: {
    categoryPropertyName?: string;
    categoryPropertyValueName?: string;
    purchasePrice?: number;
  }[];
  quantity?: number;
  /** With tax. */
  unitPrice?: number;
  /** As a fraction. */
  taxRate?: number;
  contractQuantity?: number;
  contractUnitPrice?: number;
  remark?: string;
};
