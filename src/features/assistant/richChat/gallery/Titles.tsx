/*
 * Shows the two kinds of animated titles in the gallery. The outer view measures its own width on
 * layout and hands it to TitleGroup as contentWidth, while the scrolling titles get nothing but
 * their text, colours and picture.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDirection, type FlowTitle } from '../flow/richChatFlow';
import { ScrollingTitle } from '../titles/ScrollingTitle';
import { TitleGroup } from '../titles/TitleGroup';
import { Replay } from './Replay';

const { LEFT, RIGHT } = AnimationDirection;
/**
 * The sides alternate, and the last title is the long one, marked as scrolling.
 */
const titles: FlowTitle[] = [
  { text: 'Three', color: rebrandColors.blue, direction: LEFT },
  { text: 'spendiest days', color: rebrandColors.redTint1, direction: RIGHT },
  { text: 'of them all and then some more', color: rebrandColors.green, direction: LEFT, isScrolling: true },
];

export default function Titles() {
  // It is 0 until the first layout. Since it is kept above the Replays, pressing Again doesn't
  // lose it, and the new take starts with the measured width.
  const [contentWidth, setContentWidth] = useState(0);
  return (
    <View onLayout={({ nativeEvent }) => setContentWidth(nativeEvent.layout.width)} style={{ gap: 40 }}>
      <Replay name="TitleGroup" note="From the left, from the right, too long for its line">
        <TitleGroup animateIn titles={titles} additionalParams={{ contentWidth }} />
      </Replay>
      <Replay name="ScrollingTitle" note="Outlined, filled">
        <ScrollingTitle
          text="Bills"
          image={ImageName.DOLLAR_BILL}
          backgroundColor={rebrandColors.naughtyNavy}
          strokeColor={rebrandColors.white}
        />
        <ScrollingTitle
          text="Coffee"
          backgroundColor={rebrandColors.jollyOrange}
          textColor={rebrandColors.white}
        />
      </Replay>
    </View>
  );
}
