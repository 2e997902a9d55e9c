import type { DateRange } from '@pelloq/choosers/filter-pages';
import { useState } from 'react';
import type { RevertState } from '../codes';

export type SupplierCategory = { supplierCategoryNo: string; supplierCategoryName: string };

export type MisconductFilterCondition = {
  /** The page of filters that shows. */
  tabIndex: number;
  effectTimeDate: DateRange;
  revertTimeDate: DateRange;
  revertState?: RevertState;
  category?: SupplierCategory;
};

export const noCondition: MisconductFilterCondition = {
  tabIndex: 0,
  effectTimeDate: {},
  revertTimeDate: {},
  revertState: undefined,
  category: undefined,
};

export function useFilterCondition(first = noCondition) {
  const [condition, setCondition] = useState(first);
  return {
    condition,
    updateCondition: (changes: Partial<MisconductFilterCondition>) =>
      setCondition(current => ({ ...current, ...changes })),
  };
}

/** The condition as the service takes it. */
export const filterParams = ({ effectTimeDate, revertTimeDate, revertState, category }: MisconductFilterCondition) => ({
  judgeEffectStartTime: effectTimeDate.start,
  judgeEffectEndTime: effectTimeDate.end,
  revertEffectStartTime: revertTimeDate.start,
  revertEffectEndTime: revertTimeDate.end,
  revertStatus: revertState?.value,
  supplierCategoryNo: category?.supplierCategoryNo,
});
