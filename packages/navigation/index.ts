export { HEADER_HEIGHT, HeaderBackButton, headerStyle } from './header';
export { createLazyComponent, preloadLazyComponent } from './lazyComponent';
export { screenLayout } from './screenLayout';
export { type AppScreenProps, type AppStack, createStackNavigator } from './stack';
