export { NavBarLangEn, NavBarLangZh } from '../locale';
export { NavBarDarkThem, NavBarLightThem } from '../theme';
export { HEADER_HEIGHT } from './headerHeight';
export { NavBar, type NavBarProps } from './NavBar';
export { NavBar2, type NavBar2Props } from './NavBar2';
