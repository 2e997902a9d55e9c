export { GlobalItemRow, type GlobalItemRowProps } from './GlobalItemRow';
export { TitleValueRow, type TitleValueRowProps } from './TitleValueRow';
