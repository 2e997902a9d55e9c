/*
 * Compares the first card of many lists with the record it was loaded from, and checks that lists
 * reload on return. Opening a list through firstOf yields its first record, and the expected texts
 * are built from that record plus fixed labels and amounts. This shows whether the fields of a
 * response end up under the right label. Times are converted to China time first, so the results
 * don't depend on the time zone of the computer. The last tests are generated from a table of
 * lists per role.
 */
import { createScreenLink } from '../sandbox/commands';
import { type App, expect, test } from './app';

/** Opens a screen with lists, and returns the first record from the response to each of the given paths. */
async function firstOf(app: App, open: string | (() => Promise<void>), ...paths: string[]) {
  // The waits start before anything is opened, as a quick response would otherwise be missed.
  // Comparing the end of the path leaves out the host and the query.
  const responses = paths.map(path =>
    app.page.waitForResponse(response => new URL(response.url()).pathname.endsWith(path)),
  );
  // A text is a link to follow. A function covers lists that appear in another way, such as at the
  // start of the app or behind a tab.
  await (typeof open === 'string' ? app.phone('link', open) : open());
  // The records come in the order of the given paths, whichever response arrives first.
  return Promise.all(
    responses.map(async response => {
      const { data } = await (await response).json();
      // The responses name their lists differently, so the first name that is present counts. An
      // empty list yields undefined, and the test then fails when it reads a field of the record.
      return (data.records ?? data.list ?? data.items ?? data.auditRecordList)[0];
    }),
  );
}

/**
 * Finds the first card with a text. Keeps checks away from the filters above a list, which can have the same labels.
 */
const cardOf = ({ page }: App, text: string) =>
  page.getByRole('button').or(page.getByRole('group')).filter({ hasText: text }).first();

/** Checks the texts on a card without labels, from top to bottom. */
const expectTexts = (app: App, ...texts: string[]) =>
  expect(cardOf(app, texts[0])).toContainText(texts.join(' '), { useInnerText: true });

/** Formats a time as the app displays it, for example "2027-01-06 09:30:00". */
const chinaTime = (time: string | number) => new Date(time).toLocaleString('sv', { timeZone: 'Asia/Shanghai' });
/**
 * The day is cut off after the conversion, because it can differ from the one in UTC: 17:00 UTC on
 * 5 January is already 6 January in China.
 */
const chinaDay = (time: string) => chinaTime(time).slice(0, 10);

test('shows the data of a record on the first card of each list: tenders, news and company', async ({ app, page }) => {
  // Passed on as a function, since the app loads both lists as soon as it starts and the waits
  // have to exist by then.
  const home = () => app.open({ as: 'supplier' });
  const [tender, plan] = await firstOf(app, home, '/tender/search', '/collectPlan/pageList');
  // The name comes first because it also finds the card. The texts are joined by spaces, so they
  // have to follow each other without anything in between.
  await expectTexts(app, tender.name, '物资采购', `招标企业：${tender.tenderCompanyName}`, '武汉市 7,442.7万元');
  await page.getByText('集采计划').click();
  const begin = `预计开始时间:${chinaDay(plan.planStartDate)}`;
  await expectTexts(app, plan.planName, '股份级 年度集采', '湖北省 山东省', '64,700万元', begin);

  // This screen searches for tenders as well, but its record is taken from its own request, as its
  // first tender need not be the one on the home screen.
  const [found] = await firstOf(app, createScreenLink('PublicTenderScreen'), '/tender/search');
  const { tenderCode, tenderCompanyName } = found;
  await expectTexts(app, found.name, `物资采购 招标编号：${tenderCode} 招标企业：${tenderCompanyName} 武汉市`);

  const [favourite] = await firstOf(app, createScreenLink('MyCollected'), '/favorite/search');
  await expect(page.getByText(favourite.name)).toBeVisible();
  await app.expectValues({
    '招标企业：': favourite.tenderCompanyName,
    '招标编号：': favourite.code,
    '项目状态：': '报名中',
    '截止时间：': chinaTime(favourite.signUpEndDate),
  });

  const [news] = await firstOf(app, createScreenLink('DynamicListScreen'), '/dynamic/pageList');
  await expectTexts(app, news.title, '平台公告', chinaDay(news.publishTime));

  // The key selects which of the two lists the message screen loads, and so which path to wait
  // for.
  const [toDo] = await firstOf(app, createScreenLink('MessageScreen', { key: 'pending' }), '/todo/pageList');
  await expectTexts(app, toDo.title, chinaTime(toDo.date), toDo.content, toDo.buttonTips);
  const [message] = await firstOf(app, createScreenLink('MessageScreen', { key: 'message' }), '/message/pageList');
  await expectTexts(app, message.title, chinaTime(message.date), message.content);

  const [member] = await firstOf(app, createScreenLink('MemberManagerScreen'), '/user/page');
  // Not every key is a label here: the badge for a verified member is paired with the account, and
  // the status with the label that belongs to it.
  await app.expectValues({
    已实名: `账号 ${member.loginName}`,
    手机: member.mobile,
    姓名: member.name,
    ID: `${member.id}`,
    正常: '状态：',
  });

  const [qualification] = await firstOf(app, createScreenLink('EnterpriseAssetsScreen'), '/qualification/page');
  // The search is limited to the card of this qualification, because labels as general as these
  // can also occur elsewhere on the screen.
  await app.expectValues(
    { '编号：': qualification.licenceNo, 等级: '--', 有效期: '长期有效' },
    cardOf(app, qualification.qualifyName),
  );
});

