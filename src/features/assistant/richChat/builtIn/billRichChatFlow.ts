/*
 * Holds a sample conversation as plain data: a table of nodes, each a list of messages played in
 * order. The path runs from '0' to '1', then by way of '2' or '3' to '4', where sorting the last
 * bill leads on to '5'; '2' and '5' can also go back to '1'. The summary in '5' relies on the
 * swipes made in '4', the one node that leads to it. The texts repeat figures from the bills,
 * 10.99 + 15.99 + 45 + 14.98 = 86.96 for 4 bills, so both must change together.
 */
import type { Bill } from '@/features/money/bills/billRecord';
import { rebrandColors } from '@/ui/tokens/colors';
import {
  AnimationAssets,
  AnimationDirection,
  ImageTransitions,
  ItemAlign,
  MessageTypes,
  type RichChatFlow,
} from '../flow/richChatFlow';
import { say } from './say';

/**
 * Makes a monthly bill from the few fields that differ. The shown amount is derived, so it can't
 * drift from the number: 45 becomes '$45.00'. The id doubles as the name of the icon file,
 * 'sample-gym' giving 'sample-gym.png', so a new id needs a picture of that name. Dates are
 * written as year, month, day.
 */
const bill = (id: string, description: string, amount: number, nextPaymentExpected: string): Bill => ({
  id,
  description,
  amount,
  displayAmount: `$${amount.toFixed(2)}`,
  nextPaymentExpected,
  schedule: 'monthly',
  icon: `https://assets.fenu.app/bills/${id}.png`,
});

/** What developers look at to see a flow about bills. */
export const billRichChatFlow: RichChatFlow = {
  entryNode: '0',
  nodes: {
    '0': [
      {
        type: MessageTypes.SCROLLING_TITLE,
        renderDelay: 0,
        text: 'Bills',
        backgroundColor: rebrandColors.naughtyNavy,
      },
      {
        type: MessageTypes.IMAGE,
        renderDelay: 1200,
        renderDelayNextMessage: 1000,
        name: 'dollar_bill',
        emoji: '🧾',
      },
      {
        type: MessageTypes.IMAGE,
        name: 'flyinMoney',
        align: ItemAlign.RIGHT,
        imageTransition: ImageTransitions.TILE,
      },
      say('Your bills are having a party before payday.', {
        quickReplies: [{ text: 'Who’s invited?', toNode: '1' }],
      }),
    ],
    '1': [
      {
        type: MessageTypes.TITLE_GROUP,
        renderDelayNextMessage: 2000,
        titles: [
          { text: '4 bills', color: rebrandColors.blue, direction: AnimationDirection.LEFT },
          { text: 'before payday', color: rebrandColors.jollyOrange, direction: AnimationDirection.RIGHT },
        ],
      },
      { type: MessageTypes.ANIMATION_ASSET, name: AnimationAssets.EYE, animationDelay: 2000 },
      say('They come to $86.96 together.', {
        quickReplies: [
          { text: 'Anything I can drop?', toNode: '2' },
          { text: 'I can take it', toNode: '3' },
        ],
      }),
    ],
    '2': [
      say('That’s the spirit.', {
        quickReplies: [
          { text: 'Show me', toNode: '4' },
          { text: 'Say that again?', toNode: '1' },
        ],
      }),
    ],
    '3': [
      { type: MessageTypes.ANIMATION_ASSET, name: AnimationAssets.AUBERGINE },
      say('Big words. Let’s see if you mean them.', { quickReplies: [{ text: 'Try me', toNode: '4' }] }),
    ],
    '4': [
      say('Swipe right to keep a bill', {
        backgroundColor: rebrandColors.blue,
        textColor: rebrandColors.white,
      }),
      say('Swipe left to drop it', { backgroundColor: rebrandColors.red, textColor: rebrandColors.white }),
      {
        type: MessageTypes.BILL_ZWIDDLE,
        onCompleteToNode: '5',
        bills: [
          bill('sample-music', 'Music', 10.99, '2022-03-04'),
          bill('sample-films', 'Films', 15.99, '2022-03-09'),
          bill('sample-gym', 'Gym', 45, '2022-03-11'),
          bill('sample-games', 'Games', 14.98, '2022-03-15'),
        ],
      },
    ],
    '5': [
      say('This is what you’d save:'),
      { type: MessageTypes.BILL_ZWIDDLE_SUMMARY },
      say('Not bad for a few swipes.', {
        quickReplies: [
          { text: 'home 🏡', finish: true },
          { text: 'back to beginning', toNode: '1' },
        ],
      }),
    ],
  },
};
