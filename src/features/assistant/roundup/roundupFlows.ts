/*
 * Writes the roundup's conversations as graphs of messages. Each flow starts at its `entryNode`; a
 * node's messages lead on by a reply, a completed step or a `toNode` of their own, until a reply
 * with `finish` ends the flow. Node names count only within their own flow. The functions keep no
 * state: they put the given data into the texts and, for the overall result, choose the branch.
 */
import { say } from '@/features/assistant/richChat/builtIn/say';
import {
  AnimationAssets,
  AnimationDirection,
  headingColors,
  MessageTypes,
  type RichChatFlow,
} from '@/features/assistant/richChat/flow/richChatFlow';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Outcomes } from './roundupEnums';

const { immediate, normal, buttonToggle } = AnimationDurations;

/**
 * All the replies lead to the same node, so the choice changes only what the user says: `goTo('5',
 * a, b)` offers two texts, and both go to '5'.
 */
const goTo = (toNode: string, ...texts: string[]) => ({
  quickReplies: texts.map(text => ({ text, toNode })),
});
/**
 * The only way out of a flow. Every branch has to reach one of these, or the conversation has no
 * end.
 */
const finish = (text: string) => ({ quickReplies: [{ text, finish: true }] });

/** What the story is about. */
export const getIntroFlow = (outcome: string, firstName: string): RichChatFlow => ({
  entryNode: '0',
  nodes: {
    '0': [
      {
        type: MessageTypes.ROUNDUP_INTRO,
        // Once its ground has come in
        renderDelay: normal,
        introOptions: {
          animatesOutTitle: "Let's put",
          title: 'your budget',
          loopingTitle: 'on Rewind',
          outcome,
        },
        toNode: '1',
      },
    ],
    '1': [
      say('Look back at your total spends, thriftiest day and your big 3', {
        backgroundColor: headingColors[outcome],
        textColor: rebrandColors.black,
      }),
      say('We all enjoy the benefit of hindsight'),
      say(`Right, ${firstName}...?`, finish('put this thing in reverse 🕹')),
    ],
  },
});

/** Amounts and times as the backend words them. */
export type OverallData = {
  /**
   * Chooses the branch and the colour of the first title.
   */
  outcome: string;
  firstName: string;
  spentAmount: string;
  /**
   * Follows "In the", so it has to read on from there, without an article of its own.
   */
  spentTimePeriod: string;
  /**
   * The text around it says "over" or "under", so this is the bare difference, with no sign.
   */
  limitDifference: string;
  spendingLimit: string;
};

/** How the budget ended. */
export function getOverallFlow(data: OverallData): RichChatFlow {
  const { outcome, firstName, spentAmount, spentTimePeriod, limitDifference, spendingLimit } = data;
  // A budget that went over runs 0, 1, 3, 5; any other outcome runs 0, 2, 4. The branch is taken
  // by the last message of node '0', with no reply from the user. Both replies in '3' lead to '5'.
  return {
    entryNode: '0',
    nodes: {
      '0': [
        {
          type: MessageTypes.ANIMATION_ASSET,
          name: AnimationAssets.TENTACLE_NECKLACE,
          animationDelay: buttonToggle,
          renderDelay: immediate,
        },
        {
          type: MessageTypes.TITLE_GROUP,
          titles: [
            {
              text: `You spent ${spentAmount}`,
              color: headingColors[outcome],
              direction: AnimationDirection.LEFT,
            },
            {
              text: `In the ${spentTimePeriod}`,
              color: rebrandColors.blueTint3,
              direction: AnimationDirection.RIGHT,
            },
          ],
        },
        {
          type: MessageTypes.ANIMATION_ASSET,
          name: AnimationAssets.TENTACLE_CUP,
          renderDelay: normal,
          toNode: outcome === Outcomes.OVER_BUDGET ? '1' : '2',
        },
      ],
      '1': [say(`Rip your budget ${firstName}`, goTo('3', 'it never stood a chance'))],
      '2': [say('You were underbudget – ha, nice', goTo('4', 'I’m pretty great 👑'))],
      '3': [
        say(
          `You were ${limitDifference} over your ${spendingLimit} spend limit 👀`,
          goTo('5', '*screams into pillow*\uFE0F', '*eats pillow*\uFE0F'),
        ),
      ],
      '4': [
        say('Proud of your restraint ❤\uFE0F'),
        say(
          `You were ${limitDifference} under your ${spendingLimit} spending limit, you hero`,
          finish('hurts being this right\uFE0F ✨'),
        ),
      ],
      '5': [
        say('Um... okay...'),
        say('Ready to sink further down the rabbit hole?🃏', finish('hop to it 🐇')),
      ],
    },
  };
}

