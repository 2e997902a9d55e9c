import { placeholder } from '@pelloq/navigation/placeholder';

export const FilterWarningSupplierScreen = placeholder('预警筛选');
