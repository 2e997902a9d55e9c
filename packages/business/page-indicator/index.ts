export { PageIndicator, PageIndicator2, type PageIndicatorProps } from './PageIndicator';
