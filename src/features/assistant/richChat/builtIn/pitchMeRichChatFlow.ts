import { rebrandColors } from '@/ui/tokens/colors';
import {
  AnimationAssets,
  AnimationDirection,
  ItemAlign,
  MessageTypes,
  type RichChatFlow,
} from '../flow/richChatFlow';
import { say } from './say';

/** Invites the user to record an idea for a side gig, and plays it back. */
export const pitchMeRichChatFlow: RichChatFlow = {
  entryNode: '0',
  nodes: {
    '0': [
      {
        type: MessageTypes.TITLE_GROUP,
        animation: 'fadeIn',
        renderDelay: 1000,
        renderDelayNextMessage: 2000,
        titles: [
          { text: "It's time!", color: rebrandColors.blue, direction: AnimationDirection.LEFT },
          {
            text: '#PitchFenu'.repeat(5),
            color: rebrandColors.jollyOrange,
            direction: AnimationDirection.RIGHT,
            isScrolling: true,
          },
        ],
      },
      {
        type: MessageTypes.IMAGE,
        align: ItemAlign.LEFT,
        renderDelay: 1200,
        renderDelayNextMessage: 1000,
        quickReplies: [],
        emoji: '💵',
        name: 'flyinMoney',
      },
      say("It's time!"),
      say('Pitch your side gig idea now.'),
      say('You could get $5000 from Fenu to make your dreams come true.', {
        buttons: [{ text: 'Pitch now', appRoute: 'PitchMeCameraScreen', onCompleteToNode: '1' }],
      }),
    ],
    '1': [
      { type: MessageTypes.ANIMATION_ASSET, name: AnimationAssets.AUBERGINE },
      { type: MessageTypes.LOCAL_VIDEO },
      {
        type: MessageTypes.TITLE_GROUP,
        animation: 'fadeIn',
        renderDelayNextMessage: 1000,
        titles: [
          {
            text: 'Submitted!',
            color: rebrandColors.blue,
            direction: AnimationDirection.LEFT,
            isScrolling: true,
          },
        ],
      },
      say('Well, that was an experience...'),
      say('Thanks for submitting your video!'),
      say("We'll be in touch", {
        quickReplies: [
          { text: 'Thanks!', finish: true },
          { text: 'Um... Can I do that again?', toNode: '0' },
        ],
      }),
    ],
  },
};
