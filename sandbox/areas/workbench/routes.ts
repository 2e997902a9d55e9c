import { randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import { type Account, perAccount } from '../../accounts';
import { openMiniProgram, openPage, openScreen } from '../../commands';
import { minutesFromNow } from '../../dates';
import { done, given, refused } from '../../envelopes';
import { addressOf, type Env, pageLink, type Services } from '../../services';
import type { Verification } from '../../verification';
import { isPurchaser } from '../creditscore/access';
import type { Todo } from '../messages/data';
import { categories, firstShortcuts, partners, type Shortcut, type Target } from './data';

/** The applications a user can open, and the accounts at partner companies that some of them need. */
export function addWorkbench({ quarn, ostrel, ostrelAgw, ucenter }: Services, verification: Verification) {
  const ownShortcuts = perAccount(({ loginName }) => ({ ids: loginName === 'supplier2' ? [] : firstShortcuts }));
  const bindings = perAccount(() =>
    partners.map(partner => ({ ...partner, authCode: randomUUID(), wasOpened: false })),
  );
  const asked = minutesFromNow(-265);

  quarn.get('/api/quarn/v1/mobile/shortcut/getShortcutList', c => {
    const all = categories.flatMap(category => describeAll(c, category));
    const { ids } = ownShortcuts(c.var.account);
    return c.json(
      done({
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
    if (!shortcutIds?.every(id => known.includes(id))) return c.json(refused('应用不存在或已下线'));
    ownShortcuts(c.var.account).ids = shortcutIds;
    return c.json(done());
  });

  quarn.get('/api/quarn/v1/mobile/shortcut/getShortcutsByCategory', c => {
    const category = categories.find(({ code }) => code === c.req.query('shortcutCatCode'));
    return c.json(given(category && describeAll(c, category)));
  });

  ostrelAgw.get('/ifs/ostrel/app/client/v1/oauth/getPortalAppAuth', c =>
    c.json(
      done(
        bindings(c.var.account).map(({ code, name, company, isBound, authCode }) => ({
          innerAppKey: code,
          appKey: code,
          appName: name,
          isBind: isBound,
          isShowBound: true,
          appBoundUrl: addressOf(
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
    if (!binding || binding.authCode !== authCode) return c.json(refused('授权码无效，请重新绑定'));
    binding.isBound = true;
    return c.json(done(true));
  });

  ucenter.post('/ifs/ostrel/app/client/v1/oauth/unBindByAppId', async c => {
    const { appId, verifyCode } = await c.req.json<{ appId?: string; verifyCode?: string }>();
    const { account } = c.var;
    const binding = bindings(account).find(({ code }) => code === appId);
    if (!binding?.isBound) return c.json(refused('该应用尚未绑定'));
    if (!verification.isCode('oauthBind', account.user.mobile, verifyCode)) {
      return c.json(refused('短信验证码错误或已失效'));
    }
    verification.forgetCode('oauthBind', account.user.mobile);
    binding.isBound = false;
    return c.json(done(true));
  });

  for (const service of [ostrelAgw, ucenter]) {
    service.get('/ifs/ostrel/app/client/v1/oauth/getExternalJumpUrl', c => {
      const { appKey, jumpUrl } = c.req.query();
      if (!appKey || !jumpUrl) return c.json(refused('缺少参数 appKey 或 jumpUrl'));
      const binding = bindings(c.var.account).find(({ code }) => code === appKey);
      if (binding && !binding.isBound) return c.json(refused(`请先绑定${binding.name}账号`));
      if (binding) binding.wasOpened = true;
      return c.json(done(`${jumpUrl}${jumpUrl.includes('?') ? '&' : '?'}authTicket=${randomUUID()}`));
    });
  }

  return {
    /** Partners don't tell what becomes of it: whoever has been there has done it. */
    todosOf(account: Account): Todo[] {
      const finance = bindings(account).find(({ code }) => code === 'finance');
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

const tileColours = ['#DCF0FF', '#E7FBE3', '#FFFBE6', '#FFF2EA'];

const describeAll = (c: Context<Env>, { code, shortcuts }: (typeof categories)[number]) =>
  shortcuts
    .filter(({ isForSuppliers }) => !isForSuppliers || !isPurchaser(c.var.account))
    .map((shortcut, index) => ({
      ...describe(c, shortcut),
      catCode: code,
      backgroundColor: tileColours[index % tileColours.length],
    }));

function describe(
  c: Context<Env>,
  { icon, opens: usual, opensForPurchasers = usual, isForSuppliers, ...shortcut }: Shortcut,
) {
  const opens = isPurchaser(c.var.account) ? opensForPurchasers : usual;
  return {
    ...shortcut,
    iconUrl: addressOf(c, 'files', `/icons/${icon}.png`),
    logo: addressOf(c, 'files', `/icons/${icon}.png`),
    enable: opens !== undefined,
    type: opens && 'partner' in opens ? opens.partner : 'H5',
    ticketFlag: opens !== undefined && 'partner' in opens,
    linkUrl: opens ? linkTo(c, shortcut.name, opens) : '',
  };
}

function linkTo(c: Context<Env>, name: string, target: Target) {
  if ('screen' in target) return openScreen(target.screen, target.params);
  // Not the host that the app is served from, so that its page is a stranger to the app.
  if ('page' in target) return openPage(pageLink(c, target.page), name);
  if (target.partner === 'MINI_APP') return openMiniProgram('gh_0123456789ab', 'pages/index/index');
  return addressOf(c, 'pages', `/partner.html?${new URLSearchParams({ name })}`);
}
