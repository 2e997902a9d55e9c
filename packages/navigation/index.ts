export { HEADER_HEIGHT, HeaderBackButton, headerStyle } from './header';
export { fetchAhead, lazyRoot } from './lazyRoot';
export { screenLayout } from './screenLayout';
export { type AppScreenProps, type AppStack, createAppStack } from './stack';
