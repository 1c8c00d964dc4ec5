import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isMotion, Moving } from '@/ui/animation/Moving';
import { AnimationDurations } from '@/ui/tokens/durations';
import { MessageTypes, type RichChatFlowMessage } from './richChatFlow';

/** Some illustrations reach over the words before them. */
const pictures: MessageTypes[] = [MessageTypes.IMAGE, MessageTypes.ANIMATION_ASSET];

type Props = { message: RichChatFlowMessage; children: ReactNode };

/** Has a message come in. Where pictures and others overlap, the others lie on top. */
export function RichChatMessageWrapper({ message, children }: Props) {
  const { type, animation } = message;
  const style = pictures.includes(type) ? styles.picture : styles.other;
  if (animation === false) return <View style={style}>{children}</View>;
  return (
    <Moving
      motion={isMotion(animation) ? animation : 'fadeInUp'}
      duration={AnimationDurations.long}
      style={style}
    >
      {children}
    </Moving>
  );
}

const styles = StyleSheet.create({ picture: { zIndex: 0 }, other: { zIndex: 1 } });
