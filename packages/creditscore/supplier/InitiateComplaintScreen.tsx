import { placeholder } from '@pelloq/navigation/placeholder';

export const InitiateComplaintScreen = placeholder('发起申诉');
