import { placeholder } from '@pelloq/navigation/placeholder';

export const OMBRISKHomeScreen = placeholder('Ombrisk');
