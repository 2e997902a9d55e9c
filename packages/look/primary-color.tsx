import { ApplicationContext, type ApplicationValue, useApplicationContext } from '@pelloq/application';
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useSyncExternalStore } from 'react';
import { Colors } from './colors';

type ColorProps = { color: string; children: ReactNode };

/** Sets the primary color for a feature's screens. While the feature is focused, dialogs use the color as well. */
export function PrimaryColor({ color, children }: ColorProps) {
  const isFocused = useIsFocused();
  useEffect(() => (isFocused ? addFocusedColor(color) : undefined), [isFocused, color]);
  return <PrimaryColorProvider color={color}>{children}</PrimaryColorProvider>;
}

/** Provides the focused screen's primary color to components outside the screens, such as dialogs. */
export function FocusedScreenColorProvider({ children }: { children: ReactNode }) {
  const { primaryColor } = useApplicationContext();
  const color = useSyncExternalStore(subscribe, () => focusedColors.at(-1)?.color);
  return <PrimaryColorProvider color={color ?? primaryColor}>{children}</PrimaryColorProvider>;
}

/** Sets the primary color for its children. Unlike `PrimaryColor`, it also works outside of screens. */
export function PrimaryColorProvider({ color, children }: ColorProps) {
  const app = useApplicationContext();
  return <ApplicationContext value={{ ...app, ...getColorContext(color, app) }}>{children}</ApplicationContext>;
}

/** Returns context values for a primary color. The theme contains the colors for the components of the UI kit. */
const getColorContext = (color: string, { theme }: ApplicationValue) => ({
  primaryColor: color,
  theme: { ...theme, light: { ...theme?.light, ...mergeColors(getThemeColors(color), theme?.light) } },
});

const getThemeColors = (color: string): Tables => ({
  ActivityIndicator: { color },
  Checkbox: { iconCheckedColor: color },
  Dialog: { confirmColor: color },
  EmptyBorderButton: { borderColor: color, textColor: color },
  EmptySolidButton: { backgroundColor: color },
  Loading: { color, textColor: color },
  PagingList: { refreshControlColor: color },
  Picker: { confirmText: color },
  SearchBar: { placeholderTextColor: Colors.PlaceholderTextColor },
  StatusPicture: { color },
});

const mergeColors = (tables: Tables, under: Tables = {}): Tables =>
  Object.fromEntries(Object.entries(tables).map(([key, colors]) => [key, { ...under[key], ...colors }]));

type Tables = NonNullable<NonNullable<ApplicationValue['theme']>['light']>;

let focusedColors: { color: string }[] = [];
const listeners = new Set<() => void>();

function addFocusedColor(color: string) {
  const entry = { color };
  update([...focusedColors, entry]);
  return () => update(focusedColors.filter(other => other !== entry));
}

function update(next: typeof focusedColors) {
  focusedColors = next;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
