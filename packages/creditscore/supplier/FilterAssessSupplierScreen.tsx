import { placeholder } from '@pelloq/navigation/placeholder';

export const FilterAssessSupplierScreen = placeholder('评价筛选');