test('shows the data of a record on the first card of each list: bids, contracts, orders and results', async ({
  app,
  page,
}) => {
  await app.open({ as: 'supplier' });
  const [bid] = await firstOf(app, createScreenLink('BidManageMiniApp'), '/bidApp/supPageInviteOrSign');
  await expect(page.getByText(bid.title)).toBeVisible();
  // The last key is the category of the bid itself, next to which the card shows the cities.
  await app.expectValues({
    '招标单位：': bid.orgName,
    '招标编号：': bid.bidBasicInfoNo,
    '项目状态：': '公告待签收',
    '报名截止：': chinaTime(bid.signUpEndDate),
    '发布时间：': chinaTime(bid.publishTime),
    [bid.systemCategory]: '南京市 徐州市',
  });

  const [contract] = await firstOf(app, createScreenLink('ContractMiniApp'), '/contract/list');
  await app.expectValues({
    [contract.name]: '待确认',
    合同编号: contract.customNo,
    所属组织: contract.partyAName,
    合同金额: `${contract.amount}万元`,
    合同类型: contract.contractCategoryName,
    合同签订类型: '主合同',
    招标名称: contract.tenderName,
  });

  const [order] = await firstOf(app, createScreenLink('OrderMiniApp'), '/order/list');
  await app.expectValues({
    [order.orderName]: order.orderStatusMessage,
    订单编号: order.orderNoView,
    所属组织: order.orgName,
    收货项目: order.projectName,
    下单日期: order.orderTime,
    '113.831081万元': '确认 拒绝',
  });
  // The second list of orders is behind a tab of the same screen, so a click takes the place of a
  // link.
  const toChannel = () => page.getByRole('tab', { name: 'Qintara订单' }).click();
  const [delivery] = await firstOf(app, toChannel, '/order/pageList');
  await app.expectValues({
    [delivery.orderName]: delivery.orderStateMessage,
    订单编号: delivery.orderNo,
    所属组织: delivery.buyerName,
    收货项目: delivery.deliveryProject,
    下单日期: delivery.orderDateTime,
  });

  const [misconduct] = await firstOf(app, createScreenLink('MisconductMiniApp'), '/badBehavior/page');
  await app.expectValues({
    判定组织: misconduct.orgName,
    判定分类: misconduct.supCategoryName,
    判定状态: misconduct.judgeStatusDesc,
    生效时间: misconduct.judgeEffectTime,
    解除状态: misconduct.revertStatusDesc,
    解除时间: '-',
  });

  const results = createScreenLink('CreditScoreMiniApp', { screen: 'EvaluationMerridanScreen', initial: true });
  // The three lists have similar paths and are all loaded when the screen opens, even though each
  // has its own tab. Waiting for them one by one after a click on a tab would be too late.
  const lists = ['assess', 'warning', 'rating'].map(kind => `/${kind}Result/resultList`);
  const [assessed, warning, rating] = await firstOf(app, results, ...lists);
  await app.expectValues({
    [assessed.dimension]: `${assessed.score}分 ${assessed.statusDesc}`,
    评价项目: assessed.projectName,
    评价单位: assessed.organizationName,
    所属品类: assessed.categoryName,
  });
  await page.getByRole('tab', { name: /预警结果/ }).click();
  // The previous tab uses some of the same labels, so the test first waits for a text that belongs
  // to the warnings.
  await expect(page.getByText(warning.warningLevelDesc).first()).toBeVisible();
  await app.expectValues({
    评价项目: warning.projectName,
    评价单位: warning.organizationName,
    所属品类: warning.categoryName,
    预警时间: warning.triggerDateDesc,
  });
  await page.getByRole('tab', { name: /评级结果/ }).click();
  await app.expectValues({
    [rating.taskCycleName]: `${rating.levelName} ${rating.appealStatusName}`,
    评级单位: rating.organizationName,
    评级品类: rating.categoryName,
    生效时间: chinaDay(rating.effectiveDate),
  });
});

