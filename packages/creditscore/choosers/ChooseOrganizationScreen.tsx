import { placeholder } from '@pelloq/navigation/placeholder';

export const ChooseOrganizationScreen = placeholder('选择组织');
