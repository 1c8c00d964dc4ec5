import type { ViewStyle } from 'react-native';
import { styleConstants } from '@/ui/tokens/sharedStyles';
import { ChatMessagePosition, IChatMessageUser } from '../../chatMessage';

const { SINGLE, TOP, BOTTOM } = ChatMessagePosition;
const ROUND = styleConstants.bubbleRadius;

type Place = { user: IChatMessageUser; position?: ChatMessagePosition };

/** On the speaker's side, only the outer corners of a cluster are round, and its last word points to the speaker. */
export function getMessagePositionStyles({ user, position = SINGLE }: Place): ViewStyle {
  const upper = position === SINGLE || position === TOP ? ROUND : 0;
  const lower = position === BOTTOM ? ROUND : 0;
  return user === IChatMessageUser.USER
    ? { borderTopRightRadius: upper, borderBottomRightRadius: lower }
    : { borderTopLeftRadius: upper, borderBottomLeftRadius: lower };
}
