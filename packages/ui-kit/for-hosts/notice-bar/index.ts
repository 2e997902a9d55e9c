export type { Notice } from './marqueeProps';
export { NoticeBar, type NoticeBarProps } from './NoticeBar';