/**
 * Needs no data, so this end can be told even if the backend sends nothing but the section's name.
 */
export const getOutroFlow = (): RichChatFlow => ({
  entryNode: '0',
  nodes: {
    '0': [
      say('That’s it for your budget rewind this time 🎬'),
      say('On a scale of 0 - tax return how much did you hate that?'),
      say('Lol k but if so, let’s look at your budget 👇', finish('I need to fix it 💀')),
    ],
  },
});

export type OutroBillsData = {
  /**
   * Spoken only on the way through the adjustment of the bills, in nodes '3' and '5'.
   */
  firstName: string;
  /** The bills ahead, listed in one text. */
  billStrings: string;
  /** Without the currency. */
  leftOverAmount: string;
  /**
   * Without the currency too: the text puts the `<user_currency>` marker in front of both amounts,
   * so a symbol in here would show up twice.
   */
  paycheckAmount: string;
  /** Of the coming budget. */
  days: number;
};

/** An end that plans the next budget: its bills are looked through, and it gets a limit. */
export function getOutroBillsFlow(data: OutroBillsData): RichChatFlow {
  const { firstName, billStrings, leftOverAmount, paycheckAmount, days } = data;
  // Runs 0, 1, 2, 4, 6 if the bills are right. "No, adjust" takes the detour 3, 5 and joins again
  // at '2'. Nodes '3' and '4' have no quick replies: they go on once the bills screen or the
  // spending limit is completed, so their `onCompleteToNode` must name an existing node.
  return {
    entryNode: '0',
    nodes: {
      '0': [say('That’s it for your budget rewind this month 🎬 ', goTo('1', 'budget + me = bff ❤\uFE0F'))],
      '1': [
        say('Exactly ✨'),
        say('Before class is dismissed, let’s plan ahead...'),
        say(billStrings),
        say('High five me if that looks accurate ✋', {
          quickReplies: [
            { text: 'yep ✋', toNode: '2' },
            { text: 'no, adjust 🔎', toNode: '3' },
          ],
        }),
      ],
      '2': [
        say(
          `Perfect, that leaves you with <user_currency>${leftOverAmount} leftover from your <user_currency>${paycheckAmount} paycheck 💰👀`,
        ),
        say('What’s the plan for this?', goTo('4', 'chillin’ in my bank 🏝', 'splash that cash ☠\uFE0F')),
      ],
      '3': [
        say(`Ok, ${firstName}. Let’s take a quick look.`, {
          buttons: [{ text: 'Check now', appRoute: 'BudgetBillsOverviewScreen', onCompleteToNode: '5' }],
        }),
      ],
      '4': [
        say('Noted, let’s get a spend limit set!'),
        { type: MessageTypes.SPENDING_LIMIT, days, onCompleteToNode: '6' },
      ],
      '5': [say(`Nice one, ${firstName}. I’ve just updated that for you.`, { toNode: '2' })],
      '6': [
        say('Magic, that’s all set for you. ✨'),
        say('I’ll keep you posted when your next budget rewind arrives'),
        say('Hint: it’ll happen next payday 👀 '),
        say('In the meantime, spend wisely 👋', finish("I'm on it 💃")),
      ],
    },
  };
}
