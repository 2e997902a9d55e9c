import type { ReactNode } from 'react';
import { createPanelController, type PanelController } from './createPanelController';

export type DropDownModalProps = {
  dropDownItem?: ReactNode;
  /**
   * Called after the back key or a press outside the panel. The caller has to hide the panel. If omitted, the panel
   * hides itself.
   */
  onCloseRequest?: () => void;
};

/**
 * Creates a controller that shows and hides a panel with any content on top of the app. Call this function instead of
 * rendering it as a component.
 */
export function DropDownModal({ dropDownItem, onCloseRequest }: DropDownModalProps): PanelController {
  return createPanelController(() => dropDownItem, onCloseRequest);
}
