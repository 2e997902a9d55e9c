import { placeholder } from '@pelloq/navigation/placeholder';

export const AppointAddScreen = placeholder('新增履约');
