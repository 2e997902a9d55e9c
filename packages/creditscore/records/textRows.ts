import { meaningfulText } from '@pelloq/look/text';
import type { FormItem } from '../rules/FormItemList';

type TextRow = [title: string, value?: string | number | null];

/** Rows to be read, with a dash for what is missing. */
export const textRows = (rows: TextRow[]): FormItem[] =>
  rows.map(([title, value]) => ({ title, value: meaningfulText(value) }));
