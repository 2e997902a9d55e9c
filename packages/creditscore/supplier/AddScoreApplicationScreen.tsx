import { placeholder } from '@pelloq/navigation/placeholder';

export const AddScoreApplicationScreen = placeholder('加分申请');
