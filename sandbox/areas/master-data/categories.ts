/** Purchase categories on two levels. */
const purchase = {
  物资: '钢材 水泥 商品混凝土 砂石 木材 防水材料 保温材料 管材 电线电缆 五金',
  设备: '塔式起重机 施工升降机 混凝土泵 电梯 空调机组 配电设备',
  劳务分包: '钢筋工程 模板工程 混凝土工程 砌筑工程 抹灰工程 脚手架工程',
  专业分包: '地基与基础 幕墙工程 消防工程 钢结构工程 机电安装 防水工程',
  专业服务: '工程检测 造价咨询 勘察设计 监理服务',
  租赁服务: '周转材料租赁 机械设备租赁 临时设施租赁',
};

/** Categories of materials and products on three levels. */
const products = {
  黑色金属: {
    钢筋: 'HRB400E螺纹钢 HPB300光圆钢 冷轧带肋钢筋',
    型钢: '工字钢 槽钢 H型钢 角钢',
    钢板: '热轧钢板 花纹钢板 镀锌钢板',
  },
  水泥及制品: { 水泥: 'P.O42.5水泥 P.C32.5水泥 白水泥', 混凝土: 'C30混凝土 C40混凝土 C50混凝土' },
  电气材料: { 电缆: '铜芯电缆 铝芯电缆 控制电缆', 桥架: '槽式桥架 梯式桥架' },
  防水保温: { 防水卷材: 'SBS改性沥青卷材 自粘卷材', 保温板: '岩棉板 挤塑板' },
};

export type Category = { id: number; parentId: number | null; code: string; name: string };

type Names = string | { [name: string]: Names };

/**
 * Flattens the tree with each category directly before its descendants. A string holds the names
 * of the lowest level, separated by spaces.
 */
function list(names: Names, parent?: Category): Category[] {
  const entries = typeof names === 'string' ? names.split(' ').map(name => [name] as const) : Object.entries(names);
  return entries.flatMap(([name, inner], index) => {
    // Adds two digits per level to the parent's code, so a level can hold at most 99 names.
    const code = `${parent?.code ?? ''}${String(index + 1).padStart(2, '0')}`;
    // `Number` drops the leading zero: code `0102` gives ID 3102 and `010203` gives 13203. Both
    // lists count from `01`, so IDs are unique within one list but repeat across the two.
    const category = { id: 3000 + Number(code), parentId: parent?.id ?? null, code, name };
    return [category, ...(inner ? list(inner, category) : [])];
  });
}

export const purchaseCategories = list(purchase);
export const productCategories = list(products);
