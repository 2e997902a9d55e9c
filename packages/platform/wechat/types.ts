/** Target of a share: 0 is a chat, 1 is Moments. */
export type WeChatShareTarget = 0 | 1;

/** `errCode` 0 means success. Otherwise `errStr` is the reason. */
export type WeChatResult = { errCode: number; errStr?: string };

export type WeChatSharedPage = { webpageUrl: string; title?: string; description?: string; thumbImageUrl?: string };

export type WeChatMiniProgram = { userName: string; miniProgramType?: number; path?: string };

/** Methods of the native module `WeChat`. Their promises reject if the build lacks the module. */
export type WeChat = {
  isInstalled(): Promise<boolean>;
  register(app: { appID: string; universalLink: string }): Promise<void>;
  sharePage(page: WeChatSharedPage & { scene: WeChatShareTarget }): Promise<WeChatResult>;
  shareImage(image: { imageUrl: string; scene: WeChatShareTarget }): Promise<WeChatResult>;
  shareFile(file: Record<string, unknown> & { scene: WeChatShareTarget }): Promise<WeChatResult>;
  /** Opens a WeChat mini program. Can resolve with undefined even on success. */
  launchMiniProgram(program: WeChatMiniProgram): Promise<WeChatResult | undefined>;
};
