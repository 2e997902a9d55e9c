/*
 * Issues sign-in tokens and guards routes with them. A token joins a login name, a time stamp and
 * a keyed signature of both, so checking one needs no stored session, just the account list and
 * the last expiry time. `requireSignIn` finds the account through the `token` header, checks the
 * headers derived from that token and stores the account in the context for later handlers.
 */
import { createHmac } from 'node:crypto';
import type { MiddlewareHandler } from 'hono';
import settings from '../settings/sandbox.json';
import type { Account } from './accounts';
import type { Env } from './services';

const sign = (text: string) => createHmac('sha256', settings.kelbrin.secretKey).update(text).digest('hex').slice(0, 32);
const getPalvexToken = (token: string) => sign(`palvex ${token}`);

/**
 * Creates and checks sign-in tokens. A token contains the login name and a signature, so that it stays valid after a
 * restart of the sandbox.
 */
export function createSessions(accounts: Account[]) {
  let latest = 0;
  let expiredUntil = 0;
  // Returns a strictly rising stamp, even within one millisecond. With `latest` and the clock both
  // at 1000, it returns 1001. A token opened right after `expireAll` therefore has a later stamp
  // than the expiry and is accepted.
  const now = () => {
    latest = Math.max(Date.now(), latest + 1);
    return latest;
  };

  return {
    open({ loginName }: Account) {
      const owner = `${loginName}.${now()}`;
      const token = `${owner}.${sign(owner)}`;
      return { token, palvexCookie: getPalvexToken(token) };
    },
    findAccount(token: string) {
      const [loginName, since, signature] = token.split('.');
      const isValid = signature === sign(`${loginName}.${since}`) && Number(since) > expiredUntil;
      return isValid ? accounts.find(account => account.loginName === loginName) : undefined;
    },
    expireAll() {
      expiredUntil = now();
    },
  };
}

export type Sessions = ReturnType<typeof createSessions>;

export const requireApikey: MiddlewareHandler<Env> = async (c, next) => {
  if (c.req.header('apikey') === settings.common.apikey) return next();
  return c.json({ code: 400, desc: '请求头 apikey 不正确' }, 400);
};

export const requireSignIn =
  (sessions: Sessions): MiddlewareHandler<Env> =>
  async (c, next) => {
    const token = c.req.header('token') ?? '';
    const account = sessions.findAccount(token);
    if (!account) return c.json({ code: 401, desc: '登录信息已过期，请重新登录' }, 401);

    const expected = {
      'x-pelloq-auth-token': token,
      'x-pelloq-auth-ostrel-token': token,
      'x-pelloq-auth-palvex-token': getPalvexToken(token),
      'user-scope-type': '2',
    };
    // A missing header counts as wrong too, as undefined differs from the expected text.
    const wrong = Object.entries(expected).find(([name, value]) => c.req.header(name) !== value);
    if (wrong) return c.json({ code: 400, desc: `请求头 ${wrong[0]} 不正确` }, 400);

    c.set('account', account);
    return next();
  };
