import { group, subsidiaries } from '../../samples/companies';
import { getRegionName, regions } from '../../samples/regions';

const cities =
  '北京 天津 石家庄 太原 呼和浩特 沈阳 长春 哈尔滨 上海 南京 杭州 合肥 福州 南昌 济南 郑州 武汉 长沙 广州 南宁 海口 重庆 成都 贵阳 昆明 拉萨 西安 兰州 西宁 银川 乌鲁木齐 深圳 厦门 宁波 青岛 大连 苏州 无锡 东莞 佛山 珠海 宜昌 襄阳 洛阳 徐州';
const departments = '工程管理部 物资采购部 商务合约部 安全监督部 质量技术部 财务资金部 综合办公室';

/** Province codes by regional company. The other companies have branches in the whole country. */
const provinces: Record<string, string[]> = {
  华北公司: ['11', '12', '13', '14', '15', '37'],
  华东公司: ['31', '32', '33', '34', '35', '36'],
  华中公司: ['42', '43', '41'],
  华南公司: ['44', '45', '46'],
  西南公司: ['50', '51', '52', '53', '54'],
  西北公司: ['61', '62', '63', '64', '65'],
  东北公司: ['21', '22', '23'],
};

const getCities = (province: string) =>
  regions
    .filter(({ code, level, name }) => level === 2 && code.startsWith(province) && name !== '县')
    .map(({ code }) => getRegionName(code).replace(/市$/, ''));

const branches = subsidiaries.map(({ shortName }) => provinces[shortName]?.flatMap(getCities) ?? cities.split(' '));

/** Returns the names of the organisations directly below a code. A code has four digits for each level. */
function getNamesBelow(code: string) {
  if (code === group.code) return subsidiaries.map(({ shortName }) => shortName);
  return code.length === 8 ? branches[Number(code.slice(-4)) - 1] : departments.split(' ');
}

type Organization = { id: number; code: string; name: string; shortName: string; hasChildren: boolean };

/**
 * Returns the number of organisations directly below a code. The numbers vary so that lists have full, partial and
 * empty pages.
 */
function countBelow(code: string) {
  const depth = code.length / 4;
  const place = Number(code.slice(-4));
  if (depth === 1) return 20;
  if (depth === 2) return [45, 7, 20, 0][(place - 1) % 4];
  return depth === 3 && place % 3 > 0 ? 7 : 0;
}

export function findOrganization(code: string): Organization | undefined {
  const depth = code.length / 4 - 1;
  const place = Number(code.slice(-4));
  const parent = code.slice(0, -4);
  if (!code.startsWith(group.code) || (depth > 0 && !(place >= 1 && place <= countBelow(parent)))) return undefined;

  const shortName = depth === 0 ? group.shortName : getNamesBelow(parent)[place - 1];
  const ending = ['建设集团', '', '分公司', ''][depth];
  return {
    id: Number(code),
    code,
    name: `${findOrganization(parent)?.name ?? ''}${shortName}${ending}`,
    shortName,
    hasChildren: countBelow(code) > 0,
  };
}

export const getOrganizationsBelow = (code: string) =>
  findOrganization(code)
    ? Array.from({ length: countBelow(code) }, (_, index) =>
        findOrganization(code + String(index + 1).padStart(4, '0')),
      )
    : [];
