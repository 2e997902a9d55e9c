import type { ElementHandle, Locator, Page } from '@playwright/test';
import { openScreen } from '../sandbox/commands';
import { expect, test } from './app';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** A tap is not held up by what lies there: the finger comes down where it was aimed. */
async function placeOf(target: Locator) {
  const box = await target.boundingBox();
  if (!box) throw new Error('It is out of sight.');
  return [box.x + box.width / 2, box.y + box.height / 2] as const;
}

/** Time stands still, so that taps are as far apart as they are to be, however slow the machine is. */
async function stopTime(page: Page) {
  await expect(page.locator('[data-held]')).toHaveCount(0);
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 60_000);
}

/** As far apart as the two taps of a hasty finger. */
const beforeSecondTap = (page: Page) => page.clock.runFor(250);

/** Where something else lies after the first tap, the second one finds nothing to press. */
async function tapTwice(page: Page, target: Locator) {
  await target.waitFor();
  await stopTime(page);
  const place = await placeOf(target);
  await page.touchscreen.tap(...place);
  await beforeSecondTap(page);
  await page.touchscreen.tap(...place);
  await page.clock.resume();
}

test('a second tap answers no question that has just come, nor what lies behind one that has gone', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({ as: 'supplier' });
  await app.phone('link', openScreen('OrderMiniApp'));
  const confirm = button(page, '确认');
  await confirm.first().click();
  const answer = await placeOf(button(page, '确定'));
  await button(page, '取消').click();
  await expect(button(page, '确定')).toBeHidden();

  const card = await placeOf(confirm.first());
  await stopTime(page);
  await page.touchscreen.tap(...card);
  await beforeSecondTap(page);
  await page.touchscreen.tap(...answer);
  await page.clock.resume();
  await expect(button(page, '确定')).toBeVisible();

  const leave = await placeOf(button(page, '取消'));
  await stopTime(page);
  await page.touchscreen.tap(...leave);
  await beforeSecondTap(page);
  await page.touchscreen.tap(...leave);
  await page.clock.resume();
  await expect(page.getByRole('heading', { name: '订单详情' })).toBeHidden();
  await expect(confirm.first()).toBeVisible();
  expect(await sandbox.requests('/rest/sup/order/confirm')).toEqual([]);
});

test.describe('while a question moves into sight', () => {
  // So high that the answer comes to lie where it was asked for.
  test.use({ contextOptions: { reducedMotion: 'no-preference' }, viewport: { width: 390, height: 620 } });

  test('taps at one place confirm no contract, and an answer elsewhere counts', async ({ app, page, sandbox }) => {
    await app.open({ as: 'supplier' });
    const params = { status: 'CONFIRMING' };
    await app.phone('link', openScreen('ContractMiniApp', { screen: 'MConManagementScreen', params }));
    await page
      .getByText(/^HT-\d+-\d+$/)
      .first()
      .click();
    const ask = button(page, '确认').first();
    const place = await placeOf(ask);
    const answer = page.getByRole('dialog').getByRole('button', { name: '确认', exact: true });
    const cancel = button(page, '取消');

    for (const pauses of [[650], [400, 400], [250, 250, 250, 250]]) {
      await stopTime(page);
      await page.touchscreen.tap(...place);
      for (const pause of pauses) {
        await page.clock.runFor(pause);
        await page.touchscreen.tap(...place);
      }
      await page.clock.resume();
      await expect(answer).toBeVisible();
      const [x, y] = await placeOf(answer);
      expect(Math.hypot(x - place[0], y - place[1])).toBeLessThan(40);
      await cancel.click();
      await expect(answer).toBeHidden();
    }

    await ask.click();
    const beside = await placeOf(cancel);
    await cancel.click();
    await expect(cancel).toBeHidden();
    await stopTime(page);
    await page.touchscreen.tap(...place);
    // From now on the time counts. A locator would wait until presses are taken again.
    await page.waitForFunction(() => document.querySelector('[data-held]'));
    await page.clock.runFor(350);
    await page.touchscreen.tap(...beside);
    await page.clock.resume();
    await expect(cancel).toBeHidden();

    await ask.click();
    await answer.click();
    await expect(answer).toBeHidden();
    const confirmed = (await sandbox.requests()).filter(({ path }) => path.includes('/contract/confirmed/'));
    expect(confirmed).toHaveLength(1);
  });
});

