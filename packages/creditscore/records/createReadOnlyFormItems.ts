import { meaningfulText } from '@pelloq/look/text';
import type { FormItem } from '../rules/FormItemList';

type TextRow = [title: string, value?: string | number | null];

/** Creates read-only rows from titles and values. Missing values are shown as a dash. */
export const createReadOnlyFormItems = (rows: TextRow[]): FormItem[] =>
  rows.map(([title, value]) => ({ title, value: meaningfulText(value) }));
