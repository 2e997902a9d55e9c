/*
 * Defines the request parameters and rows of the three result lists and the hooks that load them.
 * Each hook binds its own URL and types to `useResultList`, so paging and reloading work the same
 * way for all. A screen renders from `pager` and passes new filters to `changeParam`.
 */
import type { SupplierAssessResult } from '../../service/assessments';
import { useListFromEvaluationService } from '../../service/requests';
import type { DictItem } from '../../service/useDictionary';

type SharedParam = { organizationCode?: string; categoryCodeList?: string[] };

export type SupplierAssessResultParam = SharedParam & {
  ruleType?: DictItem['value'];
  dimensionCodeList?: string[];
  validStartDate?: string;
  validEndDate?: string;
};

/**
 * The time range has other field names than in the assessment parameters, so each list needs its
 * own conversion from the filter condition.
 */
export type SupplierWarningResultParam = SharedParam & {
  warningType?: DictItem['value'];
  warningLevels?: DictItem['value'][];
  warningStartTime?: string;
  warningEndTime?: string;
};

/**
 * The status list is required here, which is why the rating hook is the only one that starts with
 * a filter.
 */
export type SupplierRatingResultParam = SharedParam & { appealStatusList: number[] };

export type SupplierWarningResult = {
  id: number;
  warningLevelDesc?: string;
  /**
   * Forms the name of the card's icon together with `warningLevel`.
   */
  warningType?: number;
  warningLevel?: number;
  triggerCondition?: string;
  projectName?: string;
  organizationName?: string;
  categoryName?: string;
  triggerDateDesc?: string;
};

export type SupplierRatingResult = {
  id: number;
  taskCycleName?: string;
  levelName?: string;
  appealStatusName?: string;
  organizationName?: string;
  categoryName?: string;
  /**
   * Formatted by the card, unlike `triggerDateDesc`, which is displayed as it arrives.
   */
  effectiveDate?: string;
};

/** Loads a paged list of results. Call `changeParam` to reload it with other filters. */
function useResultList<Row, Param extends object>(url: string, filter?: Param) {
  const { pager, search } = useListFromEvaluationService<Row, Param>({ url, filter, onFocus: true });
  return { pager, changeParam: search };
}

export const useSupplierAssessResultList = () =>
  useResultList<SupplierAssessResult, SupplierAssessResultParam>('/supplier/wb/assessResult/resultList');

export const useSupplierWarningResultList = () =>
  useResultList<SupplierWarningResult, SupplierWarningResultParam>('/supplier/wb/warningResult/resultList');

/** Status codes of ratings that are valid and of ratings that have expired. */
const bothStatuses = [1, 2];

export const useSupplierRatingResultList = () =>
  useResultList<SupplierRatingResult, SupplierRatingResultParam>('/supplier/wb/ratingResult/resultList', {
    appealStatusList: bothStatuses,
  });
