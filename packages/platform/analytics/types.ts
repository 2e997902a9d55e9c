/** Methods of the native analytics module `Umeng`. They do nothing if the build lacks the module. */
export type Umeng = {
  init(appKey: string, platform: string): Promise<void>;
  logEnabled(enabled: boolean): void;
  eventWithParameters(key: string, parameters: Record<string, unknown>): void;
  eventWithLabel(key: string, label: string): void;
  pageBegin(page: string): void;
  pageEnd(page: string): void;
  /** Returns the app store or channel that distributed this build, or an empty string if unknown. */
  channel(): Promise<string>;
};

/** Calls a method of the native module `Sensors`. Returns undefined if the module or the method is missing. */
export type CallSensorsModule = (operation: string, ...args: unknown[]) => unknown;

export type AnalyticsApi = { umeng: Umeng; callSensorsModule: CallSensorsModule };
