// Everything of the kit in one place. What loads at start imports from the folders instead, to keep the start file small.
// Toasts, dialogs and action sheets are reached through their own folders only.
export { SafeAreaInsetsContext, SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';
export * from './application';
export * from './badge';
export * from './button';
export * from './emitter';
export * from './empty';
export * from './grid';
export * from './hash';
export * from './icon';
export * from './input';
export * from './keyboard';
export * from './loading';
export * from './locale';
export * from './modal';
export * from './props';
export * from './state';
export * from './status-bar';
export * from './text';
export * from './theme';
export * from './validation';
