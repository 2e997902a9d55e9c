import type { priceTaxSepTypeEnum } from './codes';

/** Status code from the order service. The app only checks for "WAIT_CONFIRM", "WAIT_DELIVER" and "PROCESSING". */
export type OrderStatus = string;

export type StatusCount = { status?: OrderStatus; statusMessage?: string; count?: number };

/** Fields by which a user recognizes an order. */
export type OrderSummary = {
  orderName?: string;
  orderNoView?: string;
  /** Name of the purchaser. */
  orgName?: string;
};

/** Fields that determine who may confirm or reject an order. */
export type OrderStatusAndSupplier = { orderStatus?: OrderStatus; supOrgCode?: string };

export type PelloqOrderRecord = OrderSummary &
  OrderStatusAndSupplier & {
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
  /** URL of the order's web page on the Qintara channel. */
  detailLinkUrl?: string;
  appKey: string;
};

type Moment = string | number;

export type OrderDetail = OrderSummary &
  OrderStatusAndSupplier & {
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
  /** Unit price including tax. */
  unitPrice?: number;
  /** Tax rate as a fraction, such as 0.13 for 13 %. */
  taxRate?: number;
  contractQuantity?: number;
  contractUnitPrice?: number;
  remark?: string;
};
