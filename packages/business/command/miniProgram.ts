/*
 * Launches WeChat mini programs and rewrites web addresses that carry a sign-in ticket. The
 * embedded variant folds `params` into the query of the path and then relies on the plain launch,
 * so both report failure by rejecting with a message.
 */
import type { NavigationCommandData } from '@pelloq/application';
import { weChat } from '@pelloq/platform/wechat';
import { parse } from './commandUrl';

export type MiniProgram = Pick<NavigationCommandData, 'userName' | 'miniProgramType' | 'path' | 'params'>;

const ticketKey = 'authTicket=';

async function navigateToMiniProgram({ userName = '', path, miniProgramType }: MiniProgram) {
  if (!(await weChat.isInstalled())) throw new Error('请安装微信后重试');
  const response = await weChat.launchMiniProgram({ userName, path, miniProgramType });
  // A missing response counts as success, and so does one without `errStr`, whatever its
  // `errCode`.
  if (response?.errStr) throw new Error(response.errStr);
}

async function openEmbeddedMiniProgram({ path, params, ...program }: MiniProgram) {
  await navigateToMiniProgram({ ...program, path: params ? withQuery(path, params) : path });
}

/** Moves the sign-in ticket at the end of a partner app's URL into the parameters of the command in that URL. */
function hanleUrlTicket(url: string) {
  const ticket = url.split(ticketKey)[1];
  if (ticket === undefined) return url;
  const command = parse(url);
  if (!command) return null;
  // The ticket goes last, so it replaces an `authTicket` that the command already has.
  const data = { ...command.data, params: { ...command.data.params, authTicket: ticket } };
  // The "?" surely exists here, because `parse` returns null without one.
  const baseUrl = url.slice(0, url.indexOf('?'));
  return `${baseUrl}?a=${command.action}&d=${encodeURIComponent(JSON.stringify(data))}`;
}

function withQuery(path: string | undefined, params: object) {
  if (path === undefined) throw new Error('小程序路径为空');
  const pairs = Object.entries(params).map(([key, value]) => `${key}=${value}`);
  // Empty `params` must not leave a dangling "?" or "&" behind.
  if (pairs.length === 0) return path;
  return `${path}${path.includes('?') ? '&' : '?'}${pairs.join('&')}`;
}

export const MiniProgramUtils = { navigateToMiniProgram, openEmbeddedMiniProgram, hanleUrlTicket };
