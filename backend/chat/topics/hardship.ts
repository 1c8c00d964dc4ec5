/*
 * Recognises messages about losing a home, a job or the means to pay, and messages about the
 * stress that goes with them, and answers both without jokes. Each topic pairs regular expressions
 * in `asked` with an `answer` that builds the messages. The first topic picks a free adviser by
 * the person's country, while the second offers a human and one small step. The patterns have no
 * case flag and spell words such as "cant" and "im", so they count on lowercase text with the
 * apostrophes already gone.
 */
import { ask, type Button, human, type Talk } from '../replies';
import type { Topic } from './topic';

/** Who knows what help there is near by. */
const advisers: Record<'US' | 'GB', { text: string; button: Button }> = {
  US: {
    text: '211 is a free call, and they know who helps with rent, food and bills near you.',
    button: { text: 'Call 211', type: 'deeplink', url: 'tel:211' },
  },
  GB: {
    text: 'Citizens Advice is free, and they know who helps with rent, food and bills near you.',
    button: { text: 'Call 0800 144 8848', type: 'deeplink', url: 'tel:08001448848' },
  },
};

/**
 * These replies go under the last hardship message. The phrase "left until payday" is worded to
 * hit the `left` patterns in left.ts, so a change here has to keep matching there.
 */
const nextStep = [
  ask('Upcoming bills', 'bills'),
  ask('What’s left?', 'left until payday'),
  ask('Talk to a human'),
];

/**
 * Alternatives for the two `new RegExp` patterns below, which wrap them in a group between word
 * boundaries. The backslash in `electric\\w*` is doubled because this is a plain string. Adding a
 * word widens both patterns: "cant pay my rent" matches the first, and "not enough money for food"
 * the second.
 */
const needs =
  'rent|mortgage|bills?|food|eat|groceries|heating|heat|electric\\w*|gas|power|water|medicine|meds|medication|prescriptions?|diapers|nappies|formula|kids?|children|family|baby|live|debts?|loans?|payments?|lights|anything|ends|living|school|dentist|doctor|minimum';

/**
 * Several patterns open with a negative lookahead to let ordinary questions pass. "why cant i pay"
 * is kept out of the pattern for not being able to pay, "am i late on rent" out of the one for
 * missed payments, and "how do i eat out" out of the one for hunger. Removing a lookahead would
 * give such questions this grave answer. The topics can overlap: "drowning in debt" fits a pattern
 * in both.
 */
