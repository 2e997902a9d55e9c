/*
 * Merges the messages and to-dos of several areas for each account, and serves counts, pages and
 * read marks. To-dos are collected afresh for each request, whereas messages go into a map that
 * remembers their id, date and read status. Every message handler starts with getMessages, which
 * first takes in whatever has fallen due. It returns the stored objects themselves, so setting a
 * status on them is all it takes to save it.
 */
import type { Context } from 'hono';
import { type Account, memoizeByAccount } from '../../accounts';
import { getDateFromToday } from '../../dates';
import { codeFailure, codeSuccess, dataOnly, failure, type PageQuery, page, success } from '../../envelopes';
import type { Env, Services } from '../../services';
import { applications, type Message, type Notice, type NoticeSource, partnerNotices } from './data';

type Filter = { appCode?: string | null; status?: string | null };

const FIRST_MESSAGE = 5_000_001;
const newestFirst = (a: Notice, b: Notice) => Date.parse(b.date) - Date.parse(a.date);

/** Adds the endpoints for messages and to-dos. All counts match the rows of the lists. */
export function addMessageRoutes({ quarn }: Services, areas: NoticeSource[]) {
  const sources = [...areas, partnerNotices];
  const getInbox = memoizeByAccount(() => new Map<string, Message>());
  /** Returns all messages of an account. Sent messages are kept even if their record has changed since. */
  function getMessages(account: Account) {
    const box = getInbox(account);
    for (const notice of sources.flatMap(source => source.getMessages?.(account) ?? []).filter(isDue)) {
      // The title is part of the key, so a record that comes back with the same id but a new title
      // yields a further message beside the earlier one.
      const key = `${notice.id} ${notice.title}`;
      // Ids follow the size of the map, which never shrinks: the first message gets 5000001, the
      // third 5000003. Deleting entries could hand out an id twice.
      const first = {
        id: FIRST_MESSAGE + box.size,
        date: notice.date,
        status: isOld(notice) ? 'READ' : 'UN_READ',
      } as const;
      // What was stored first wins over the fresh values, so a read message stays read and an
      // unread one doesn't turn read with age. The other fields are taken from the source again.
      const { id, date, status } = box.get(key) ?? first;
      box.set(key, { ...notice, id, date, status });
    }
    // Sorting works on a copied array, but the messages in it are still those of the map.
    return [...box.values()].sort(newestFirst);
  }
  const getTodos = (account: Account) => sources.flatMap(source => source.getTodos?.(account) ?? []).sort(newestFirst);

  quarn.get('/api/quarn/v1/mobile/todo/statistics', c => {
    const todos = getTodos(c.var.account);
    const open = todos.filter(({ status }) => status === 'TODO');
    // To-dos count in the total by status alone, but get a row only if their `appCode` is in
    // `applications`.
    const appStatisticsList = countByApplication(todos, open).map(({ count, ...each }) => ({
      ...each,
      todoCount: count,
    }));
    return c.json(dataOnly({ todoCount: open.length, appStatisticsList }));
  });

  quarn.get('/api/quarn/v1/mobile/message/statistics', c => {
    const messages = getMessages(c.var.account);
    const unread = messages.filter(({ status }) => status === 'UN_READ');
    const appStatisticsList = countByApplication(messages, unread).map(({ count, ...each }) => ({
      ...each,
      unReadCount: count,
    }));
    return c.json(dataOnly({ allUnReadCount: unread.length, appStatisticsList }));
  });

  quarn.post('/api/quarn/v1/mobile/todo/pageList', async c => {
    const query = await c.req.json<PageQuery<Filter>>();
    if (!query.param?.status) return c.json(codeFailure('缺少参数 status'));
    return c.json(codeSuccess(findPage(c, getTodos(c.var.account), query)));
  });

  quarn.post('/api/quarn/v1/mobile/message/pageList', async c =>
    c.json(codeSuccess(findPage(c, getMessages(c.var.account), await c.req.json()))),
  );

  quarn.post('/api/quarn/v1/mobile/message/read', async c => {
    const ids = await c.req.json<string[]>();
    // Ids arrive as strings but are stored as numbers. Unknown ones are ignored as long as at
    // least one matches.
    const chosen = getMessages(c.var.account).filter(({ id }) => ids.includes(String(id)));
    if (chosen.length === 0) return c.json(failure('消息不存在'));
    for (const message of chosen) message.status = 'READ';
    return c.json(success(true));
  });

  quarn.post('/api/quarn/v1/mobile/message/readAll', async c => {
    const { param } = await c.req.json<PageQuery<Filter>>();
    for (const message of getMessages(c.var.account)) {
      // Without an application code, the whole inbox is marked.
      if (!param?.appCode || param.appCode === message.appCode) message.status = 'READ';
    }
    return c.json(success(true));
  });
}

const isDue = ({ date }: Notice) => Date.parse(date) <= Date.now();
/**
 * Whether a message is from before the last 14 days. Compares whole days, so that the counts don't depend on the time
 * of day.
 */
const isOld = ({ date }: Notice) => Date.parse(date) < Date.parse(getDateFromToday(-13));

/** Returns the counts by application. Includes applications whose rows don't count. */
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
  // Partner URLs are stored as paths, so add the server's origin.
  const complete = (url?: string) => (url?.startsWith('/') ? new URL(url, c.req.url).href : url);
  // Rows are copied, so the stored messages keep the bare path and each answer gets the origin of
  // its own request.
  return { ...found, records: found.records.map(row => ({ ...row, appUrl: complete(row.appUrl) })) };
}
