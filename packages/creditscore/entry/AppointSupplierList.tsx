/*
 * Exports a placeholder with this title and loads no data.
 */
import { placeholder } from '@pelloq/navigation/placeholder';

export const AppointSupplierList = placeholder('新增履约');