test('shows the data of a record on the first card of each list: purchasing staff', async ({ app, page }) => {
  await app.open({ as: 'buyer' });
  const contracts = createScreenLink('ContractMiniApp', { screen: 'PALVEXManagementScreen' });
  const [contract] = await firstOf(app, contracts, '/purchaser_app/v1/contract/list');
  await app.expectValues({
    合同名称: contract.name,
    所属组织: contract.partyAName,
    合同编号: contract.customNo,
    供应商名称: contract.partyBName,
  });

  const [approval] = await firstOf(
    app,
    createScreenLink('AuditCenterMiniApp', { screen: 'ApprovalListScreen' }),
    '/queryAuditFlowInstancePage',
  );
  // The time is a number in text form, which Date can't read without the conversion. The result is
  // then cut to minutes and written with dots: 2027-01-06 09:30:00 becomes 2027.01.06 09:30.
  const sentAt = chinaTime(Number(approval.startTime)).slice(0, 16).replaceAll('-', '.');
  await app.expectValues({
    [approval.title]: '已阅',
    发起人: `${approval.fromUser.userName} ${sentAt}`,
    所属组织: approval.organizationName,
    审批流程名称: approval.flowName,
    审批节点名称: approval.auditNodeName,
  });

  const records = createScreenLink('CreditScoreMiniApp', { screen: 'CreditscoreListScreen' });
  const [assessment] = await firstOf(app, records, '/assessResult/list');
  await app.expectValues(
    {
      [assessment.supplierName]: assessment.statusDesc,
      评价规则: `${assessment.ruleName} ? ${assessment.cycleDesc}`,
      所属项目: assessment.projectName,
      数据类型: assessment.businessTypeDesc,
      评价结果: `${assessment.score}`,
      创建人: assessment.createUserName,
    },
    cardOf(app, assessment.supplierName),
  );

  const suppliers = createScreenLink('CreditScoreMiniApp', { screen: 'CreditSupplierList' });
  const [supplier] = await firstOf(app, suppliers, '/assess/supplierPageList');
  await expect(page.getByText(supplier.pjSupplierName)).toBeVisible();
  await app.expectValues({
    '所属组织：': supplier.organizationName,
    '来源:': supplier.srcFrom,
    '当前信用得分：': `${supplier.resultScore}`,
  });

  // The tasks of companies and projects have the same card, so one loop covers both.
  for (const [screen, path] of [
    ['EvaluationCompanyScreen', '/template/org/pageList'],
    ['EvaluationProjectScreen', '/template/project/pageList'],
  ]) {
    const [task] = await firstOf(app, createScreenLink('CreditScoreMiniApp', { screen }), path);
    await app.expectValues(
      {
        [task.title]: task.statusForUserName,
        所属组织: task.organizationName,
        被评组织: task.ratingOrganizationName,
        分供方: task.supplierName,
        ...(task.projectName && { 项目: task.projectName }),
        评价周期: `${chinaDay(task.cycleStart)} ~ ${chinaDay(task.cycleEnd)}`,
        发起人: task.originatorName,
      },
      cardOf(app, task.title),
    );
  }

  // Opens a single record by its id instead of a list. What firstOf returns here is the first
  // decision of its approval.
  const older = createScreenLink('CreditScoreMiniApp', {
    screen: 'CreditscoreDetailScreen',
    params: { data: { id: 76042 } },
  });
  const [decision] = await firstOf(app, older, '/auditRecordJson');
  await app.expectValues({
    [`审批人：${decision.auditUserName}(${decision.auditUserLoginName})`]: decision.auditStatusStr,
  });
});