export const hardship: Record<string, Topic> = {
  hardship: {
    asked: [
      /\b(?:evict\w*|homeless|foreclos\w*|repossess\w*|bailiffs?|bankrupt\w*|arrears|redundant|redundancy|unemployed|laid off|garnish\w*|debt collectors?|collection agency|food ?bank|insolven\w*|furloughed)\b/,
      /\b(?:kick|throw)(?:ed|ing|n)? (?:me|us) out\b|\b(?:thrown|kicked) out\b|\bnowhere to (?:live|go|sleep|stay)\b|\bon the streets?\b|\b(?:lose|losing|lost) (?:my|our|the) (?:home|house|flat|apartment|job|work)\b|\bwants? (?:me|us) out\b|\bdays to (?:get out|leave|move out)\b/,
      /\b(?:got|been|was|getting) (?:fired|sacked|the sack|let go)\b|\bout of (?:a job|work)\b|\b(?:taking|take|took) (?:my|our|the) (?:house|home|flat)\b|\bowe\b.*\bmonths?\b.*\brent\b|\bhours (?:were|got|have been|are being) cut\b|\blost (?:his|her|their) job\b|\bbeing sued\b/,
      new RegExp(
        `\\bcant (?:even )?(?:pay|cover|make|afford|feed|buy|keep|heat|put|meet|manage|provide)\\b.*\\b(?:${needs})\\b`,
      ),
      /^(?!why|where).*\bcant (?:\w+ )?pay\b|\bdont have (?:it|the money|the rent|enough)$|\bnothing (?:left )?(?:until|till)\b|\bno food\b/,
      new RegExp(
        `\\b(?:no|not enough|havent got|dont have|without|out of|nothing)\\b.*\\b(?:money|cash|enough|left|funds|food)\\b.*\\b(?:for|to|left)\\b.*\\b(?:${needs})\\b`,
      ),
      /^(?:help )?(?:(?:i|we) (?:have |have got |got )?)?(?:no|0) (?:money|cash)(?: left| at all)?$|^(?!.*\b(?:will|when|if|going to)\b).*\b(?:i|we) (?:have )?(?:ran|run) out of (?:money|cash|food)\b|\bi have nothing(?: left)?$/,
      /^(?!am i).*\b(?:late|behind) (?:on|with)\b.*\b(?:rent|mortgage|bills?|payments?|loan|debts?)\b|\bmissed (?:my|the|a|our|another) (?:\w+ )?(?:rent|mortgage|bill|payment|loan)\b/,
      /\b(?:they|company|theyre|going to|about to|will|being|was|got|been)\b.*\b(?:cut|shut|turn|switch|disconnect)\w*\b.*\boff\b|\bcut off\b|\b(?:landlord|served|eviction)\b.*\bnotice\b/,
      /\b(?:hungry|starving|havent eaten|nothing to eat)\b|\bhow (?:am|are|will|do) (?:i|we) (?:supposed to |going to )?(?:eat|feed|live|survive)\b(?! out)/,
      /\b(?:drowning|buried|sinking|up to my (?:neck|ears|eyes)) in debts?\b|\bhelp (?:with|paying|to pay|me pay) (?:my |the )?(?:rent|mortgage|bills?|debts?)\b/,
    ],
    // Sympathy comes first, then the adviser with a button to call, then advice to speak to
    // creditors early.
    answer: talk => {
      // The lookup has no fallback, so a new country needs its own entry in `advisers` before a
      // person can have it.
      const { text, button } = advisers[talk.money.person.country];
      return [
        { text: `I’m sorry, ${talk.name}. That’s a lot to carry, and it says nothing about you.` },
        { text: `You don’t have to solve it alone. ${text}`, buttons: [button] },
        {
          text: 'It also helps to tell whoever you owe before the day comes: many will agree to wait, or to smaller steps.',
          quick_replies: nextStep,
        },
      ];
    },
  },
  worry: {
    asked: [
      /^(?!(?:dont|no) worr).*\b(?:stress\w*|anxi\w+|scared|afraid|terrified|frightened|panic\w*|freak\w* out|depress\w+|cry|crying|drowning|overwhelm\w*|ashamed|embarrass\w*|guilty|miserable|desperate|struggling|heartbroken|lonely|screwed|worr(?:y|ied|ies|ying))\b/,
      /\bcant (?:sleep|cope|breathe)\b|\bnot coping\b|\blosing sleep\b|\bup at night\b|\bfeel(?:ing)? (?:so |really |very )?(?:sick|awful|terrible|bad|sad|down|horrible|low|lost|stupid|useless|worthless|trapped|alone|empty|numb|like (?:a failure|crying|shit))\b|\bim (?:so |really |very |just )?(?:sad|upset|a mess|lost)\b|\bhate my life\b|\btoo much (?:right now|for me)\b/,
      /\bim (?:in )?(?:so much |a lot of |deep |serious |big |massive )?(?:in )?(?:debt|trouble)\b|\b(?:im|we are|were) (?:so |always |completely |totally |really |dead |flat )?(?:broke|skint|poor|penniless)\b|\bkilling me\b|\b(?:finances|life) (?:are|is) a (?:mess|disaster)\b/,
      /\b(?:died|passed away|funeral|divorc\w*|cancer|hospital|bereav\w*|broke up|split up)\b|\b(?:bad|terrible|awful|rough|hard|horrible) (?:day|week|time|month)\b/,
    ],
    // Needs just the name, so unlike the hardship answer it does not depend on the country. It
    // leads towards what must be paid before payday.
    answer: ({ name }: Talk) => [
      {
        text: `That sounds heavy, ${name}. Money worries are horrible, and very common. You’re not bad at this.`,
      },
      {
        text: 'One small step: let’s see what has to be paid before payday. The rest can wait.',
        buttons: [human],
        quick_replies: [ask('Show me', 'left until payday'), ask('Upcoming bills', 'bills')],
      },
    ],
  },
};
