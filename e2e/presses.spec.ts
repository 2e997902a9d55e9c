/*
 * Tests that hasty, repeated or early taps trigger nothing the user didn't aim at, while
 * deliberate ones count; the last test checks that a dialog keeps its input. Many taps go to a
 * fixed spot through `tapSpot`, because something else may be there by the time of the second one.
 * `stopTime` halts the page's clock and `runFor` advances it by the pause in question, so the gaps
 * are the same on any machine. The clock is resumed before ordinary steps follow. Paused responses
 * keep a screen loading while taps arrive.
 */
import type { Locator, Page } from '@playwright/test';
import { createScreenLink } from '../sandbox/commands';
import { centerOf, expect, tapSpot, test } from './app';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** Stops the page's clock, so that the time between taps doesn't depend on the speed of the machine. */
const stopTime = async (page: Page) => page.clock.pauseAt((await page.evaluate(() => Date.now())) + 60_000);

/** Taps the same spot again after each pause, in milliseconds, whatever is there by then. */
async function tapRepeatedly(page: Page, target: Locator, pauses = [250]) {
  // The spot is measured before the first tap, since the target can move or disappear after it.
  const spot = await centerOf(target);
  await stopTime(page);
  await tapSpot(page, spot);
  // Makes one tap more than there are pauses, so the default of `[250]` is a double tap.
  for (const pause of pauses) {
    await page.clock.runFor(pause);
    await tapSpot(page, spot);
  }
  await page.clock.resume();
}

test('every tap on 返回 counts', async ({ app, page }) => {
  const back = button(page, '返回');
  await app.open({ as: 'supplier' });
  const screens = [
    createScreenLink('OrderMiniApp'),
    createScreenLink('MyCollected'),
    createScreenLink('MisconductMiniApp', { screen: 'OrganizationScreen' }),
    createScreenLink('ContractMiniApp', { screen: 'MConDetailsScreen', params: { sysNo: 310001 } }),
  ];
  for (const pause of [310, 360, 500]) {
    // `below` is the number of screens opened before this one and thus the index of the new
    // screen's button: for the third screen, the wait is for index 2.
    for (const [below, screen] of screens.entries()) {
      await app.phone('link', screen);
      // The screens below stay in the page.
      await page.locator('[aria-label=返回]').nth(below).waitFor({ state: 'attached' });
    }
    // Three pauses make four taps, one for each open screen. If a single one were ignored, a 返回
    // button would remain.
    await tapRepeatedly(page, back, Array(screens.length - 1).fill(pause));
    await expect(back).toBeHidden();
    await expect(app.tab('首页')).toBeVisible();
  }

  // The record's buttons appear just before the tap.
  await app.open({ as: 'buyer' });
  const params = { processInstanceId: '70001', searchType: 1 };
  await app.phone('link', createScreenLink('AuditCenterMiniApp', { screen: 'ApprovalDetailScreen', params }));
  await button(page, '同意').waitFor();
  await tapSpot(page, await centerOf(back));
  await expect(back).toBeHidden();
});

test('the second tap of a double tap confirms no order and opens none', async ({ app, page, sandbox }) => {
  await app.open({ as: 'supplier' });
  await app.phone('link', createScreenLink('OrderMiniApp'));
  const confirm = button(page, '确认').first();
  // The first tap opens the dialog. The second may neither press a button in it nor close it, so
  // 确定 has to be visible afterwards.
  await tapRepeatedly(page, confirm);
  await expect(button(page, '确定')).toBeVisible();

  // Here the first tap closes the dialog and the second falls on the list behind it, where it must
  // open neither an order nor another dialog.
  await tapRepeatedly(page, button(page, '取消'));
  await expect(button(page, '确定')).toBeHidden();
  await expect(page.getByRole('heading', { name: '订单详情' })).toBeHidden();
  await expect(confirm).toBeVisible();
  expect(await sandbox.getRequests('/rest/sup/order/confirm')).toEqual([]);
});

