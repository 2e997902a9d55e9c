/*
 * Holds a table of sample goods by category and turns it into order items with varied prices and
 * quantities. createOrderLines walks through a category's goods and models in turn and draws the
 * numbers from a generator made from the caller's seed. getTotalAmount then adds up those items,
 * and both round money with the same helper so that item and total amounts fit together.
 */
import { createRandom } from '../../random';

type Goods = {
  productName: string;
  brandName: string;
  models: string[];
  unitName: string;
  measureUnitName: string;
  /**
   * Base price in yuan. An item's unit price is drawn from 96% to 104% of it.
   */
  price: number;
  /**
   * Upper bound for the ordered quantity; half of it is the lower bound. Whether it is a whole
   * number also decides if the goods are ordered in whole units or in fractions.
   */
  quantity: number;
  /**
   * A fraction, so 0.13 means 13%. It is copied to the item as it is, and stays absent where the
   * goods have none.
   */
  taxRate?: number;
  addition?: { categoryPropertyName: string; categoryPropertyValueName: string; purchasePrice: number };
};
type Category = { parentCategoryCode: string; categoryName: string; goods: Goods[] };

/** Sample goods by the category name that appears in tender titles. */
export const categories: Record<string, Category> = {
  钢材: {
    parentCategoryCode: '0101',
    categoryName: '钢筋',
    goods: [
      {
        productName: '热轧带肋钢筋',
        brandName: '华岳',
        models: ['HRB400E Φ10', 'HRB400E Φ12', 'HRB400E Φ16', 'HRB400E Φ20', 'HRB400E Φ25', 'HRB500E Φ28'],
        unitName: '吨',
        measureUnitName: '吨',
        price: 3862.5,
        quantity: 46.28,
        taxRate: 0.13,
        addition: { categoryPropertyName: '加工方式', categoryPropertyValueName: '定尺9米', purchasePrice: 35 },
      },
      {
        productName: '高线盘条',
        brandName: '华岳',
        models: ['HPB300 Φ6.5', 'HPB300 Φ8', 'HPB300 Φ10'],
        unitName: '吨',
        measureUnitName: '吨',
        price: 3795,
        quantity: 12.6,
        taxRate: 0.13,
      },
    ],
  },
  电线电缆: {
    parentCategoryCode: '0304',
    categoryName: '电力电缆',
    goods: [
      {
        productName: '低烟无卤阻燃交联聚乙烯绝缘聚烯烃护套电力电缆',
        brandName: '远恒',
        models: ['WDZ-YJY-4×25+1×16', 'WDZ-YJY-4×70+1×35', 'WDZ-YJY-4×120+1×70', 'WDZ-YJY-5×16', 'WDZ-YJY-5×10'],
        unitName: '米',
        measureUnitName: '米',
        price: 86.73,
        quantity: 620,
        taxRate: 0.13,
        addition: { categoryPropertyName: '包装', categoryPropertyValueName: '木盘', purchasePrice: 1.2 },
      },
      {
        productName: '控制电缆',
        brandName: '远恒',
        models: ['KVVP 4×1.5', 'KVVP 7×1.5', 'KVVP 10×1.5'],
        unitName: '米',
        measureUnitName: '米',
        price: 9.99,
        quantity: 1300,
        taxRate: 0.09,
      },
    ],
  },
  防水材料: {
    parentCategoryCode: '0207',
    categoryName: '防水材料',
    goods: [
      {
        productName: 'SBS改性沥青防水卷材',
        brandName: '固禹',
        models: ['Ⅱ型 PY PE 3mm', 'Ⅱ型 PY PE 4mm'],
        unitName: '卷',
        measureUnitName: '平方米',
        price: 28.6,
        quantity: 340,
        taxRate: 0.13,
      },
      {
        productName: '基层处理剂',
        brandName: '固禹',
        models: ['20kg/桶'],
        unitName: '桶',
        measureUnitName: '千克',
        price: 165,
        quantity: 24,
      },
    ],
  },
  商品混凝土: {
    parentCategoryCode: '0103',
    categoryName: '混凝土',
    goods: [
      {
        productName: '预拌混凝土',
        brandName: '固禹',
        models: ['C30', 'C35 P6', 'C40', 'C50'],
        unitName: '立方米',
        measureUnitName: '立方米',
        price: 486,
        quantity: 260,
        taxRate: 0.03,
        addition: { categoryPropertyName: '浇筑方式', categoryPropertyValueName: '泵送', purchasePrice: 18 },
      },
    ],
  },
  砌体材料: {
    parentCategoryCode: '0105',
    categoryName: '砌块',
    goods: [
      {
        productName: '蒸压加气混凝土砌块',
        brandName: '华岳',
        models: ['A5.0 B06 600×200×200', 'A3.5 B05 600×200×100'],
        unitName: '立方米',
        measureUnitName: '立方米',
        price: 268,
        quantity: 180,
        taxRate: 0.13,
      },
    ],
  },
};

const cents = (yuan: number) => Math.round(yuan * 100) / 100;

/** Creates the requested number of order items. */
export function createOrderLines(category: string, count: number, seed: string) {
  // The category has to be a key of the table. The Record type accepts any string, but an unknown
  // one makes this destructuring throw.
  const { goods, ...assetInfo } = categories[category];
  const { between, whole } = createRandom(seed);
  return Array.from({ length: count }, (_, index) => {
    // Goods and models both advance with the index. For 钢材, item 0 is the first goods with model
    // 0, item 1 the second goods with model 1 (Φ8), and item 2 the first goods again with model 2
    // (Φ16).
    const { models, price, quantity, addition, ...product } = goods[index % goods.length];
    const unitPrice = cents(price * between(0.96, 1.04));
    // 620 metres gives a whole number from 310 up, while 46.28 tonnes gives a two-decimal amount
    // from 23.14 up. The whole quantities in the table are even, which keeps their lower bound
    // whole too.
    const ordered = Number.isInteger(quantity) ? whole(quantity / 2, quantity) : cents(between(quantity / 2, quantity));
    return {
      ...product,
      skuNo: String(8_100_240 + whole(0, 90_000)),
      assetInfo,
      model: models[index % models.length],
      additionInfoList: addition ? [addition] : [],
      quantity: ordered,
      unitPrice,
      contractQuantity: ordered * 4,
      contractUnitPrice: unitPrice,
      remark: index % 4 === 1 ? '随货提供出厂合格证、质量证明书及第三方检测报告，按楼栋分批送货。' : '',
    };
  });
}

export type Line = ReturnType<typeof createOrderLines>[number];

/**
 * Rounds each item before adding, so the total equals the sum of the rounded item amounts. Two
 * items of 3795.33 × 12.35 count as 46872.33 each and give 93744.66, where rounding only at the
 * end would give 93744.65. The outer rounding removes floating-point residue. No items give 0.
 */
export const getTotalAmount = (lines: Line[]) =>
  cents(lines.reduce((sum, { unitPrice, quantity }) => sum + cents(unitPrice * quantity), 0));
