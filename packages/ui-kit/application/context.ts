import { type Context, createContext, useContext } from 'react';

export type ColorRecord = Record<string, string>;

/** Colors of each component, by component key. The colors under the key `Palette` override those of every component. */
export type ThemeColors = Record<string, ColorRecord>;
export type ThemesByMode = { light?: ThemeColors; dark?: ThemeColors };

/**
 * Value that the app's root provides to every screen. This package only reads the two theme fields. The app adds its
 * own fields by declaration merging, so this has to be an interface: `declare module '@pelloq/ui-kit/application' {
 * interface ApplicationValue { … } }`.
 */
export interface ApplicationValue {
  theme?: ThemesByMode;
  /** "dark" selects the dark theme. Any other value selects the light one. */
  themeMode?: string;
}

const noProvider = {} as ApplicationValue;

/** The app's root renders the provider once: `<ApplicationContext value={…}>`. */
export const ApplicationContext = createContext(noProvider);

let currentContext = ApplicationContext;

/** Makes `useApplicationContext` read `context` instead. The caller has to render its provider. */
export function setupApplicationContext(context: Context<ApplicationValue>) {
  currentContext = context;
}

export function useApplicationContext(): ApplicationValue {
  return useContext(currentContext);
}