const evaluation = (screen: string) => createScreenLink('CreditScoreMiniApp', { screen });
const purchaserContracts = (params = {}) =>
  createScreenLink('ContractMiniApp', { screen: 'PALVEXManagementScreen', params });

/** Lists that colleagues can change, with the path that loads them and a field that is visible on each card. */
const sharedLists: Record<'supplier' | 'buyer', [link: string, path: string, field: string][]> = {
  supplier: [
    [createScreenLink('ContractMiniApp'), '/ifs/contracts/client/web/tandrel_app/v1/contract/list', 'customNo'],
    [createScreenLink('OrderMiniApp'), '/rest/sup/order/list', 'orderNoView'],
    [createScreenLink('MisconductMiniApp'), '/sup/badBehavior/page', 'judgeEffectTime'],
    [evaluation('EvaluationMerridanScreen'), '/supplier/wb/assessResult/resultList', 'projectName'],
    [createScreenLink('MessageScreen'), '/api/quarn/v1/mobile/todo/pageList', 'content'],
  ],
  buyer: [
    [purchaserContracts(), '/web/purchaser_app/v1/contract/list', 'customNo'],
    [purchaserContracts({ status: 'TODO' }), '/web/purchaser_app/v1/presentation/list', 'customNo'],
    [evaluation('EvaluationCompanyScreen'), '/result/v1/template/org/pageList', 'title'],
  ],
};

// Creates one test per role. The constant type keeps the names narrow enough to serve as keys of
// the table.
for (const as of ['supplier', 'buyer'] as const) {
  test(`reloads each list of a ${as} on return from another screen`, async ({ app, page, sandbox }) => {
    await app.open({ as });
    // All lists of a role are visited in the same session, so each one opens on top of the screens
    // before it.
    for (const [link, path, field] of sharedLists[as]) {
      const [record] = await firstOf(app, link, path);
      // The field has to be visible on the card, since its value is how the record is recognised
      // before and after the reload.
      const card = page.getByText(record[field]).first();
      await expect(card).toBeVisible();
      await app.phone('link', createScreenLink('AboutUsScreen'));
      // Makes sure that the list is out of sight before its data changes, so that it can only
      // learn of the change on return.
      await expect(card).toBeHidden();
      // Carries an empty list under both names, and both signs of success, so that one body fits
      // all the lists in the table.
      const data = { records: [], list: [], totalCount: 0 };
      await sandbox.overrideResponse({ path, body: { success: true, code: 200, data } });
      // The wait starts before the return, as the reload can begin at once. This comparison uses
      // the whole address, so the path has to be its end, without a query.
      const reload = page.waitForResponse(response => response.url().endsWith(path));
      await app.phone('back');
      await reload;
      // The old card would still be there if the list kept its earlier data. Checking only after
      // the reload avoids passing while the screen is still changing.
      await expect(card).toBeHidden();
    }
  });
}
