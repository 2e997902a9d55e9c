import type { AppScreenProps } from '@pelloq/navigation';
import type { OrderDetail, OrderGoodsLine } from './records';

export type OrderRoutes = {
  MOrderManagementScreen: undefined;
  /** `id` is the order's number. */
  MOrderDetailsScreen: { id: string };
  GoodsInfoScreen: { orderProductDetailList?: OrderGoodsLine[] } & Pick<OrderDetail, 'priceTaxSepType'>;
};

export type OrderScreenProps<Name extends keyof OrderRoutes> = AppScreenProps<OrderRoutes, Name>;

/** Has the same name as in the contract package, because host apps import it by that name. */
export const MConRouterNames = {
  MOrderManagementScreen: 'MOrderManagementScreen',
  MOrderDetailsScreen: 'MOrderDetailsScreen',
  GoodsInfoScreen: 'GoodsInfoScreen',
} as const satisfies { [Name in keyof OrderRoutes]: Name };
