import { type SharedPage, type WeChatAnswer, type WeChatScene, weChat } from '@pelloq/platform/wechat';

/** Where a share goes: to a chat or to Moments. */
export const WeChatShareScene = { Session: 0, Timeline: 1 } as const;

export type ShareWebpageContent = SharedPage;
export type ShareFileContent = Record<string, unknown>;

type Share<Content> = { shareParams: Content; scene: WeChatScene };

/** WeChat answers a share that didn't happen as well; only `errCode` 0 is a success. */
async function requireShared(answering: Promise<WeChatAnswer>) {
  const answer = await answering;
  if (answer.errCode !== 0) throw new Error(answer.errStr);
  return answer;
}

const shares = {
  wxShareWebpage: ({ shareParams, scene }: Share<ShareWebpageContent>) =>
    requireShared(weChat.sharePage({ ...shareParams, scene })),

  wxShareFile: ({ shareParams, scene }: Share<ShareFileContent>) =>
    requireShared(weChat.shareFile({ ...shareParams, scene })),

  /** Takes the path of a local picture. */
  wxShareImage: ({ imageUrl, scene }: { imageUrl: string; scene: WeChatScene }) =>
    requireShared(weChat.shareImage({ imageUrl: `file://${imageUrl.replace(/^file:\/\//, '')}`, scene })),

  /** For callers that prepare their shares: the app has registered with WeChat already. */
  wxShareConfig: async () => {},

  WeChat: weChat,
};

/** Shares to WeChat without a sheet, for screens that draw their own targets. */
export const useShare = () => shares;
