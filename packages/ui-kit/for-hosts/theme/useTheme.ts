import { KeyValueStorage } from '@pelloq/platform/storage';
import { useEffect, useState } from 'react';
import { Appearance } from 'react-native';
import type { ThemeTables } from '../../application';

export type ThemeMode = 'system' | 'light' | 'dark';

type ThemeOptions = {
  mode?: ThemeMode;
  /** A function is called anew for each new options record, so pass a stable one. */
  data?: ThemeTables | (() => Promise<ThemeTables>);
};

const STORAGE_KEY = 'theme';
const noTables: ThemeTables = { light: {}, dark: {} };

/** Holds the theme mode across launches, and the theme tables that belong to it. */
export function useTheme(options?: ThemeOptions) {
  const [chosenMode, setChosenMode] = useState(() => options?.mode ?? storedMode());
  const [systemMode, setSystemMode] = useState(readSystemMode);
  const [loadedTables, setLoadedTables] = useState(noTables);

  const initialMode = options?.mode;
  useEffect(() => {
    if (initialMode) KeyValueStorage.setItem(STORAGE_KEY, initialMode);
  }, [initialMode]);

  useEffect(() => {
    if (chosenMode !== 'system') return;
    setSystemMode(readSystemMode());
    const subscription = Appearance.addChangeListener(() => setSystemMode(readSystemMode()));
    return () => subscription.remove();
  }, [chosenMode]);

  useEffect(() => {
    if (typeof options?.data !== 'function') return;
    let current = true;
    options.data().then(
      tables => current && setLoadedTables(tables),
      () => undefined,
    );
    return () => {
      current = false;
    };
  }, [options]);

  function setThemeMode(mode: ThemeMode) {
    setChosenMode(mode);
    KeyValueStorage.setItem(STORAGE_KEY, mode);
  }

  return {
    themeData: typeof options?.data === 'object' ? options.data : loadedTables,
    themeMode: chosenMode === 'system' ? systemMode : chosenMode,
    setThemeMode,
  };
}

function storedMode(): ThemeMode {
  const stored = KeyValueStorage.getItem(STORAGE_KEY);
  return stored === 'light' || stored === 'dark' ? stored : 'system';
}

function readSystemMode() {
  return Appearance.getColorScheme() === 'dark' ? 'dark' : 'light';
}