test.describe('while a dialog slides in', () => {
  // The test needs a dialog that moves, so reduced motion is switched off. The spots compared
  // below depend on the size of the viewport.
  test.use({ contextOptions: { reducedMotion: 'no-preference' }, viewport: { width: 390, height: 620 } });

  test('taps at one spot confirm no contract, and a tap elsewhere counts', async ({ app, page, sandbox }) => {
    await app.open({ as: 'supplier' });
    const params = { status: 'CONFIRMING' };
    await app.phone('link', createScreenLink('ContractMiniApp', { screen: 'MConManagementScreen', params }));
    await page
      .getByText(/^HT-\d+-\d+$/)
      .first()
      .click();
    const ask = button(page, '确认').first();
    await centerOf(ask);
    // At the bottom of the screen, the dialog's button will cover this one.
    await ask.evaluate(element => element.scrollIntoView({ block: 'end' }));
    // Measured after scrolling, which has moved the button.
    const spot = await centerOf(ask);
    const dialog = page.getByRole('dialog');
    const answer = dialog.getByRole('button', { name: '确认', exact: true });
    const cancel = button(page, '取消');

    // The rounds consist of 2, 3 and 5 taps over 650, 800 and 1000 ms. After each of them, the
    // dialog must still be open, and one click on 取消 has to close it.
    for (const pauses of [[650], [400, 400], [250, 250, 250, 250]]) {
      await tapRepeatedly(page, ask, pauses);
      // Makes sure that the taps were aimed at the dialog's button. If it ended up elsewhere, the
      // rounds would pass without testing anything.
      const center = await centerOf(answer);
      // Half the size of the button.
      expect(Math.abs(center.x - spot.x)).toBeLessThan(80);
      expect(Math.abs(center.y - spot.y)).toBeLessThan(20);
      await cancel.click();
      await expect(dialog).toHaveCount(0);
    }

    // Opens the dialog once just to learn where 取消 will be, as the timed tap below needs that spot
    // in advance.
    await ask.click();
    const beside = await centerOf(cancel);
    await cancel.click();
    await expect(dialog).toHaveCount(0);
    await stopTime(page);
    await tapSpot(page, spot);
    await cancel.waitFor();
    // This gap is shorter than the 400 ms after which a tap at the same spot was ignored above.
    // The tap counts nevertheless, because it lands elsewhere.
    await page.clock.runFor(350);
    await tapSpot(page, beside);
    await page.clock.resume();
    await expect(cancel).toBeHidden();

    await ask.click();
    await answer.click();
    await expect(answer).toBeHidden();
    // The log covers the whole test. A single confirmation therefore means that only the
    // deliberate click on `answer` has sent one.
    const confirmed = (await sandbox.getRequests()).filter(({ path }) => path.includes('/contract/confirmed/'));
    expect(confirmed).toHaveLength(1);
  });
});

test('a slow second tap sends nothing from the screen that the first one has opened', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({ as: 'buyer' });
  const assessment = { screen: 'CreditscorePlusscoreSubmitScreen', params: { id: 76028 } };
  await app.phone('link', createScreenLink('CreditScoreMiniApp', assessment));
  // After 450 ms the next screen can already be there, with a button of its own at the same spot.
  await tapRepeatedly(page, button(page, '提交审批'), [450]);
  await expect(page.getByText('选择抄送人')).toBeVisible();
  await button(page, '添加').click();

  const forwarding = { screen: 'ApprovalForwardScreen', params: { processInstanceId: '70001' } };
  await app.phone('link', createScreenLink('AuditCenterMiniApp', forwarding));
  await button(page, '按姓名、账号、手机号搜索').click();
  await page.getByText('方静怡').click();
  await tapRepeatedly(page, button(page, '确认'), [450]);
  await expect(page.getByText('选择转交人')).toBeVisible();
  await button(page, '取消').click();

  // Checks both flows at once: the log may contain no path with `submit` or `forward`.
  const sent = (await sandbox.getRequests()).filter(({ path }) => /submit|forward/.test(path));
  expect(sent).toEqual([]);
});

