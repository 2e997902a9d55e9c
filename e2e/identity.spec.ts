/*
 * Checks identity verification by face and by phone number, starting from the profile tab. The
 * shared setup signs in as an unverified supplier and leaves each test at the choice between the
 * two methods. Helpers then fill in the form and take the photos, while the tests hold back or
 * replace service answers to see what happens when the user leaves, repeats a step or opens a
 * second form. Success is read from the button with the basic information, whose text changes from
 * 未实名 to 已实名.
 */
import type { Page } from '@playwright/test';
import { createScreenLink } from '../sandbox/commands';
import { type App, expect, test } from './app';

const person = '/ifs/ostrel/web/client/v1/identity/person';
const upload = '/ifs/ostrel/web/common/v1/attachment/fileUpload';

/**
 * The pattern is anchored to the start of the button's name and leaves out the status, so it
 * matches both before and after verification.
 */
const basicInformation = (page: Page) => page.getByRole('button', { name: /^姓名 周晓岚/ });

test.beforeEach(async ({ app, page }) => {
  await app.open({ as: 'supplier2' });
  await app.tab('我的').click();
  await page.getByText('未实名').click();
  await basicInformation(page).click();
  await expect(page.getByText('仅支持大陆人士')).toBeVisible();
});

/**
 * Screens further down can contain the same label, so the last match is pressed. The exact match
 * keeps a short label from matching a longer text that contains it.
 */
const press = (page: Page, text: string) => page.getByText(text, { exact: true }).last().click();

test('repeats a face check that the phone or the service has not accepted', async ({ app, page, sandbox }) => {
  await press(page, '人脸认证');
  await page.getByPlaceholder('请填写身份证上的姓名').fill('周晓岚');
  // This number has 16 characters instead of 18, so the form must refuse it. The one entered next
  // is complete and ends in a lower-case x, which has to be accepted.
  await page.getByPlaceholder('请填写居民身份证号码').fill('5101041992031745');
  await press(page, '下一步');
  await expect(page.getByText('请填写正确的身份证号码')).toBeVisible();
  await page.getByPlaceholder('请填写居民身份证号码').fill('51010419920317452x');
  await press(page, '下一步');
  await press(page, '开始认证');
  await expect(page.getByText('请先阅读并同意《Tessavik人脸识别服务协议》')).toBeVisible();
  // Until the user agrees to the terms, not even the first request of a face check may be sent.
  expect(await sandbox.getRequests(`${person}/wb/face/id`)).toEqual([]);

  await app.phone('set', { faceResult: 'refused' });
  // The box is ticked once for all three attempts. Clicking it again would remove the consent, so
  // the screen has to remember it.
  await page.getByRole('checkbox').click();
  await press(page, '开始认证');
  await expect(page.getByText('人脸比对未通过')).toBeVisible();

  await app.phone('set', { faceResult: 'passed' });
  await press(page, '重新刷脸');
  // The outer success means that the query worked, and the inner one that the face was not
  // accepted. The phone has reported a pass here, so the service's answer must decide. It applies
  // once, which lets the third attempt succeed.
  await sandbox.overrideResponse({
    path: `${person}/wb/face/result`,
    times: 1,
    body: { success: true, data: { success: false, msg: '活体检测未通过' } },
  });
  await press(page, '开始认证');
  await expect(page.getByText('认证结果查询中...')).toBeVisible();
  await expect(page.getByText('认证失败')).toBeVisible();

  await press(page, '重新刷脸');
  await press(page, '开始认证');
  await expect(page.getByText('认证成功')).toBeVisible();
  const checks = (await app.phoneCalls()) as { module: string; args: { appid: string; userid: string }[] }[];
  // Earlier attempts also called the face module, so the search starts from the end to find the
  // successful one.
  expect(checks.findLast(({ module }) => module === 'face')?.args[0]).toMatchObject({ userid: '500305' });
  await expect(basicInformation(page)).toContainText('已实名');
});

