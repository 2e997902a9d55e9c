export type { Placement } from './Bubble';
export { type MenuAction, MenuPopover, type MenuPopoverProps } from './MenuPopover';
export { NotifyView, type NotifyViewProps } from './NotifyView';
export { OverlayPopoverView, type OverlayPopoverViewProps, OverlayPopView } from './OverlayPopViews';
export { Popover, type PopoverProps } from './Popover';
