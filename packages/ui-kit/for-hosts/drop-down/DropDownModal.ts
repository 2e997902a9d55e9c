import type { ReactNode } from 'react';
import { type PanelController, panelController } from './panelController';

export type DropDownModalProps = {
  dropDownItem?: ReactNode;
  /**
   * Called after the back key or a press outside the panel. The caller has to hide the panel. If omitted, the panel
   * hides itself.
   */
  onCloseRequest?: () => void;
};

/**
 * Creates the controller of a panel with any content, shown on top of the app. Call it as a function instead of
 * rendering it.
 */
export function DropDownModal({ dropDownItem, onCloseRequest }: DropDownModalProps): PanelController {
  return panelController(() => dropDownItem, onCloseRequest);
}