const listPhotos = async (app: App) => (await app.listStoredFiles()).filter(path => path.endsWith('.jpg'));

async function enterPerson(page: Page) {
  await press(page, '手机认证');
  await page.getByLabel('姓名').fill('周晓岚');
  await page.getByLabel('身份证号').fill('51010419920317452X');
  // Asking for a code before filling in the picture code must produce a message. The countdown
  // after the second press shows that the request was accepted.
  await press(page, '获取验证码');
  await expect(page.getByText('请先填写图形验证码')).toBeVisible();
  await page.getByLabel('图形验证码').fill('8888');
  await press(page, '获取验证码');
  await expect(page.getByText(/秒后重新发送/)).toBeVisible();
  // The exact match is needed because the label of the picture code also contains 验证码.
  await page.getByLabel('验证码', { exact: true }).fill('1234');
}

async function takePhoto(page: Page, hint: string) {
  // Both empty photo fields share this label, so the first match is the next one to fill. The
  // portrait side therefore has to be photographed before the emblem side, and the hint confirms
  // which side the camera expects.
  await page.getByLabel('点击拍摄或上传').first().click();
  await press(page, '拍摄');
  await expect(page.getByText(hint)).toBeVisible();
  await page.getByLabel('拍照').click();
  await expect(page.getByText(hint)).toHaveCount(0);
}

test('verifies a user by phone number and photos of the ID card, and deletes the photos afterwards', async ({
  app,
  page,
  sandbox,
}) => {
  await press(page, '手机认证');
  // Scrolling down moves the name out of view, so seeing it again after submitting proves that the
  // form scrolled to the missing field.
  await page.getByRole('checkbox').scrollIntoViewIfNeeded();
  await expect(page.getByLabel('姓名')).not.toBeInViewport();
  await press(page, '提交');
  await expect(page.getByText('请输入姓名')).toBeVisible();
  await expect(page.getByLabel('姓名')).toBeInViewport();
  await app.phone('back');

  await enterPerson(page);
  // Only the first upload fails. Its photo must count as missing on submit, and deleting it frees
  // the field for another attempt.
  await sandbox.overrideResponse({ path: upload, times: 1, body: { success: false } });
  await takePhoto(page, '请将身份证人像面放入框内');
  await expect(page.getByText('图片上传失败,请重试')).toBeVisible();
  await press(page, '提交');
  await expect(page.getByText('请上传身份证正面照')).toBeVisible();
  await page.getByLabel('删除').click();
  await takePhoto(page, '请将身份证人像面放入框内');
  await takePhoto(page, '请将身份证国徽面放入框内');

  await press(page, '《实名认证服务》');
  await expect(page.getByText('七、法律适用、管辖与签订地')).toBeVisible();
  await app.phone('back');
  await page.getByRole('checkbox').click();
  // Without this check, the later one for an empty list would pass even if no photo had ever been
  // stored.
  expect(await listPhotos(app)).not.toEqual([]);
  await press(page, '提交');
  await expect(page.getByText('认证成功', { exact: true })).toBeVisible();
  await expect(basicInformation(page)).toContainText('已实名');
  // Deletion may finish after the success message appears, so the list is polled.
  await expect.poll(() => listPhotos(app)).toEqual([]);
  const [{ body: sent }] = await sandbox.getRequests(`${person}/submit`);
  const { idCardFontFileId: portrait, idCardBackFileId: emblem } = sent as Record<string, number>;
  // The portrait side was uploaded first, so its file ID is lower.
  expect(portrait).toBeLessThan(emblem);
});

