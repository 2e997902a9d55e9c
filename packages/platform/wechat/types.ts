/** Target of a share: 0 is a chat, 1 is Moments. */
export type WeChatScene = 0 | 1;

/** `errCode` 0 means success. Otherwise `errStr` is the reason. */
export type WeChatAnswer = { errCode: number; errStr?: string };

export type SharedPage = { webpageUrl: string; title?: string; description?: string; thumbImageUrl?: string };

export type MiniProgram = { userName: string; miniProgramType?: number; path?: string };

/** Methods of the native module `WeChat`. Their promises reject if the build lacks the module. */
export type WeChat = {
  isInstalled(): Promise<boolean>;
  register(app: { appID: string; universalLink: string }): Promise<void>;
  sharePage(page: SharedPage & { scene: WeChatScene }): Promise<WeChatAnswer>;
  shareImage(image: { imageUrl: string; scene: WeChatScene }): Promise<WeChatAnswer>;
  shareFile(file: Record<string, unknown> & { scene: WeChatScene }): Promise<WeChatAnswer>;
  /** Opens a WeChat mini program. Can resolve with undefined even on success. */
  launchMiniProgram(program: MiniProgram): Promise<WeChatAnswer | undefined>;
};
