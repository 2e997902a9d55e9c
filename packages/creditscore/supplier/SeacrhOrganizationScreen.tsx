import { placeholder } from '@pelloq/navigation/placeholder';

export const SeacrhOrganizationScreen = placeholder('所属组织');
