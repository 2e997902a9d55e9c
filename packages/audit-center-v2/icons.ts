/*
 * Builds the icon component for the approval screens from their own glyphs.
 */
import { createIconSet } from '@pelloq/look/icons';
import { approvalGlyphs } from './approvalGlyphs';

export const ApprovalIcon = createIconSet(approvalGlyphs);
