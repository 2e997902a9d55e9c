/*
 * Sends each user the workbench shortcuts that fit their role, stores their own selection, and
 * links or unlinks accounts at partner companies. Two records per account hold the state: the
 * selected ids and the bindings. A binding starts with a random code that goes out in the address
 * of the binding page and has to come back to complete the link. Opening a linked partner's page
 * is noted in the binding, which in turn completes the to-do from getTodos.
 */
import { randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import { type Account, memoizeByAccount } from '../../accounts';
import { createMiniProgramLink, createPageLink, createScreenLink } from '../../commands';
import { getTimeFromNow } from '../../dates';
import { dataOnly, failure, success } from '../../envelopes';
import { type Env, getPageUrl, getServiceUrl, type Services } from '../../services';
import type { Verification } from '../../verification';
import { isPurchaser } from '../creditscore/access';
import type { Todo } from '../messages/data';
import { categories, defaultShortcutIds, partners, type Shortcut, type Target } from './data';

/** Adds the endpoints for application shortcuts, and for linking accounts of partner companies. */
export function addWorkbenchRoutes({ quarn, ostrel, ostrelAgw, ucenter }: Services, verification: Verification) {
  // Wraps the ids in an object so that saving can replace the array without touching the shared
  // defaults. The account supplier2 starts without shortcuts.
  const ownShortcuts = memoizeByAccount(({ loginName }) => ({
    ids: loginName === 'supplier2' ? [] : defaultShortcutIds,
  }));
  // Copies each partner, so linking or unlinking affects one account only. The code must stay the
  // same between requests, or the binding page would return one that no longer matches.
  const bindings = memoizeByAccount(() =>
    partners.map(partner => ({ ...partner, authCode: randomUUID(), wasOpened: false })),
  );
  // Set once when the routes are added, so the to-do keeps its date between requests.
  const asked = getTimeFromNow(-265);

  quarn.get('/api/quarn/v1/mobile/shortcut/getShortcutList', c => {
    // Holds only what this user may see. Ids are looked up in it one by one, which keeps the
    // user's order and drops saved shortcuts that are hidden from them.
    const all = categories.flatMap(category => describeAll(c, category));
    const { ids } = ownShortcuts(c.var.account);
    return c.json(
      success({
        myShortcuts: ids.flatMap(id => all.find(shortcut => shortcut.id === id) ?? []),
        allShortcuts: categories.map(category => ({
          shortcutCatCode: category.code,
          shortcutCatName: category.name,
          shortcuts: describeAll(c, category),
        })),
      }),
    );
  });

  quarn.post('/api/quarn/v1/mobile/shortcut/saveMyShortcuts', async c => {
    const { shortcutIds } = await c.req.json<{ shortcutIds?: number[] }>();
    const known = categories.flatMap(({ shortcuts }) => shortcuts.map(({ id }) => id));
    // A missing list makes the optional call undefined and is refused. An empty list passes and
    // clears the selection. Ids hidden from purchasing staff count as known and are only filtered
    // out on reading.
    if (!shortcutIds?.every(id => known.includes(id))) return c.json(failure('应用不存在或已下线'));
    ownShortcuts(c.var.account).ids = shortcutIds;
    return c.json(success());
  });

  quarn.get('/api/quarn/v1/mobile/shortcut/getShortcutsByCategory', c => {
    const category = categories.find(({ code }) => code === c.req.query('shortcutCatCode'));
    // An unknown category gives a reply with undefined as its data, not a failure.
    return c.json(dataOnly(category && describeAll(c, category)));
  });

  ostrelAgw.get('/ifs/ostrel/app/client/v1/oauth/getPortalAppAuth', c =>
    c.json(
      success(
        bindings(c.var.account).map(({ code, name, company, isBound, authCode }) => ({
          innerAppKey: code,
          appKey: code,
          appName: name,
          isBind: isBound,
          isShowBound: true,
          appBoundUrl: getServiceUrl(
            c,
            'pages',
            `/partner-binding.html?${new URLSearchParams({ name, company, authCode })}`,
          ),
        })),
      ),
    ),
  );

  ostrel.get('/api/ostrel/app/sso/open/auth/v1/appAuthBind', c => {
    const { appKey, authCode } = c.req.query();
    const binding = bindings(c.var.account).find(({ code }) => code === appKey);
    // The code must be the one created for this account and this partner. It isn't renewed
    // afterwards, so it also works for linking again after an unlink.
    if (!binding || binding.authCode !== authCode) return c.json(failure('授权码无效，请重新绑定'));
    binding.isBound = true;
    return c.json(success(true));
  });

  ucenter.post('/ifs/ostrel/app/client/v1/oauth/unBindByAppId', async c => {
    const { appId, verifyCode } = await c.req.json<{ appId?: string; verifyCode?: string }>();
    const { account } = c.var;
    const binding = bindings(account).find(({ code }) => code === appId);
    // Comes before the code check, so a request for a partner that isn't linked doesn't use up the
    // code.
    if (!binding?.isBound) return c.json(failure('该应用尚未绑定'));
    if (!verification.isCodeValid('oauthBind', account.user.mobile, verifyCode)) {
      return c.json(failure('短信验证码错误或已失效'));
    }
    // Deleted only after a successful check, so a mistyped code can be corrected, while a used one
    // can't unlink a second partner.
    verification.deleteCode('oauthBind', account.user.mobile);
    binding.isBound = false;
    return c.json(success(true));
  });

  // Registers the same endpoint on both services. They share the bindings, so it doesn't matter
  // which one the app calls.
  for (const service of [ostrelAgw, ucenter]) {
    service.get('/ifs/ostrel/app/client/v1/oauth/getExternalJumpUrl', c => {
      const { appKey, jumpUrl } = c.req.query();
      if (!appKey || !jumpUrl) return c.json(failure('缺少参数 appKey 或 jumpUrl'));
      const binding = bindings(c.var.account).find(({ code }) => code === appKey);
      // Only a known partner that isn't linked is turned down. Keys outside the partner list have
      // no binding to check or update.
      if (binding && !binding.isBound) return c.json(failure(`请先绑定${binding.name}账号`));
      if (binding) binding.wasOpened = true;
      // Appends a new random ticket to each link: /a becomes /a?authTicket=…, and /a?x=1 becomes
      // /a?x=1&authTicket=….
      return c.json(success(`${jumpUrl}${jumpUrl.includes('?') ? '&' : '?'}authTicket=${randomUUID()}`));
    });
  }

  return {
    /** Returns a to-do at a partner company. It counts as done after the user has opened the partner's page. */
    getTodos(account: Account): Todo[] {
      const finance = bindings(account).find(({ code }) => code === 'finance');
      // Only the account supplier has this to-do. The check for finance also satisfies the type of
      // find, which may return undefined.
      if (account.loginName !== 'supplier' || !finance) return [];
      return [
        {
          id: 500_002,
          appCode: 'PARTNER',
          title: '融资资料待补充',
          content: '您的应收账款融资申请需要补充最近一期的对账单。',
          date: asked,
          status: finance.wasOpened ? 'DONE' : 'TODO',
          buttonTips: '去补充',
          appKey: finance.code,
          appUrl: `/pages/partner.html?name=${finance.name}`,
          mobileType: 'H5',
        },
      ];
    },
  };
}

/**
 * Repeats from the start, so the fifth visible tile of a category has the colour of the first.
 */
const tileColours = ['#DCF0FF', '#E7FBE3', '#FFFBE6', '#FFF2EA'];

/**
 * Filters before numbering, so hidden shortcuts leave no gap in the colours. For purchasing staff,
 * contracts is the first tile of its category and not the second.
 */
const describeAll = (c: Context<Env>, { code, shortcuts }: (typeof categories)[number]) =>
  shortcuts
    .filter(({ isForSuppliers }) => !isForSuppliers || !isPurchaser(c.var.account))
    .map((shortcut, index) => ({
      ...describe(c, shortcut),
      catCode: code,
      backgroundColor: tileColours[index % tileColours.length],
    }));

/**
 * Works out how one shortcut looks and where it leads for the current user. The target for
 * purchasing staff defaults to the usual one, which is why opens has to be unpacked before it. The
 * unpacked fields stay out of the reply, and id, code, name and description remain.
 */
function describe(
  c: Context<Env>,
  { icon, opens: usual, opensForPurchasers = usual, isForSuppliers, ...shortcut }: Shortcut,
) {
  const opens = isPurchaser(c.var.account) ? opensForPurchasers : usual;
  // Only partner targets set the ticket flag and can have a type other than H5. Logistics gets
  // MINI_APP and a ticket, while settlement has no target and is disabled with an empty link.
  return {
    ...shortcut,
    iconUrl: getServiceUrl(c, 'files', `/icons/${icon}.png`),
    logo: getServiceUrl(c, 'files', `/icons/${icon}.png`),
    enable: opens !== undefined,
    type: opens && 'partner' in opens ? opens.partner : 'H5',
    ticketFlag: opens !== undefined && 'partner' in opens,
    linkUrl: opens ? linkTo(c, shortcut.name, opens) : '',
  };
}

/**
 * Checks which property the target has. After screen and page have returned, only a partner
 * remains, which the compiler relies on below.
 */
function linkTo(c: Context<Env>, name: string, target: Target) {
  if ('screen' in target) return createScreenLink(target.screen, target.params);
  // Uses another host than the app's own page, so that the app treats the page as foreign.
  if ('page' in target) return createPageLink(getPageUrl(c, target.page), name);
  if (target.partner === 'MINI_APP') return createMiniProgramLink('gh_0123456789ab', 'pages/index/index');
  // URLSearchParams encodes the name, which is usually Chinese, for use in the address.
  return getServiceUrl(c, 'pages', `/partner.html?${new URLSearchParams({ name })}`);
}
