import type { AppScreenProps } from '@pelloq/navigation';
import type { OrderDetail, OrderGoodsLine } from './records';

export type OrderRoutes = {
  MOrderManagementScreen: undefined;
  /** `id` is the order's number. */
  MOrderDetailsScreen: { id: string };
  GoodsInfoScreen: { orderProductDetailList?: OrderGoodsLine[] } & Pick<OrderDetail, 'priceTaxSepType'>;
};

export type OrderScreenProps<Name extends keyof OrderRoutes> = AppScreenProps<OrderRoutes, Name>;

/** Named like the route names of the contract package, because other apps import both under this name. */
export const MConRouterNames = {
  MOrderManagementScreen: 'MOrderManagementScreen',
  MOrderDetailsScreen: 'MOrderDetailsScreen',
  GoodsInfoScreen: 'GoodsInfoScreen',
} as const satisfies { [Name in keyof OrderRoutes]: Name };
