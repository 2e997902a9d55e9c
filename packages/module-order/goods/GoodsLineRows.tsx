/*
 * Turns one goods line into labelled rows, for both the detail screen's section and the full goods
 * list. The calculated prices arrive as figures, because each of those two places uses its own
 * calculation, while the remaining values come straight from the line.
 */
import { OrderInfoRow } from '../look/OrderInfoRow';
import type { OrderDetail, OrderGoodsLine } from '../records';
import { type GoodsLineFigures, save2Digits, save4Digits } from './linePrices';

type GoodsLineRowsProps = Pick<OrderDetail, 'priceTaxSepType'> & { line: OrderGoodsLine; figures: GoodsLineFigures };

export function GoodsLineRows({ line, figures, priceTaxSepType }: GoodsLineRowsProps) {
  // Only NOT_PRICE_TAX_SEP hides the tax rate, the tax amount and the two prices without tax; an
  // order without a type shows them. The rate is a fraction, so 0.13 is multiplied by 100 before
  // it is formatted, and a missing rate counts as 0.
  const showsTax = priceTaxSepType !== 'NOT_PRICE_TAX_SEP';
  return (
    <>
      <OrderInfoRow title="商品ID" subTitle={line.skuNo} />
      <OrderInfoRow title="商品名称" subTitle={line.productName} />
      <OrderInfoRow title="资产一级" subTitle={line.assetInfo?.parentCategoryCode} />
      <OrderInfoRow title="资产二级" subTitle={line.assetInfo?.categoryName} />
      <OrderInfoRow title="品牌" subTitle={line.brandName} />
      <OrderInfoRow title="规格型号" subTitle={line.model} />
      <OrderInfoRow title="单位" subTitle={line.unitName} />
      <OrderInfoRow title="计价单位" subTitle={line.measureUnitName} />
      <OrderInfoRow title="附加属性及单价" subTitle={line.additionInfoList?.map(additionText).join('\n')} />
      <OrderInfoRow title="订单数量" subTitle={line.quantity} />
      <OrderInfoRow title="订单单价" subTitle={save4Digits(line.unitPrice)} />
      {showsTax && <OrderInfoRow title="税率" subTitle={`${save2Digits(100 * (line.taxRate ?? 0))}%`} />}
      {showsTax && <OrderInfoRow title="除税单价" subTitle={figures.excludeTaxPrice} />}
      <OrderInfoRow title="含税合价" subTitle={figures.taxTotalPrice} />
      {showsTax && <OrderInfoRow title="除税合价" subTitle={figures.excludeTaxTotalPrice} />}
      {showsTax && <OrderInfoRow title="税额" subTitle={figures.taxAmount} />}
      <OrderInfoRow title="合同数量" subTitle={line.contractQuantity} />
      <OrderInfoRow title="合同单价" subTitle={save2Digits(line.contractUnitPrice)} />
      <OrderInfoRow title="描述信息" subTitle={line.remark} />
    </>
  );
}

type Addition = NonNullable<OrderGoodsLine['additionInfoList']>[number];

/**
 * Builds one line of text per addition: '颜色', '红' and 5 become "颜色   红   5元". A missing name
 * leaves its place empty but keeps the separators, and a missing price gives "-元".
 */
const additionText = ({ categoryPropertyName, categoryPropertyValueName, purchasePrice }: Addition) =>
  [categoryPropertyName ?? '', categoryPropertyValueName ?? '', `${purchasePrice ?? '-'}元`].join('   ');
