export { HeaderBackButton, headerStyle } from './header';
export { lazyRoot } from './lazyRoot';
export { type AppScreenProps, type AppStack, createAppStack } from './stack';
