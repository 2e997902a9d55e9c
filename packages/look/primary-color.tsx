import { ApplicationContext, type ApplicationValue, useApplicationContext } from '@pelloq/application';
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useSyncExternalStore } from 'react';
import { Colors } from './colors';

type ColorProps = { color: string; children: ReactNode };

/** Draws the shared pieces of a feature in its colour, and while it is in front the dialogs above it too. */
export function PrimaryColor({ color, children }: ColorProps) {
  const isFocused = useIsFocused();
  useEffect(() => (isFocused ? bringToFront(color) : undefined), [isFocused, color]);
  return <Colored color={color}>{children}</Colored>;
}

/** For what is drawn outside of the screens, in the colour of the one in front. */
export function ColorInFront({ children }: { children: ReactNode }) {
  const { primaryColor } = useApplicationContext();
  const color = useSyncExternalStore(subscribe, () => inFront.at(-1)?.color);
  return <Colored color={color ?? primaryColor}>{children}</Colored>;
}

/** The same without a screen: for the root, and for what stands above the screens. */
export function Colored({ color, children }: ColorProps) {
  const app = useApplicationContext();
  return <ApplicationContext value={{ ...app, ...colored(color, app) }}>{children}</ApplicationContext>;
}

/** The kit takes the colours of its own buttons, marks, hints and pictures from the theme. */
const colored = (color: string, { theme }: ApplicationValue) => ({
  primaryColor: color,
  theme: { ...theme, light: { ...theme?.light, ...merged(kitColors(color), theme?.light) } },
});

const kitColors = (color: string): Tables => ({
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

const merged = (tables: Tables, under: Tables = {}): Tables =>
  Object.fromEntries(Object.entries(tables).map(([key, colors]) => [key, { ...under[key], ...colors }]));

type Tables = NonNullable<NonNullable<ApplicationValue['theme']>['light']>;

let inFront: { color: string }[] = [];
const listeners = new Set<() => void>();

function bringToFront(color: string) {
  const entry = { color };
  update([...inFront, entry]);
  return () => update(inFront.filter(other => other !== entry));
}

function update(next: typeof inFront) {
  inFront = next;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
