/*
 * Keeps the misconduct list's filter as one object in React state and flattens it into request
 * parameters. Callers pass partial changes, which are merged over the current condition; the
 * converter then reads the merged object and leaves tabIndex out of the request.
 */
import type { DateRange } from '@pelloq/choosers/filter-pages';
import { useState } from 'react';
import type { RevertStatusOption } from '../codes';

export type SupplierCategory = { supplierCategoryNo: string; supplierCategoryName: string };

export type MisconductFilterCondition = {
  /** Index of the visible filter page. */
  tabIndex: number;
  effectTimeDate: DateRange;
  revertTimeDate: DateRange;
  revertState?: RevertStatusOption;
  category?: SupplierCategory;
};

export const emptyMisconductFilter: MisconductFilterCondition = {
  tabIndex: 0,
  effectTimeDate: {},
  revertTimeDate: {},
  revertState: undefined,
  category: undefined,
};

export function useFilterCondition(initialCondition = emptyMisconductFilter) {
  const [condition, setCondition] = useState(initialCondition);
  return {
    condition,
    // The merge is shallow: a key left out keeps its value, but a date range is replaced whole, so
    // { effectTimeDate: { start } } drops the former end. Pass undefined explicitly to clear the
    // status or category.
    updateCondition: (changes: Partial<MisconductFilterCondition>) =>
      setCondition(current => ({ ...current, ...changes })),
  };
}

/** Converts the filter condition to the request parameters of the misconduct service. */
export const toMisconductFilterParams = ({
  effectTimeDate,
  revertTimeDate,
  revertState,
  category,
}: MisconductFilterCondition) => ({
  judgeEffectStartTime: effectTimeDate.start,
  judgeEffectEndTime: effectTimeDate.end,
  revertEffectStartTime: revertTimeDate.start,
  revertEffectEndTime: revertTimeDate.end,
  revertStatus: revertState?.value,
  supplierCategoryNo: category?.supplierCategoryNo,
});
