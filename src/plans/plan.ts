import { Colors } from '@pelloq/look';
import { Palette } from '@pelloq/ui-kit/theme';

/** Planned purchase that the group makes for several of its companies together. */
export type CollectPlanRecord = {
  typeName?: string;
  planName: string;
  /** Area names, separated by commas. */
  areasName?: string | null;
  /** Level of the purchasing company, used as an index in `PlanLevelTag`. */
  hierarchy?: number | null;
  /** Budget in yuan. */
  budget?: number | null;
  planStartDate?: string | number | null;
  planEndDate?: string | number | null;
};

export const PlanLevelTag = [
  { text: '股份级', color: Colors.DangerColor, alpha: 0.08 },
  { text: '局级', color: Palette.Theme.Purple, alpha: 0.1 },
  { text: '公司级', color: Colors.AccentColor, alpha: 0.08 },
  { text: '分公司级', color: Colors.CautionColor, alpha: 0.1 },
];
