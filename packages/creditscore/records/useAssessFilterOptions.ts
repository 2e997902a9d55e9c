/*
 * Builds the choices for filtering assessments by type and status from the service's dictionary.
 * Each list starts with an entry for everything, followed by the converted dictionary entries.
 */
import { BusinessTypeEnum } from '../service/codes';
import { type DictItem, useDictionary } from '../service/useDictionary';

/**
 * An option without a `value` stands for no restriction.
 */
export type AssessFilterOption = { label: string; value?: number; key: string | number };

const filterHeader = [
  { label: '数据类型', key: 'type' },
  { label: '状态', key: 'status' },
  { label: '筛选', key: 'filter' },
];

/** Returns the filter options for assessments. For assessments with an appeal, the statuses are those of the appeal. */
export function useAssessFilterOptions(appealFlag?: boolean) {
  const dictionary = useDictionary();
  // Keeps only types whose code is below that of appeals, which drops the appeal type itself.
  const types = dictionary.BusinessTypeEnum.filter(({ value }) => Number(value) < BusinessTypeEnum.appeal);
  const statuses = appealFlag ? dictionary.AppealStatusEnum : dictionary.AssessStatusEnum;

  return {
    filterHeader,
    typesData: [{ label: '所有类型', key: 'TypeDataAll' }, ...types.map(toOption)] as AssessFilterOption[],
    statusData: [{ label: '所有状态', key: 'StatusDataAll' }, ...statuses.map(toOption)] as AssessFilterOption[],
  };
}

/**
 * Converts the code to a number for filtering, but keeps it unconverted as the key.
 */
const toOption = ({ label, value }: DictItem): AssessFilterOption => ({ label, value: Number(value), key: value });
