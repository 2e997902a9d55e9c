import type { ReactNode } from 'react';
import { type PanelController, panelController } from './panelController';

export type DropDownModalProps = {
  dropDownItem?: ReactNode;
  /** A tap beside the panel or the back key; the owner hides the panel. Without it the panel hides itself. */
  onCloseRequest?: () => void;
};

/** Shows any content as a panel above the app. Called by a component, not drawn by it. */
export function DropDownModal({ dropDownItem, onCloseRequest }: DropDownModalProps): PanelController {
  return panelController(() => dropDownItem, onCloseRequest);
}
