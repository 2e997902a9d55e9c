/*
 * Turns a user record into the identity status and the name to display.
 */
import type { UserInfo } from '@pelloq/application';
import { Colors } from '@pelloq/look';
import { Palette } from '@pelloq/ui-kit/theme';

/**
 * The position is the status number, so the order must not change.
 */
const results = [
  { text: '未实名', color: Colors.SecondaryFontColor },
  { text: '已实名', color: Colors.PrimaryColor },
  { text: '不通过', color: Palette.Text.Error },
];

/**
 * The value 1 gives 已实名. A missing value becomes NaN, matches no entry and gives 未知.
 */
export const getIDcardInfo = ({ idIsVerified }: UserInfo) =>
  results[Number(idIsVerified)] ?? { text: '未知', color: Palette.Text.Error };

/**
 * Uses `||`, so an empty name is skipped like a missing one.
 */
export const displayName = ({ idRealName, name }: UserInfo) => idRealName || name || '暂未设置';
