import { type WeChatResult, type WeChatSharedPage, type WeChatShareTarget, weChat } from '@pelloq/platform/wechat';

/** WeChat's codes for sharing to a chat (Session) or to Moments (Timeline). */
export const WeChatShareScene = { Session: 0, Timeline: 1 } as const;

export type ShareWebpageContent = WeChatSharedPage;
export type ShareFileContent = Record<string, unknown>;

type Share<Content> = { shareParams: Content; scene: WeChatShareTarget };

/** Rejects if sharing has failed. WeChat's own promise resolves even then, with an `errCode` other than 0. */
async function requireShared(sharing: Promise<WeChatResult>) {
  const response = await sharing;
  if (response.errCode !== 0) throw new Error(response.errStr);
  return response;
}

const shares = {
  wxShareWebpage: ({ shareParams, scene }: Share<ShareWebpageContent>) =>
    requireShared(weChat.sharePage({ ...shareParams, scene })),

  wxShareFile: ({ shareParams, scene }: Share<ShareFileContent>) =>
    requireShared(weChat.shareFile({ ...shareParams, scene })),

  /** Shares a local picture. `imageUrl` is its path. */
  wxShareImage: ({ imageUrl, scene }: { imageUrl: string; scene: WeChatShareTarget }) =>
    requireShared(weChat.shareImage({ imageUrl: `file://${imageUrl.replace(/^file:\/\//, '')}`, scene })),

  /** Does nothing. Kept for callers that expect to register with WeChat first; the app does this on start. */
  wxShareConfig: async () => {},

  WeChat: weChat,
};

/** Returns functions that share to WeChat directly, without showing a sheet. */
export const useShare = () => shares;
