import { placeholder } from '@pelloq/navigation/placeholder';

export const VideoScreen = placeholder('视频');