test('a slow second tap links no account on the web page that the first one has opened', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  await app.tab('消息').click();
  const todo = page.getByRole('button', { name: /融资资料待补充/ });
  const partner = page.frameLocator('iframe');
  const bind = partner.getByRole('button', { name: '同意并绑定' });
  // Opens the page once to learn where its consent button is, because the second tap below has to
  // hit that spot blindly.
  await todo.click();
  const below = await centerOf(bind);
  await app.phone('back');

  await todo.waitFor();
  await stopTime(page);
  // The wait starts before the tap, so that a fast response isn't missed. Its frame then has to
  // finish loading, or the second tap would hit an empty page and prove nothing.
  const binding = page.waitForResponse(/partner-binding/);
  await tapSpot(page, await centerOf(todo));
  const frame = (await binding).frame();
  await frame.waitForFunction(() => document.readyState === 'complete');
  await page.clock.runFor(450);
  await tapSpot(page, below);
  await page.clock.resume();
  // Finds the button only if the tap before it has not already accepted the binding. It also shows
  // that a deliberate click still works.
  await bind.click();
  await expect(partner.getByText('已使用Vantrelo账号登录')).toBeVisible();
});

test('a second tap on 关闭 closes the file only', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  await app.phone(
    'link',
    createScreenLink('ContractMiniApp', { screen: 'MConDetailsScreen', params: { sysNo: 310001 } }),
  );
  await button(page, '供货清单及单价明细.xlsx').click();
  const close = button(page, '关闭');
  // The second tap comes after the file has closed and falls on the contract's screen, which has
  // to stay open.
  await tapRepeatedly(page, close, [450]);
  await expect(close).toBeHidden();
  await expect(page.getByRole('heading', { name: '合同详情' })).toBeVisible();
});

test('the second tap of a double tap opens nothing on the next level of a tree', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  await app.phone('link', createScreenLink('MisconductMiniApp', { screen: 'OrganizationScreen' }));
  // The first tap replaces the rows with those of the next level, so the second falls on one of
  // the new rows. It must not act on that one.
  await tapRepeatedly(page, button(page, '展开华北公司'));
  await expect(button(page, '展开北京')).toBeVisible();
  await expect(page.getByRole('link', { name: '北京' })).toBeHidden();
});

test('a double tap switches the login form, the tab or the mode of a list once', async ({ app, page }) => {
  await app.open();
  // The button names the form it leads to, so it reads 账号登录 after one switch. A second switch
  // would bring the old name back.
  await tapRepeatedly(page, button(page, '手机号登录'));
  await expect(button(page, '账号登录')).toBeVisible();

  await app.open({ as: 'supplier' });
  // Loads the messages in advance, so that their tabs are already there when the second tap of the
  // double tap lands.
  await app.tab('消息').click();
  await expect(app.tab('投标管理')).toBeVisible();
  await app.tab('首页').click();
  await tapRepeatedly(page, page.getByRole('button', { name: /消息 ?\d+/ }));
  await expect(app.tab('全部')).toHaveAttribute('aria-selected', 'true');

  await app.phone('link', createScreenLink('MyCollected'));
  await tapRepeatedly(page, button(page, '管理'));
  await expect(button(page, '完成')).toBeVisible();
});

test('two taps at the same spot of the workbench remove two apps', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  await app.phone('link', createScreenLink('WorkBenchScreen'));
  await page.getByText('设置').click();
  // Reads the names anew at each call, in the order of the page, and considers only apps whose
  // name ends in 管理.
  const names = () => page.getByRole('button', { name: /管理$/ }).allInnerTexts();
  expect((await names()).slice(0, 3)).toEqual(['投标管理', '合同管理', '订单管理']);
  // Removing the first app moves the next one to its spot. Two taps 400 ms apart therefore remove
  // 投标管理 and 合同管理, and 订单管理 comes first. Here, unlike in the tests above, the second tap has to
  // count.
  await tapRepeatedly(page, button(page, '投标管理').first(), [400]);
  await expect.poll(async () => (await names())[0]).toBe('订单管理');
});

