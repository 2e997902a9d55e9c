/** 0: a chat, 1: Moments. */
export type WeChatScene = 0 | 1;

/** `errCode` 0 means done; `errStr` tells the reason otherwise. */
export type WeChatAnswer = { errCode: number; errStr?: string };

export type SharedPage = { webpageUrl: string; title?: string; description?: string; thumbImageUrl?: string };

export type MiniProgram = { userName: string; miniProgramType?: number; path?: string };

/** The operations of the native module `WeChat`. Each promise rejects when the build lacks the module. */
export type WeChat = {
  isInstalled(): Promise<boolean>;
  register(app: { appID: string; universalLink: string }): Promise<void>;
  sharePage(page: SharedPage & { scene: WeChatScene }): Promise<WeChatAnswer>;
  shareImage(image: { imageUrl: string; scene: WeChatScene }): Promise<WeChatAnswer>;
  shareFile(file: Record<string, unknown> & { scene: WeChatScene }): Promise<WeChatAnswer>;
  /** May answer nothing when it has opened. */
  launchMiniProgram(program: MiniProgram): Promise<WeChatAnswer | undefined>;
};