test('reports a successful verification even if the user has left its screens', async ({ app, page, sandbox }) => {
  await enterPerson(page);
  await takePhoto(page, '请将身份证人像面放入框内');
  await takePhoto(page, '请将身份证国徽面放入框内');
  await page.getByRole('checkbox').click();
  // The pending answer lets the user walk back through the screens first. The first step back
  // keeps the filled form, the second returns to the choice of method, and the third closes that
  // too.
  await sandbox.pauseResponse({ path: `${person}/submit` });
  await press(page, '提交');
  await app.phone('back');
  await expect(page.getByLabel('姓名')).toHaveValue('周晓岚');
  await app.phone('back');
  await expect(page.getByText('仅支持大陆人士')).toBeVisible();
  await app.phone('back');
  await expect(page.getByText('仅支持大陆人士')).toBeHidden();
  await expect(basicInformation(page)).toContainText('未实名');
  // A new form is opened before the answer arrives, so the success of the earlier one has to be
  // reported there and update the status.
  await basicInformation(page).click();
  await press(page, '手机认证');
  await sandbox.resumeResponses();
  await expect(page.getByText('实名认证成功')).toBeVisible();
  await expect(basicInformation(page)).toContainText('已实名');
});

test('does not start a face check after the user has opened another screen', async ({ app, page, sandbox }) => {
  await press(page, '人脸认证');
  await page.getByPlaceholder('请填写身份证上的姓名').fill('周晓岚');
  await page.getByPlaceholder('请填写居民身份证号码').fill('51010419920317452x');
  await press(page, '下一步');
  await page.getByRole('checkbox').click();
  await sandbox.pauseResponse({ path: `${person}/wb/nonce/ticket` });
  await press(page, '开始认证');
  // The other screen must open while the ticket is pending, so the test waits until the request
  // has been recorded.
  await expect.poll(() => sandbox.getRequests(`${person}/wb/nonce/ticket`)).toHaveLength(1);
  await app.phone('tapNotification', createScreenLink('SystemSettingsScreen'));
  await expect(page.getByRole('heading', { name: '隐私设置' })).toBeVisible();
  // Listening starts before the response is released, since it could otherwise arrive unnoticed.
  const answer = page.waitForResponse(/nonce.ticket/);
  await sandbox.resumeResponses();
  await answer;
  await app.phone('back');
  await press(page, '开始认证');
  await expect(basicInformation(page)).toContainText('已实名');
  const checks = (await app.phoneCalls()) as { module: string }[];
  // One call means that the late ticket started nothing and that just the second press led to a
  // check.
  expect(checks.filter(({ module }) => module === 'face')).toHaveLength(1);
});

test('keeps the form of a verification while a second one is open, and closes both after success', async ({
  app,
  page,
  sandbox,
}) => {
  await enterPerson(page);
  await takePhoto(page, '请将身份证人像面放入框内');
  await takePhoto(page, '请将身份证国徽面放入框内');
  await page.getByRole('checkbox').click();
  // Pushing the same screen again puts a second verification on top of the first. The empty name
  // shows that the two forms do not share their input.
  const openAnother = async () => {
    await app.phone('tapNotification', createScreenLink('ModifyAccontBaseInfoScreen', {}, 'push'));
    await basicInformation(page).click();
    await press(page, '手机认证');
    await expect(page.getByLabel('姓名')).toHaveValue('');
  };
  await openAnother();
  await app.phone('back');
  await app.phone('back');
  await expect(basicInformation(page)).toContainText('未实名');
  await app.phone('back');
  await expect(page.getByLabel('姓名')).toHaveValue('周晓岚');

  await sandbox.pauseResponse({ path: `${person}/submit` });
  await press(page, '提交');
  // The second form opens while the first is being submitted. Success then has to close both
  // forms, which leaves two information screens, and the two steps back pass through them to the
  // tab bar.
  await openAnother();
  await sandbox.resumeResponses();
  await expect(basicInformation(page)).toContainText('已实名');
  await app.phone('back');
  await expect(basicInformation(page)).toContainText('已实名');
  await app.phone('back');
  await expect(app.tab('我的')).toBeVisible();
});
