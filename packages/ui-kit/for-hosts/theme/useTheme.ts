/*
 * Resolves the theme mode and the theme data for a host. A mode from the options wins over the
 * stored one, and without either the hook follows the device. Data given as an object is returned
 * directly, while data from a function passes through state and starts as empty tables.
 */
import { KeyValueStorage } from '@pelloq/platform/storage';
import { useEffect, useState } from 'react';
import { Appearance } from 'react-native';
import type { ThemesByMode } from '../../application';

export type ThemeMode = 'system' | 'light' | 'dark';

type ThemeOptions = {
  mode?: ThemeMode;
  /**
   * Theme data, or a function that loads it. The function is called again for every new options object, so pass a
   * stable one.
   */
  data?: ThemesByMode | (() => Promise<ThemesByMode>);
};

const STORAGE_KEY = 'theme';
const noTables: ThemesByMode = { light: {}, dark: {} };

/** Manages the theme mode, which is stored across launches, and the theme data. */
export function useTheme(options?: ThemeOptions) {
  const [selectedMode, setSelectedMode] = useState(() => options?.mode ?? readStoredMode());
  const [systemMode, setSystemMode] = useState(readSystemMode);
  const [loadedTables, setLoadedTables] = useState(noTables);

  const initialMode = options?.mode;
  // Stores a mode given by the options, so a later launch without one starts with it. Depends on
  // the string, so a new options object with the same mode writes nothing.
  useEffect(() => {
    if (initialMode) KeyValueStorage.setItem(STORAGE_KEY, initialMode);
  }, [initialMode]);

  // Reads the mode again before listening, since changes of the device mode go unnoticed while a
  // fixed mode is selected.
  useEffect(() => {
    if (selectedMode !== 'system') return;
    setSystemMode(readSystemMode());
    const subscription = Appearance.addChangeListener(() => setSystemMode(readSystemMode()));
    return () => subscription.remove();
  }, [selectedMode]);

  useEffect(() => {
    if (typeof options?.data !== 'function') return;
    // Set to false by the cleanup, so a slow result for earlier options can't replace newer data.
    // A failed load keeps the current tables.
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
    setSelectedMode(mode);
    KeyValueStorage.setItem(STORAGE_KEY, mode);
  }

  return {
    themeData: typeof options?.data === 'object' ? options.data : loadedTables,
    themeMode: selectedMode === 'system' ? systemMode : selectedMode,
    setThemeMode,
  };
}

/**
 * A missing or unknown entry counts as 'system', as does a stored 'system'.
 */
function readStoredMode(): ThemeMode {
  const stored = KeyValueStorage.getItem(STORAGE_KEY);
  return stored === 'light' || stored === 'dark' ? stored : 'system';
}

function readSystemMode() {
  return Appearance.getColorScheme() === 'dark' ? 'dark' : 'light';
}
