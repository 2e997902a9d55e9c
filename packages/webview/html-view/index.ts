export { HtmlView } from './HtmlView';
export { stripStyleTags } from './stripStyleTags';
export type { HtmlViewProps } from './types';
