/*
 * Exports a placeholder with this title and loads no data.
 */
import { placeholder } from '@pelloq/navigation/placeholder';

export const CreditSupplierList = placeholder('新增信用');
