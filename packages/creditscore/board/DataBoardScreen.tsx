import { placeholder } from '@pelloq/navigation/placeholder';

export const DataBoardScreen = placeholder('数据看板');
