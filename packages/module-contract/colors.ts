import { createAppColors } from '@pelloq/look';

export const Colors = createAppColors('#FF7700');

/** Colors of the tables in the HTML texts that purchasers write about a contract. */
export const TableColors = { border: '#C6C6C6', head: '#DDEEFF', evenRow: '#F8F8F8' };