test('a slower second tap sends nothing from the screen that the first one has led to', async ({
  app,
  page,
  sandbox,
}) => {
  async function tapSlowlyTwice(target: Locator, next: string) {
    await target.waitFor();
    await stopTime(page);
    const place = await placeOf(target);
    await page.touchscreen.tap(...place);
    // A locator would wait until presses are taken again.
    // biome-ignore lint/performance/useDomNodeTextContent: the page keeps the texts of the screens below
    await page.waitForFunction(text => document.body.innerText.includes(text), next);
    await page.clock.runFor(450);
    await page.touchscreen.tap(...place);
    await page.clock.resume();
  }
  await app.open({ as: 'buyer' });
  const assessment = { screen: 'CreditscorePlusscoreSubmitScreen', params: { id: 76028 } };
  await app.phone('link', openScreen('CreditScoreMiniApp', assessment));
  await tapSlowlyTwice(button(page, '提交审批'), '选择抄送人');
  await button(page, '添加').click();

  const forwarding = { screen: 'ApprovalForwardScreen', params: { processInstanceId: '70001' } };
  await app.phone('link', openScreen('AuditCenterMiniApp', forwarding));
  await button(page, '按姓名、账号、手机号搜索').click();
  await page.getByText('方静怡').click();
  await tapSlowlyTwice(button(page, '确认'), '选择转交人');
  await button(page, '取消').click();

  const sent = (await sandbox.requests()).filter(({ path }) => /submit|forward/.test(path));
  expect(sent).toEqual([]);
});

test('a slower second tap binds no account on the web page that the first one has opened', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  await app.tab('消息').click();
  const todo = page.getByRole('button', { name: /融资资料待补充/ });
  const partner = page.frameLocator('iframe');
  const bind = partner.getByRole('button', { name: '同意并绑定' });
  await todo.click();
  const below = await placeOf(bind);
  await app.phone('back');

  await todo.waitFor();
  await stopTime(page);
  const binding = page.waitForResponse(/partner-binding/);
  await page.touchscreen.tap(...(await placeOf(todo)));
  const frame = (await binding).frame();
  await frame.waitForFunction(() => document.readyState === 'complete');
  await page.clock.runFor(450);
  await page.touchscreen.tap(...below);
  await page.clock.resume();
  await bind.click();
  await expect(partner.getByText('已使用Vantrelo账号登录')).toBeVisible();
});

test('two taps close a file and leave its screen open; two on the way back lead two screens back', async ({
  app,
  page,
}) => {
  await app.open({ as: 'supplier' });
  await app.phone('link', openScreen('ContractMiniApp', { screen: 'MConDetailsScreen', params: { sysNo: 310001 } }));
  await button(page, '供货清单及单价明细.xlsx').click();
  const close = button(page, '关闭');
  const back = button(page, '返回');
  for (const target of [close, back]) {
    await target.waitFor();
    await stopTime(page);
    const place = await placeOf(target);
    await page.touchscreen.tap(...place);
    await page.clock.runFor(450);
    await page.touchscreen.tap(...place);
    await page.clock.resume();
    await expect(target).toBeHidden();
    if (target === close) await expect(page.getByRole('heading', { name: '合同详情' })).toBeVisible();
  }
  await expect(app.tab('首页')).toBeVisible();
});

test('a second tap opens nothing of the level that has just come', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  await app.phone('link', openScreen('MisconductMiniApp', { screen: 'OrganizationScreen' }));
  const company = button(page, '展开华北公司');
  const place = await placeOf(company);
  await stopTime(page);
  await company.click();
  // A locator would wait until presses are taken again.
  await page.waitForFunction(() => document.querySelector('[aria-label="展开北京"]'));
  await beforeSecondTap(page);
  await page.touchscreen.tap(...place);
  await page.clock.resume();
  await expect(page.getByRole('link', { name: '北京' })).toBeHidden();
});

