export { TabsDarkTheme, TabsLightTheme } from '../theme';
export type { Tab } from './TabItem';
export { Tabs, type TabsProps } from './Tabs';
