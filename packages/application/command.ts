export type NavigationCommandData = {
  /** How to open a screen: "push" (default), "replace" for the current screen, or any other value for `navigate`. */
  type?: string;
  name?: string;
  params?: Record<string, unknown>;
  url?: string;
  title?: string;
  mode?: string;
  userName?: string;
  miniProgramType?: number;
  path?: string;
};

export type NavigationCommand = {
  action: string;
  data: NavigationCommandData;
  custom?: unknown;
  appType?: string | null;
};
