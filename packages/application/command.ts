export type CommandData = {
  /** How a screen opens: "push" by default, "replace" in the place of the current one, else by navigating to it. */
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
  data: CommandData;
  custom?: unknown;
  appType?: string | null;
};
