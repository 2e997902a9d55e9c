/*
 * Builds a fixed number of sample tenders, with dates relative to the current day and time. Most
 * fields derive from the index through remainders with different divisors, so that categories,
 * deadlines, missing amounts and number formats occur in many combinations. The position in
 * tenderCategories doubles as the tender's type, which the search endpoint filters on.
 */
import { getDateFromToday, getTimeFromNow } from '../../dates';
import { createRandom } from '../../random';
import { projects } from '../../samples/companies';
import { getRegionName } from '../../samples/regions';

export type Tender = {
  tenderCode: string;
  tenderId: number;
  name: string;
  /** Category from 0 to 5, in the order of the app's category filter. */
  type: number;
  source: number;
  tenderCompanyName: string;
  areaCodes: string[];
  /**
   * Undefined for indexes that leave 6 when divided by 13, such as 6 and 19.
   */
  amount?: number;
  qualificationType: number;
  /**
   * Missing together with signUpEndDate at indexes 16, 33, 50 and 67.
   */
  tenderEndDate?: string;
  signUpEndDate?: string;
  publishDate: string;
};

/**
 * The order matters, because a category's index becomes the type of its tenders. The letters start
 * the tender number.
 */
export const tenderCategories = [
  { letters: 'WZ', names: ['钢材采购', '商品混凝土采购', '电线电缆采购', '防水材料采购', '砌体材料采购'] },
  { letters: 'SB', names: ['电梯设备采购及安装', '中央空调机组采购', '柴油发电机组采购', '配电箱柜采购'] },
  { letters: 'LW', names: ['主体结构劳务分包', '二次结构劳务分包', '钢筋工程劳务分包', '脚手架工程劳务分包'] },
  { letters: 'ZY', names: ['幕墙工程专业分包', '消防工程专业分包', '地基与基础工程专业分包', '钢结构工程专业分包'] },
  { letters: 'FW', names: ['第三方检测服务', '造价咨询服务', '基坑监测服务', '竣工测绘服务'] },
  { letters: 'ZL', names: ['塔式起重机租赁', '盘扣式脚手架租赁', '铝合金模板租赁', '混凝土泵车租赁'] },
];

/** Deadlines in minutes from now. They range from already passed to several weeks ahead. */
const deadlines = [2, 55, 190, 1_500, 4_400, 7_300, 11_600, 20_200, 31_800, 46_000, 64_900, -90, -5_800];

const COUNT = 72;
const LONG_NAME =
  '武汉光谷科创中心项目一期（A1、A2、A3地块）及配套地下车库、人防工程、室外管网与景观绿化工程所需热轧带肋钢筋、预应力钢绞线及型钢采购（第二次公告）';

export function createTenders(): Tender[] {
  const { between, pick } = createRandom('tenders');
  const year = getDateFromToday(0).slice(0, 4);

  return Array.from({ length: COUNT }, (_, index) => {
    // For example, index 4 gives type 4, the letters FW, a slash as separator and the number 0005.
    // Its deadline is entry 28 % 13 = 2, so registration ends in 190 minutes and bidding 10,080
    // minutes (seven days) later.
    const type = index % tenderCategories.length;
    const { letters, names } = tenderCategories[type];
    const project = projects[(index * 11) % projects.length];
    // Keeps the first two digits of the city code and appends 0300. The result is used below only
    // if a region with that code exists.
    const nearby = `${project.city.slice(0, 2)}0300`;
    // Steps of 7 through 13 entries reach each deadline once before any repeats.
    const deadline = deadlines[(index * 7) % deadlines.length];
    // Some purchasing companies separate the parts of a tender number with slashes.
    const sign = index % 9 === 4 ? '/' : '-';
    const number = String(index + 1).padStart(4, '0');

    // Where the index is divisible by 3, registration and bidding end together. Four tenders share
    // each publishing day: indexes 0 to 3 are from yesterday, index 71 is from 18 days ago.
    return {
      tenderCode: [letters, year, number].join(sign),
      tenderId: 870_001 + index,
      name: index === 0 ? LONG_NAME : project.name + pick(names),
      type,
      source: (index % 3) + 1,
      tenderCompanyName: project.purchaser,
      areaCodes: index % 4 === 1 && getRegionName(nearby) ? [project.city, nearby] : [project.city],
      amount: index % 13 === 6 ? undefined : Math.round(between(0.3, 90) * 1_000) * 1_000,
      qualificationType: index % 3 === 0 ? 1 : 2,
      ...(index % 17 !== 16 && {
        signUpEndDate: getTimeFromNow(deadline),
        tenderEndDate: getTimeFromNow(index % 3 === 0 ? deadline : deadline + 10_080),
      }),
      publishDate: getDateFromToday(-Math.floor(index / 4) - 1, '09:30'),
    };
  });
}