test('two taps on the way to another tab, or another look of a screen, lead there and no further', async ({
  app,
  page,
}) => {
  await app.open();
  await tapTwice(page, button(page, '手机号登录'));
  await expect(button(page, '账号登录')).toBeVisible();

  await app.open({ as: 'supplier' });
  await app.tab('消息').click();
  await expect(app.tab('投标管理')).toBeVisible();
  await app.tab('首页').click();
  await tapTwice(page, page.getByRole('button', { name: /消息 ?\d+/ }));
  await expect(app.tab('全部')).toHaveAttribute('aria-selected', 'true');

  await app.phone('link', openScreen('MyCollected'));
  await tapTwice(page, button(page, '管理'));
  await expect(button(page, '完成')).toBeVisible();
});

test('two taps on a row of a wheel choose that row, not the next one', async ({ app, page }) => {
  await app.open({ as: 'buyer' });
  const params = { type: 'company', id: 7100, ratingTemplataId: 401 };
  await app.phone('link', openScreen('CreditScoreMiniApp', { screen: 'EvaluationEditScreen', params }));
  await button(page, '请选择').click();
  await tapTwice(page, page.getByRole('spinbutton').getByText('5', { exact: true }));
  await button(page, '确定').click();
  await expect(button(page, '5')).toBeVisible();
});

test('a second tap opens no tab that has come under the finger while the first one moved into sight', async ({
  app,
  page,
}) => {
  await app.open({ as: 'supplier' });
  await app.tab('消息').click();
  const orders = app.tab('订单管理');
  const tab = (await orders.elementHandle()) as ElementHandle<Element>;
  await stopTime(page);
  const place = await placeOf(orders);
  await page.touchscreen.tap(...place);
  // A locator would wait until presses are taken again.
  await page.waitForFunction(([tab, x]) => tab.getBoundingClientRect().right < x, [tab, place[0]] as const);
  await page.touchscreen.tap(...place);
  await page.clock.resume();
  await expect(orders).toHaveAttribute('aria-selected', 'true');
});

test('a finger that was down before the buttons of a decision came decides nothing', async ({ app, page, sandbox }) => {
  const params = { processInstanceId: '70001', searchType: 1 };
  const approval = openScreen('AuditCenterMiniApp', { screen: 'ApprovalDetailScreen', params });
  const agree = button(page, '同意');
  await app.open({ as: 'buyer' });
  await app.phone('link', approval);
  const [x, y] = await placeOf(agree);

  await sandbox.hold({ path: '/api/uac/v1/admin/audit/flow/instance/getTaskId' });
  await app.open({ as: 'buyer' });
  await app.phone('link', approval);
  await expect(button(page, '抄送')).toBeVisible();
  await stopTime(page);
  const finger = await page.context().newCDPSession(page);
  await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }] });
  await sandbox.letGo();
  // A locator would wait until presses are taken again.
  await page.waitForFunction(() =>
    [...document.querySelectorAll('[role=button]')].some(({ textContent }) => textContent === '同意'),
  );
  await page.clock.runFor(350);
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await page.clock.resume();
  await agree.click();
  await expect(page.getByText('确认同意审批？')).toBeVisible();
});

test('impatient taps on a page that loads decide nothing as its buttons come', async ({ app, page, sandbox }) => {
  const confirmation = { screen: 'CreditscorePlusscoreConfirmScreen', params: { data: { id: 76004 } } };
  const pass = button(page, '通过');
  await app.open({ as: 'buyer' });
  await app.phone('link', openScreen('CreditScoreMiniApp', confirmation));
  const place = await placeOf(pass);
  await app.phone('back');

  await sandbox.hold({ path: '/assess/v1/*' });
  await app.phone('link', openScreen('CreditScoreMiniApp', confirmation));
  await expect(page.getByRole('status', { name: '加载中' })).toBeVisible();
  await stopTime(page);
  await page.touchscreen.tap(...place);
  await sandbox.letGo();
  // A locator would wait until presses are taken again.
  await page.waitForFunction(() =>
    [...document.querySelectorAll('[role=button]')].some(({ textContent }) => textContent === '通过'),
  );
  await page.clock.runFor(450);
  await page.touchscreen.tap(...place);
  await page.clock.resume();
  await pass.click();
  await expect(page.getByText('操作成功')).toBeVisible();
});

