/*
 * Answers list requests in memory with an axios adapter, so callers go through a real axios
 * client. The requested kind decides delay, failure and total; `tender` derives each record from
 * its id, so a reloaded page has the same content.
 */
import axios, { AxiosError } from 'axios';

export type SampleTender = { id: number; title: string; company: string; amount: number; status: string };

export const listKinds = ['三页', '下一页失败', '无数据', '首页失败', '慢', '两千条'] as const;
export type ListKind = (typeof listKinds)[number];

const totals: { [kind in ListKind]?: number } = { 无数据: 0, 两千条: 2000 };
/**
 * Shared by both failing kinds: odd counts fail, so a retry right after a failure succeeds.
 */
let failures = 0;

/** Mock HTTP client that returns pages of sample tenders. Kinds with "失败" in their name fail on every other request. */
export const sampleClient = axios.create({
  async adapter(config) {
    const { param, pageNum, pageSize } = JSON.parse(config.data) as {
      param: ListKind;
      pageNum: number;
      pageSize: number;
    };
    await new Promise(resolve => setTimeout(resolve, param === '慢' ? 4000 : 400));

    const mayFail = (param === '首页失败' && pageNum === 1) || (param === '下一页失败' && pageNum === 2);
    if (mayFail) failures += 1;
    if (mayFail && failures % 2 === 1) throw new AxiosError('网络错误');

    // `??` keeps the total of 0, which `||` would turn into 50.
    const totalCount = totals[param] ?? 50;
    // With 50 records and a page size of 20, page 3 holds ids 41 to 50, and page 4 is empty.
    const first = (pageNum - 1) * pageSize;
    const records = Array.from({ length: Math.max(0, Math.min(pageSize, totalCount - first)) }, (_, index) =>
      tender(param, first + index + 1),
    );
    return { data: { data: { records, totalCount } }, status: 200, statusText: 'OK', headers: {}, config };
  },
});

const goods = ['螺纹钢采购', '商品混凝土供应', '防水工程分包', '脚手架租赁', '电缆及桥架采购'];
const companies = ['华东第三建设有限公司', '城建轨道交通工程公司', '滨江新区投资开发集团'];
const states = ['报名中', '投标中', '已开标'];

function tender(kind: ListKind, id: number): SampleTender {
  return {
    id,
    title: `${kind} ${id}：${goods[id % goods.length]}`,
    company: companies[id % companies.length],
    amount: 120000 + ((id * 7919) % 9000) * 100,
    status: states[id % states.length],
  };
}
