import { createIconSet } from '@pelloq/business/icons';
import { approvalGlyphs } from './approvalGlyphs';

export const ApprovalIcon = createIconSet(approvalGlyphs);
