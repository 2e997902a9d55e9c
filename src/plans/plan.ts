import { Colors } from '@pelloq/look';
import { Palette } from '@pelloq/ui-kit/theme';

/** A purchase that the group plans for several of its units at once. */
export type CollectPlanRecord = {
  typeName?: string;
  planName: string;
  /** Names of the areas, separated by commas. */
  areasName?: string | null;
  /** Level of the purchasing unit, a place in `PlanLevelTag`. */
  hierarchy?: number | null;
  /** In yuan. */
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