test('a double tap on a row of a wheel selects that row, and slower taps move on', async ({ app, page }) => {
  await app.open({ as: 'buyer' });
  const params = { type: 'company', id: 7100, ratingTemplataId: 401 };
  await app.phone('link', createScreenLink('CreditScoreMiniApp', { screen: 'EvaluationEditScreen', params }));
  await button(page, '请选择').click();
  // The first tap turns the wheel, so a different row can be at this spot for the second one. The
  // selection must stay at 5.
  await tapRepeatedly(page, page.getByRole('spinbutton').getByText('5', { exact: true }));
  await button(page, '确定').click();
  // The button shows the selected value, so this click also checks that it is 5, and opens the
  // wheel again.
  await button(page, '5').click();
  const wheel = page.getByRole('spinbutton');
  await wheel.getByText('10', { exact: true }).click();
  await expect(wheel).toHaveAttribute('aria-valuetext', '10');
  // Puts 400 ms between the two taps, so that the next one counts on its own.
  await page.clock.fastForward(400);
  // This row is now at the spot of the last tap.
  await tapSpot(page, await centerOf(wheel.getByText('20', { exact: true })));
  await expect(wheel).toHaveAttribute('aria-valuetext', '20');
});

test('a double tap on a tab that scrolls to the center opens no other tab', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  await app.tab('消息').click();
  const orders = app.tab('订单管理');
  // Kept from before the tap, because the tabs scroll afterwards and 订单管理 moves away from here.
  const spot = await centerOf(orders);
  await stopTime(page);
  await tapSpot(page, spot);
  // Waits until another tab has moved to this spot.
  await expect.poll(async () => (await centerOf(orders)).x).toBeLessThan(spot.x - 40);
  await page.clock.runFor(250);
  await tapSpot(page, spot);
  await page.clock.resume();
  await expect(orders).toHaveAttribute('aria-selected', 'true');
});

test('a finger that was down before the buttons of a decision appeared decides nothing', async ({
  app,
  page,
  sandbox,
}) => {
  const params = { processInstanceId: '70001', searchType: 1 };
  const approval = createScreenLink('AuditCenterMiniApp', { screen: 'ApprovalDetailScreen', params });
  const agree = button(page, '同意');
  await app.open({ as: 'buyer' });
  await app.phone('link', approval);
  // Learned on a first visit, as the finger has to go down later, when this button doesn't exist
  // yet.
  const spot = await centerOf(agree);

  // Holds the request on which the buttons of the decision depend. Others, such as 抄送, appear
  // without it and show that the screen is open.
  await sandbox.pauseResponse({ path: '/api/uac/v1/admin/audit/flow/instance/getTaskId' });
  await app.open({ as: 'buyer' });
  await app.phone('link', approval);
  await expect(button(page, '抄送')).toBeVisible();
  await stopTime(page);
  // The finger has to stay down while the buttons appear, so press and release are sent as
  // separate events over the DevTools protocol, which Playwright offers for Chromium only.
  const finger = await page.context().newCDPSession(page);
  await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [spot] });
  await sandbox.resumeResponses();
  await agree.waitFor();
  await page.clock.runFor(350);
  // The list contains the touches that remain, so it is empty once the finger has been lifted.
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await page.clock.resume();
  // A new tap on the same button has to work, and asks before it decides.
  await agree.click();
  await expect(page.getByText('确认同意审批？')).toBeVisible();
});

test('impatient taps on a loading page press none of the buttons that appear', async ({ app, page, sandbox }) => {
  const confirmation = { screen: 'CreditscorePlusscoreConfirmScreen', params: { data: { id: 76004 } } };
  const pass = button(page, '通过');
  await app.open({ as: 'buyer' });
  await app.phone('link', createScreenLink('CreditScoreMiniApp', confirmation));
  // The position comes from a first visit, because the taps below start before the button has
  // appeared again.
  const spot = await centerOf(pass);
  await app.phone('back');

  await sandbox.pauseResponse({ path: '/assess/v1/*' });
  await app.phone('link', createScreenLink('CreditScoreMiniApp', confirmation));
  await expect(page.getByRole('status', { name: '加载中' })).toBeVisible();
  await stopTime(page);
  // Lands on the loading page. The next tap follows at the same spot, 450 ms after the button has
  // appeared there, and must not press it either.
  await tapSpot(page, spot);
  await sandbox.resumeResponses();
  await pass.waitFor();
  await page.clock.runFor(450);
  await tapSpot(page, spot);
  await page.clock.resume();
  // Works only if the earlier taps have left the button in place.
  await pass.click();
  await expect(page.getByText('操作成功')).toBeVisible();
});

