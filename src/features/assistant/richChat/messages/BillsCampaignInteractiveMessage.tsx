/*
 * Fades in one picture, picked at random from a fixed list, across nearly the whole window.
 */
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Moving } from '@/ui/animation/Moving';
import { Image } from '@/ui/pictures/Image';
import { AnimationDurations } from '@/ui/tokens/durations';
import { pickOf } from '../chance';
import { messageStyles } from './messageStyles';

const pictures = [
  'billsBetMyself',
  'billsDidThing',
  'billsDoingIt',
  'billsDontDefine',
  'billsInCheck',
  'billsLookOut',
] as const;

/** Praise for somebody who has their bills under control. */
export default function BillsCampaignInteractiveMessage() {
  const width = useWindowDimensions().width - 20;
  // Picked in the initialiser, so that the picture stays the same through later renders. A new
  // mount picks again.
  const [name] = useState(() => pickOf(pictures));
  // The height keeps the proportion of 341 to 198: a window 361 wide gives 341 by 198.
  return (
    <Moving motion="fadeIn" delay={AnimationDurations.short} style={messageStyles.wholeRow}>
      <Image name={name} width={width} height={(width * 198) / 341} />
    </Moving>
  );
}
