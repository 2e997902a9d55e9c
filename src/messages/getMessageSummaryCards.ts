/*
 * Turns the open to-do count and the unread message count into the fixed set of cards for the
 * message summary. The counts end up on the `pending` and `message` cards, while the other two
 * cards carry constants.
 */
import { Colors, LightBackgroundColors } from '@pelloq/look';
import { colorToRGBA } from '@pelloq/ui-kit/tag';
import type { ImageSourcePropType } from 'react-native';
import { Images } from '../images';
import type { MessageCardKey } from './counts';

export type MessageSummaryItem = {
  key: MessageCardKey;
  name: string;
  /** Number shown on the card. Hidden if it is negative. */
  count?: number;
  icon: ImageSourcePropType;
  backgroundColor: string;
  borderColor: string;
};

export const getMessageSummaryCards = (todos?: number, messages?: number): MessageSummaryItem[] => [
  {
    key: 'pending',
    name: '我的待办',
    count: todos,
    icon: Images.ic_pending,
    backgroundColor: LightBackgroundColors.blue,
    borderColor: colorToRGBA(Colors.PrimaryColor, 0.5),
  },
  {
    key: 'done',
    name: '我的已办',
    count: -1,
    icon: Images.ic_done,
    backgroundColor: LightBackgroundColors.orange,
    borderColor: 'rgba(255, 153, 40, 0.50)',
  },
  {
    key: 'warning',
    name: '我的预警',
    count: 0,
    icon: Images.ic_warning,
    backgroundColor: LightBackgroundColors.red,
    borderColor: 'rgba(255, 119, 84, 0.50)',
  },
  {
    key: 'message',
    name: '我的消息',
    count: messages,
    icon: Images.ic_message,
    backgroundColor: LightBackgroundColors.green,
    borderColor: 'rgba(78, 179, 115, 0.50)',
  },
];
