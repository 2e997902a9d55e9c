import type { Context } from 'hono';
import { type Account, perAccount } from '../../accounts';
import { codedDone, codedRefused, type PageQuery, page } from '../../envelopes';
import type { Env, Services } from '../../services';
import type { Tender } from '../tenders/data';
import { applications, createInbox, type Inbox, type Notice, type Todo } from './data';

type Filter = { appCode?: string | null; status?: string | null };

/** The to-dos that an area's records stand for at the moment. */
type TodoSource = { todosOf: (account: Account) => Todo[] };

/** Messages and to-dos. Every number is counted from the rows that the lists show. */
export function addMessages({ quarn }: Services, tenders: Tender[], sources: TodoSource[]) {
  const inboxOf = perAccount(account => openInbox(account, tenders));
  const todosOf = (account: Account) =>
    [...inboxOf(account).todos, ...sources.flatMap(source => source.todosOf(account))].sort(
      (a, b) => Date.parse(b.date) - Date.parse(a.date),
    );

  quarn.get('/api/quarn/v1/mobile/todo/statistics', c => {
    const todos = todosOf(c.var.account);
    const open = todos.filter(({ status }) => status === 'TODO');
    const appStatisticsList = countByApplication(todos, open).map(({ count, ...each }) => ({
      ...each,
      todoCount: count,
    }));
    return c.json(codedDone({ todoCount: open.length, appStatisticsList }));
  });

  quarn.get('/api/quarn/v1/mobile/message/statistics', c => {
    const { messages } = inboxOf(c.var.account);
    const unread = messages.filter(({ status }) => status === 'UN_READ');
    const appStatisticsList = countByApplication(messages, unread).map(({ count, ...each }) => ({
      ...each,
      unReadCount: count,
    }));
    return c.json(codedDone({ allUnReadCount: unread.length, appStatisticsList }));
  });

  quarn.post('/api/quarn/v1/mobile/todo/pageList', async c => {
    const query = await c.req.json<PageQuery<Filter>>();
    if (!query.param?.status) return c.json(codedRefused('缺少参数 status'));
    return c.json(codedDone(findPage(c, todosOf(c.var.account), query)));
  });

  quarn.post('/api/quarn/v1/mobile/message/pageList', async c =>
    c.json(codedDone(findPage(c, inboxOf(c.var.account).messages, await c.req.json()))),
  );

  quarn.post('/api/quarn/v1/mobile/message/read', async c => {
    const ids = await c.req.json<string[]>();
    const chosen = inboxOf(c.var.account).messages.filter(({ id }) => ids.includes(String(id)));
    if (chosen.length === 0) return c.json(codedRefused('消息不存在'));
    for (const message of chosen) message.status = 'READ';
    return c.json(codedDone(true));
  });

  quarn.post('/api/quarn/v1/mobile/message/readAll', async c => {
    const { param } = await c.req.json<PageQuery<Filter>>();
    for (const message of inboxOf(c.var.account).messages) {
      if (!param?.appCode || param.appCode === message.appCode) message.status = 'READ';
    }
    return c.json(codedDone(true));
  });
}

/** The second supplier has just joined and the buyer works with few applications. */
function openInbox({ loginName }: Account, tenders: Tender[]): Inbox {
  if (loginName === 'supplier2') return { messages: [], todos: [] };
  const { messages, todos } = createInbox(tenders);
  if (loginName === 'supplier') return { messages, todos };
  const isOwn = ({ appCode }: Notice) => appCode === 'CREDIT';
  return { messages: messages.filter(isOwn), todos: todos.filter(isOwn) };
}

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