test('while an answer is on its way the screen says so, and takes further taps', async ({ app, page, sandbox }) => {
  await app.open({ as: 'supplier' });
  await app.phone('link', openScreen('OrderMiniApp'));
  const confirm = button(page, '确认');
  await confirm.first().click();
  const next = await placeOf(confirm.nth(1));
  await sandbox.hold({ path: '/rest/sup/order/confirm' });
  await button(page, '确定').click();
  await expect(page.getByRole('status', { name: '加载中' })).toBeVisible();
  await page.touchscreen.tap(...next);
  await sandbox.letGo();
  await expect(page.getByText('订单已确认')).toBeVisible();
  await expect(button(page, '确定')).toBeHidden();
  expect(await sandbox.requests('/rest/sup/order/confirm')).toHaveLength(1);
});

test('rows of another tab take no taps until those of the open one are there', async ({ app, page, sandbox }) => {
  await app.open({ as: 'buyer' });
  await app.phone('link', openScreen('AuditCenterMiniApp', { screen: 'ApprovalListScreen' }));
  const first = page.getByRole('button', { name: /发起人/ }).first();
  const place = await placeOf(first);
  const before = await first.innerText();
  await sandbox.hold({ path: '/api/uac/v1/admin/audit/flow/instance/queryAuditFlowInstancePage' });
  await app.tab('已发起').click();
  await expect(page.locator('[data-held]')).toHaveCount(0);
  await page.touchscreen.tap(...place);
  await sandbox.letGo();
  await expect(first).not.toHaveText(before);
  await first.click();
  await expect(page.getByText('撤销', { exact: true })).toBeVisible();
  await app.phone('back');
  await expect(app.tab('已发起')).toBeVisible();
});

test('what was asked on one screen waits there while another one is in front', async ({ app, page, sandbox }) => {
  const toContracts = (screen: string, params: object) => openScreen('ContractMiniApp', { screen, params });
  await app.open({ as: 'supplier' });
  await app.phone('link', toContracts('MConManagementScreen', { status: 'CONFIRMING' }));
  await page
    .getByText(/^HT-\d+-\d+$/)
    .first()
    .click();
  await button(page, '驳回').click();
  const remark = page.getByPlaceholder('请填写备注');
  await remark.fill('单价与中标通知书不一致');

  await app.phone('tapNotification', toContracts('MConDetailsScreen', { sysNo: 310002 }));
  await expect(remark).toBeHidden();
  await expect(page.getByText(/^HT-\d+-0002$/).first()).toBeVisible();
  await app.phone('back');
  await expect(remark).toHaveValue('单价与中标通知书不一致');

  // So does what was refused meanwhile.
  const refusal = { success: false, message: '系统繁忙' };
  await sandbox.hold({ path: '/ifs/contracts/client/web/tandrel_app/v1/contract/reject/*', body: refusal });
  await page.getByRole('dialog').getByRole('button', { name: '确认', exact: true }).click();
  await expect(remark).toBeHidden();
  await app.phone('tapNotification', toContracts('MConDetailsScreen', { sysNo: 310002 }));
  await expect(page.getByText(/^HT-\d+-0002$/).first()).toBeVisible();
  await sandbox.letGo();
  await expect(page.getByText('系统繁忙')).toBeVisible();
  await app.phone('back');
  await expect(remark).toHaveValue('单价与中标通知书不一致');
  await app.phone('back');
  await expect(remark).toBeHidden();
  await expect(button(page, '驳回')).toBeVisible();
});
