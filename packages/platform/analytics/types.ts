/** The operations of the native module `Umeng`. Without it nothing is counted. */
export type Umeng = {
  init(appKey: string, platform: string): Promise<void>;
  logEnabled(enabled: boolean): void;
  eventWithParameters(key: string, parameters: Record<string, unknown>): void;
  eventWithLabel(key: string, label: string): void;
  pageBegin(page: string): void;
  pageEnd(page: string): void;
  /** Where the app was distributed; empty when not known. */
  channel(): Promise<string>;
};

/** Calls an operation of the native module `Sensors`; gives nothing when the module or the operation is missing. */
export type CallSensors = (operation: string, ...args: unknown[]) => unknown;

export type Analytics = { umeng: Umeng; callSensors: CallSensors };
