import { type Context, createContext, useContext } from 'react';

export type ColorRecord = Record<string, string>;

/** Colour records by component key; the fields of `Palette` are laid over every one of them. */
export type ThemeTable = Record<string, ColorRecord>;
export type ThemeTables = { light?: ThemeTable; dark?: ThemeTable };

/**
 * What the root shares with every screen. The kit reads the two theme fields; the app declares its own by merging
 * them into this interface, which a type could not offer:
 * `declare module '@pelloq/ui-kit/application' { interface ApplicationValue { … } }`.
 */
export interface ApplicationValue {
  theme?: ThemeTables;
  /** "dark" selects the dark table, anything else the light one. */
  themeMode?: string;
}

const noProvider = {} as ApplicationValue;

/** Rendered once by the root: `<ApplicationContext value={…}>`. */
export const ApplicationContext = createContext(noProvider);

let currentContext = ApplicationContext;

/** Makes `useApplicationContext` read another context, whose value the caller then provides. */
export function setupApplicationContext(context: Context<ApplicationValue>) {
  currentContext = context;
}

export function useApplicationContext(): ApplicationValue {
  return useContext(currentContext);
}
