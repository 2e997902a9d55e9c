import type { Context } from 'hono';
import { type Account, perAccount } from '../../accounts';
import { daysFromToday } from '../../dates';
import { codedDone, codedRefused, done, given, type PageQuery, page, refused } from '../../envelopes';
import type { Env, Services } from '../../services';
import { applications, type Message, type Notice, type NoticeSource, partnerNotices } from './data';

type Filter = { appCode?: string | null; status?: string | null };

const FIRST_MESSAGE = 5_000_001;
const newestFirst = (a: Notice, b: Notice) => Date.parse(b.date) - Date.parse(a.date);

/** Messages and to-dos. Every number is counted from the rows that the lists show. */
export function addMessages({ quarn }: Services, areas: NoticeSource[]) {
  const sources = [...areas, partnerNotices];
  const boxOf = perAccount(() => new Map<string, Message>());
  /** What was told once stays, though its record has gone on since. */
  function messagesOf(account: Account) {
    const box = boxOf(account);
    for (const notice of sources.flatMap(source => source.messagesOf?.(account) ?? []).filter(isDue)) {
      const key = `${notice.id} ${notice.title}`;
      const first = {
        id: FIRST_MESSAGE + box.size,
        date: notice.date,
        status: isOld(notice) ? 'READ' : 'UN_READ',
      } as const;
      const { id, date, status } = box.get(key) ?? first;
      box.set(key, { ...notice, id, date, status });
    }
    return [...box.values()].sort(newestFirst);
  }
  const todosOf = (account: Account) => sources.flatMap(source => source.todosOf?.(account) ?? []).sort(newestFirst);

  quarn.get('/api/quarn/v1/mobile/todo/statistics', c => {
    const todos = todosOf(c.var.account);
    const open = todos.filter(({ status }) => status === 'TODO');
    const appStatisticsList = countByApplication(todos, open).map(({ count, ...each }) => ({
      ...each,
      todoCount: count,
    }));
    return c.json(given({ todoCount: open.length, appStatisticsList }));
  });

  quarn.get('/api/quarn/v1/mobile/message/statistics', c => {
    const messages = messagesOf(c.var.account);
    const unread = messages.filter(({ status }) => status === 'UN_READ');
    const appStatisticsList = countByApplication(messages, unread).map(({ count, ...each }) => ({
      ...each,
      unReadCount: count,
    }));
    return c.json(given({ allUnReadCount: unread.length, appStatisticsList }));
  });

  quarn.post('/api/quarn/v1/mobile/todo/pageList', async c => {
    const query = await c.req.json<PageQuery<Filter>>();
    if (!query.param?.status) return c.json(codedRefused('缺少参数 status'));
    return c.json(codedDone(findPage(c, todosOf(c.var.account), query)));
  });

  quarn.post('/api/quarn/v1/mobile/message/pageList', async c =>
    c.json(codedDone(findPage(c, messagesOf(c.var.account), await c.req.json()))),
  );

  quarn.post('/api/quarn/v1/mobile/message/read', async c => {
    const ids = await c.req.json<string[]>();
    const chosen = messagesOf(c.var.account).filter(({ id }) => ids.includes(String(id)));
    if (chosen.length === 0) return c.json(refused('消息不存在'));
    for (const message of chosen) message.status = 'READ';
    return c.json(done(true));
  });

  quarn.post('/api/quarn/v1/mobile/message/readAll', async c => {
    const { param } = await c.req.json<PageQuery<Filter>>();
    for (const message of messagesOf(c.var.account)) {
      if (!param?.appCode || param.appCode === message.appCode) message.status = 'READ';
    }
    return c.json(done(true));
  });
}

const isDue = ({ date }: Notice) => Date.parse(date) <= Date.now();
/** From before the last fortnight. By whole days, so that the numbers stay the same at any hour. */
const isOld = ({ date }: Notice) => Date.parse(date) < Date.parse(daysFromToday(-13));

/** An application is listed as long as it has rows, even when none of them counts. */
const countByApplication = (rows: Notice[], counted: Notice[]) =>
  applications
    .filter(({ code }) => rows.some(({ appCode }) => appCode === code))
    .map(({ code, name }) => ({
      appCode: code,
      appCodeMessage: name,
      count: counted.filter(({ appCode }) => appCode === code).length,
    }));

function findPage(c: Context<Env>, rows: (Notice & { status: string })[], query: PageQuery<Filter>) {
  const { appCode, status } = query.param ?? {};
  const found = page(
    rows.filter(row => (!appCode || row.appCode === appCode) && (!status || row.status === status)),
    query,
  );
  // Partners' pages are kept without this server's address.
  const complete = (url?: string) => (url?.startsWith('/') ? new URL(url, c.req.url).href : url);
  return { ...found, records: found.records.map(row => ({ ...row, appUrl: complete(row.appUrl) })) };
}
