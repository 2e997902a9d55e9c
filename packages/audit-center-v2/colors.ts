/*
 * Merges colors created from one base color with fixed ones, which win on equal names.
 */
import { createAppColors } from '@pelloq/look';

export const Colors = {
  ...createAppColors('#136AF2'),
  /** Background of selected items. */
  Chosen: '#E7F0FD',
  Grey: '#F5F5F5',
  Border: '#E3E6EA',
  Text: '#31353B',
  Label: '#7E8288',
  Tip: '#A8ACB3',
  Good: '#1BAB30',
  Bad: '#EE2323',
  Running: '#F28F00',
} as const;