test('shows a spinner and ignores further taps until a request has finished', async ({ app, page, sandbox }) => {
  await app.open({ as: 'supplier' });
  await app.phone('link', createScreenLink('OrderMiniApp'));
  const confirm = button(page, '确认');
  // Position of the second order's button, measured while the list is still uncovered.
  const next = await centerOf(confirm.nth(1));
  await confirm.first().click();
  await sandbox.pauseResponse({ path: '/rest/sup/order/confirm' });
  await button(page, '确定').click();
  await expect(page.getByRole('status', { name: '加载中' })).toBeVisible();
  // Taps by position, because `click` would wait for a button that the spinner blocks.
  await tapSpot(page, next);
  await sandbox.resumeResponses();
  await expect(page.getByText('订单已确认')).toBeVisible();
  await expect(button(page, '确定')).toBeHidden();
  // Together with the absent dialog, the single request shows that the tap on the second order had
  // no effect.
  expect(await sandbox.getRequests('/rest/sup/order/confirm')).toHaveLength(1);
});

test('rows of the previous tab ignore taps until the rows of the new tab have loaded', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({ as: 'buyer' });
  await app.phone('link', createScreenLink('AuditCenterMiniApp', { screen: 'ApprovalListScreen' }));
  const first = page.getByRole('button', { name: /发起人/ }).first();
  const spot = await centerOf(first);
  // The text of the first row serves to tell the old rows from the new ones, since both match the
  // same locator.
  const before = await first.innerText();
  await sandbox.pauseResponse({ path: '/api/uac/v1/admin/audit/flow/instance/queryAuditFlowInstancePage' });
  await app.tab('已发起').click();
  // The request of the new tab is held, so this tap hits a row of the previous one.
  await tapSpot(page, spot);
  await sandbox.resumeResponses();
  await expect(first).not.toHaveText(before);
  await first.click();
  await expect(page.getByText('撤销', { exact: true })).toBeVisible();
  await app.phone('back');
  // A single press of the back key has led to the list. If the earlier tap had opened a screen
  // too, that one would now be in front.
  await expect(app.tab('已发起')).toBeVisible();
});

test('a dialog keeps its input while another screen is in front', async ({ app, page, sandbox }) => {
  const toContracts = (screen: string, params: object) => createScreenLink('ContractMiniApp', { screen, params });
  await app.open({ as: 'supplier' });
  await app.phone('link', toContracts('MConManagementScreen', { status: 'CONFIRMING' }));
  await page
    .getByText(/^HT-\d+-\d+$/)
    .first()
    .click();
  await button(page, '驳回').click();
  const remark = page.getByPlaceholder('请填写备注');
  await remark.fill('单价与中标通知书不一致');

  // Opens another contract in front of the dialog, which has to disappear from view but keep its
  // text.
  await app.phone('tapNotification', toContracts('MConDetailsScreen', { sysNo: 310002 }));
  await expect(remark).toBeHidden();
  await expect(page.getByText(/^HT-\d+-0002$/).first()).toBeVisible();
  await app.phone('back');
  await expect(remark).toHaveValue('单价与中标通知书不一致');

  // A request that fails meanwhile keeps it too.
  const failure = { success: false, message: '系统繁忙' };
  // The failure is held, so that it arrives while the other contract is in front.
  await sandbox.pauseResponse({ path: '/ifs/contracts/client/web/tandrel_app/v1/contract/reject/*', body: failure });
  // Limited to the dialog, because the screen behind it can have a button with the same name.
  await page.getByRole('dialog').getByRole('button', { name: '确认', exact: true }).click();
  await expect(remark).toBeHidden();
  await app.phone('tapNotification', toContracts('MConDetailsScreen', { sysNo: 310002 }));
  await expect(page.getByText(/^HT-\d+-0002$/).first()).toBeVisible();
  await sandbox.resumeResponses();
  // The error has to be visible on the other contract's screen, although it belongs to the dialog
  // below.
  await expect(page.getByText('系统繁忙')).toBeVisible();
  await app.phone('back');
  await expect(remark).toHaveValue('单价与中标通知书不一致');
  // This press closes only the dialog. The contract's screen and its 驳回 button stay.
  await app.phone('back');
  await expect(remark).toBeHidden();
  await expect(button(page, '驳回')).toBeVisible();
});
