export { multiply } from './multiply';
export { ShareView, type ShareViewReference } from './ShareView';
export { type ShareFileContent, type ShareWebpageContent, useShare, WeChatShareScene } from './useShare';
