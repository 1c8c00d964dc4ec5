/*
 * Answers questions about things that are done on other screens, mostly with a short text and a
 * button that leads there. Some replies first look at the talk: whether a score is known, a wallet
 * is open, a bank is connected or there is a builder card. Others look at the words of the
 * question to choose between two texts. The answers only put replies together: no profile, budget
 * or bank link is changed by them.
 */
import { INVITATION_REWARD } from '../../../saving/earning/invitations';
import { ask, goTo, human, menu, next, onlyLooking, open, plural, type Tale, type Talk } from '../replies';
import { explainLimit } from './cardSettings';
import type { Topic } from './topic';

/**
 * Reached in two ways: from a question, where a note about mistakes in the report may come first,
 * and straight from the CREDIT_SCORE postback. The postback has no words to look at, so everything
 * here has to come from the talk.
 */
function creditScore(talk: Talk): Tale {
  const known = talk.creditScore();
  // Shared by both endings, so that somebody without a known score gets the same ways on. Where
  // there are two messages it’s spread into the last one, which keeps the buttons at the end.
  const ways = {
    buttons: [
      open('My credit score', 'goto_credit_score_tab'),
      goTo('What helps and hurts it', 'CreditReportModal'),
    ],
    quick_replies: [ask('What would a better score bring?')],
  };
  // Leaves before the score is taken apart, and names no number: the button is then the only way
  // to find out.
  if (!known) return { text: 'Your credit score has its own room. Knock before entering.', ...ways };
  const { score, change, reason, advice } = known;
  // Only the score is sure to be named. For 640 with a change of -12 it reads “Your credit score
  // is 640, down 12 points last month.”, and the reason follows if there is one. movedBy brings
  // its own comma, so an unknown change leaves “640.” without a gap. When there is no advice, the
  // second message falls back on a kind word, so it’s never empty.
  return [
    `Your credit score is ${score}${movedBy(change)}.${reason ? ` ${reason}` : ''}`,
    { text: advice ? `What would help: ${advice}` : 'Keep doing what you’re doing.', ...ways },
  ];
}

function movedBy(points?: number) {
  // Zero and a missing value both end up here but mean different things: 0 is a score that stayed
  // the same, while undefined is a change that isn’t known, and nothing must be claimed about it.
  if (!points) return points === 0 ? ', the same as last month' : '';
  // The direction is told in words, so the sign is taken off the number: -12 becomes “down 12
  // points”, not “down -12 points”.
  return `, ${points > 0 ? 'up' : 'down'} ${plural(Math.abs(points), 'point')} last month`;
}

/** Both are paid as soon as the link has brought somebody, if they have a wallet. */
function invitationMoney({ money, cash }: Talk): Tale {
  // The reward is kept in whole units while cash takes cents: a reward of 5 has to go in as 500.
  // Without the factor the text would promise a hundredth of it.
  const reward = cash(INVITATION_REWARD * 100);
  // The amount is the same in both texts; what differs is the next step. With a wallet the buttons
  // show where the money turns up and where the link is. Without one, the only button is the one
  // that opens it, because the reward waits for that.
  return money.wallet.isOpen
    ? {
        text: `Whoever signs up with your link gets ${reward}, and so do you. It’s called “Invitation” in your wallet.`,
        buttons: [goTo('My wallet', 'SaveScreen'), goTo('Get my link', 'ReferralsScreen')],
      }
    : {
        text: `It’s ${reward} for each of you, and yours waits for your wallet.`,
        buttons: [open('Open a wallet', '/wallet/setup')],
      };
}

/**
 * Somebody without accounts would find nothing on the accounts page, so they’re sent to connect a
 * bank instead. Used for questions about safety as well as about connections.
 */
const toBanks = ({ money }: Talk) =>
  money.accounts.length > 0 ? open('My accounts', '/accounts') : goTo('Connect my bank', 'BankConnect');

/** What the app does elsewhere: the assistant knows the way. */
export const app: Record<string, Topic> = {
  creditScore: {
    called: 'my credit score',
    examples: `
      credit report / is my credit good / hows my credit / credit / has my credit gone down / how bad is my credit
      how can i improve my credit / is my credit bad / my credit report / build credit / how do i repair my credit
    `,
    asked: [/\b(?:credit|my) (?:score|rating)\b/],
    // The note about mistakes comes first and the score follows in either case, so “there’s a
    // mistake in my credit report” gets both. For other questions the empty list adds no message.
    // Only the plain words are tested here, whichever example or pattern led to the topic.
    answer: (talk, { words }) => [
      /\b(?:dispute|errors?|mistakes?|wrong)\b/.test(words)
        ? 'I can’t correct a credit report. The bureau that wrote it can: tell them what’s wrong.'
        : [],
      creditScore(talk),
    ],
    postbacks: { CREDIT_SCORE: creditScore },
  },
  safe: {
    examples: `
      is this safe / how secure is this / can i trust you / do you sell my data / what do you do with my data
      can you take my money / privacy / security / is this app legit / is it safe to link my bank / are you a bank
      is fenu safe / is it safe to give you my bank login / how safe is my money / how do you protect my data
      what happens to my data / do you share my data / do you keep my password / do you have access to my money
      can anyone see my transactions / can hackers get in / are you trustworthy / are you regulated
      is my information private / whos behind this app / can you move money out of my account
      are my details secure with you / can hackers get my bank info from here / will you steal my money
      is this a scam app / do you take money without asking me / could you steal my details / is the money on my card mine / are you legit
    `,
    // The text is a promise and the same for everybody: it names savings, a plan and an advance as
    // all that money is taken for. Whatever else comes to take money has to be named here too, or
    // the sentence stops being true. Only the button depends on the talk: it leads to the
    // connected accounts, or to connecting a bank when there are none.
    answer: talk => ({
      text: 'I read your transactions, and take money only for what you’ve set up with me: savings, a plan, an advance. You can disconnect your bank whenever you like.',
      buttons: [toBanks(talk)],
      quick_replies: next('help'),
    }),
  },
  connect: {
    examples: `
      which accounts do you see / which banks are connected / are you connected to my bank / when did you last update
      add my credit card / why cant you see my other account / my transactions are missing / my balance is out of date
      why is my balance old / how often do you update my balance / how do i add my credit card / how do i reconnect
      link my savings / i changed banks / refresh / it keeps asking me to connect my bank / i dont have a bank account
      i have a new bank / i switched banks / my account is missing / my bank needs reconnecting
      my transactions arent updating / your data is old / unlink my account / my other account isnt showing up
      wheres my other bank / you only show one account / i want to hook up another bank
      my bank wants me to log in again
    `,
    // Tests the same thing as toBanks, and the two have to stay alike: otherwise the text could
    // speak of all your banks above a button that connects the first one.
    answer: talk => ({
      text:
        talk.money.accounts.length > 0
          ? 'All your banks live on one page: add one, wake one up, or show one the door.'
          : 'Two minutes and I’m all yours.',
      buttons: [toBanks(talk)],
    }),
  },
  payments: {
    examples: `
      can you send my _bill the _bill / can you move money to my savings / can you transfer _number to my sister
      pay my bill / pay the _bill / pay my credit card / pay my mum back / send _number to my brother / send money
      send money abroad / transfer money / move money / i want to pay my _bill now / how do i transfer money
      how do i pay a friend / wire money / transfer money to savings / pay my _bill for me / send _sum to sam
      make a payment / how do i move money to my savings / zelle my friend _number / venmo her _sum
      can i deposit a check / invest _number for me / invest money / split a purchase with my friend
    `,
    // One reply for every wish to send, pay or invest. Neither the amount nor the person in the
    // question is read, so nothing in the wording can set off a payment from here.
    answer: () => onlyLooking,
  },
  settings: {
    asked: [
      /\b(?:new|wrong) (?:address|email|last name|name|phone number|number)\b|\b(?:address|email|\w*name|number) (?:(?:has )?changed|is (?:old|out of date|wrong))\b/,
    ],
    examples: `
      settings / my profile / my details / i have moved house / notifications / log out / sign out
      change my main account / how do i sign out / i forgot my password / i moved / i got married and changed my name
      set a passcode / too many notifications / dark mode / i changed my email / i changed my number / i have moved
    `,
    // The pattern lists what has no switch, and those questions get no profile button, since it
    // would send people to look in vain. Everything else goes to the profile: “dark mode” gets the
    // apology, “i changed my email” the button. When one of these settings comes to the app, its
    // word has to leave the pattern, or the reply will go on denying it.
    answer: (_, { words }) =>
      /\b(?:app lock|currency|dark|face id|fingerprint|language|lock .*app|main account|touch id)\b/.test(
        words,
      )
        ? { text: 'There’s no switch for that in here, sorry. I’ve looked.', quick_replies: next('help') }
        : {
            text: 'That’s all in your profile. I’m not allowed to rearrange you myself.',
            buttons: [goTo('My profile', 'ProfileSettingsModal')],
          },
  },
  budget: {
    called: 'my budget',
    examples: `
      budget / my budget / whats my budget / how do budgets work / how do i budget / give me a budget / start budgeting
      budget for _thing / how much is left of my _thing budget / what should my budget be
      how much should i budget for _thing / limit my spending on _thing / my budget should be _sum
    `,
    // A limit may be meant for the card or for spending. Card holders who say “raise my limit”
    // hear about the card, while “limit my spending” stays with the budget, as do sentences with
    // “budget” or “week” in them. The check for those words is tied to the start on purpose:
    // without the ^ the search could begin behind “budget” and find “limit” after all. Without a
    // builder card it’s the budget every time.
    answer: (talk, { words }) =>
      // "Raise my limit"
      talk.money.builderCard && /^(?!.*\b(?:budget|spend\w*|week\w*)\b).*\blimit\b/.test(words)
        ? explainLimit(talk)
        : {
            text: 'The B word! Your budget lives one tab over. Meanwhile, I can tell you where you stand.',
            buttons: [goTo('My budget', 'BudgetBreakdownScreen')],
            quick_replies: next('spending', 'left'),
          },
  },
  invite: {
    examples: `
      share fenu / share the app / referral code / tell a friend / recommend you to a friend / can i bring a friend
      can i share this with my sister / how do i get a referral bonus / do i get something for inviting friends
      i want to tell my friends about you / i want to recommend you / my friend wants to join / my sister wants fenu too
      my invite link / earn by inviting / how can i get my mates on here
    `,
    // The link on that page is what counts: whoever comes without it brings nobody anything.
    answer: (_, { words }) => ({
      text: /\b(?:enter|put|redeem|type|use)\b/.test(words)
        ? 'There’s nowhere to type a code: who signs up with a friend’s link has used it. Yours is here.'
        : 'You’d introduce me to your friends? I’ll wear the good font.',
      buttons: [goTo('Get my link', 'ReferralsScreen')],
    }),
  },
  invited: {
    examples: `
      did my friend sign up / has my friend joined / did anybody use my link / who joined with my link
      did my invite work / where are my 5 dollars for the invite / when do i get my money for inviting a friend
      where is my referral bonus / i was invited where is my money / my friend used my link but i got nothing
    `,
    asked: [/\b(?:earn|get)\b.*\b(?:invit\w+|referring|if (?:an?|my) \w+ (?:joins|signs up))\b/],
    answer: invitationMoney,
  },
  /** What the profile's "Talk to us" says: it wants somebody to talk to, and only then a list of talents. */
  talkToUs: {
    examples: 'help / help please / talk to us',
    // Two messages in a fixed order: the person first and the menu after it, whose opening “Or”
    // only makes sense as the second choice.
    answer: () => [
      { text: 'Would you like a person? They’re a tap away.', buttons: [human] },
      menu('Or ask me. I’m good with these:'),
    ],
  },
  human: {
    examples: `
      wrong balance shown / can you call me / can i phone somebody / talk to someone / customer service
      customer support / contact support / support / agent / human / _bill number / how do i contact you
      i want to complain / complaint / the app isnt working / theres a mistake / that number is wrong
      your numbers are wrong / thats not right / that doesnt look right / that cant be right / i have a problem
      can i chat with someone / can i get a person / can somebody help me / is anybody there / is there somebody real
      i need support / give me a human / connect me to an agent / live chat / help desk / helpline / hotline
      email support / whats your email / open a support ticket / customer care / operator / representative
      is there a number i can ring
      who do i call about my account / is there a _bill number for fenu / where do i complain / file a complaint
      this is unacceptable / im not happy with your service / i have an issue / i have a question for support
      the screen is frozen / it wont let me go on / it keeps saying error
      all my goals vanished after the update / the app is slow / i cant log in on my new phone / i cant open my account / i cant get into the app
      something went wrong / i found a bug / the total is wrong / my balance is wrong here / could i speak to somebody
      get me your manager / put me through to someone / i cant read this / i cant cancel this / i cant change this
      i cant find my bills / i cant see my _thing / the text is cut off / it doesnt work / its not working
      im lost in this app / the app is driving me mad / it wont let me in / my code never arrives / i cant use this
      this is too hard to use / i cant hear the sounds / i cant take a photo / how do i make a complaint
      this app makes me want to scream / it died again
      it keeps asking me the same thing / this is impossible / why is it so slow / call me
    `,
    asked: [
      /\b(?:cant|wont|doesnt|unable)\b.*\b(?:log(?:ged)? ?in|sign(?:ed)? ?in|verif\w+|connect$)\b|\bverif\w+ (?:doesnt|isnt|wont)\b|\bcant get in$|\blocked out\b|\b(?:an|says|shows|the) error\b|\berror (?:code|message)\b/,
      /\b(?:didnt|dont|havent|never|not|resend|send)\b.*\b(?:get|got|receive\w*|me|new)\b.*\bcodes?\b|\bcodes?\b.*\b(?:didnt|doesnt|expired|hasnt|isnt|never|wont)\b/,
      /\bcant see (?:my|the)\b|\bcant find anything\b|\bit (?:crashed|froze|just spins)\b|\b(?:by|with) this(?: app| page)?$|\bcant (?:find|see|tell|work out) (?:how|where|my (?:accounts?|bank|bills|budget|goals?|transactions)|the way)\b|\b(?:dont|cant) understand .*\b(?:app|button|page|screen)\b|\b(?:dont|cant) (?:follow|get|understand) (?:(?:any|half|most|much) of )?(?:it|this|these)(?: at all)?$|\bwheres (?:everything|the (?:\w+ )?(?:button|menu|tab))\b|\b(?:get|give|need|want)\b.*\b(?:agent|human|representative)\b|\bwrong (?:amount|balance|date|total)\b|\bnothing (?:happens|loads|opens)\b|\b(?:button|menu|page|tab)\b.*\b(?:gone|missing)\b|\b(?:app|it|keeps?)\b.*\b(?:kick|lock|logg|sign|throw)(?:ed|ing|s)? (?:me )?out\b/,
      /\b(?:chat|speak|talk) (?:to|with) (?:an?|some|the|your)\b|\b(?:advance|transfer|withdrawal)\b.*\b(?:didnt|hasnt|isnt|never)\b.*\b(?:account|arrived?|came|come|here|landed)\b/,
      /\b(?:issue|problem|question|trouble) (?:about|with) (?:the|my|your) (?:account|advance|app|card|plan|wallet)\b/,
      /\b(?:cant|wont|doesnt|nothing|stuck|stays?|keeps?)\b.*\b(?:banner|button|camera|chat|font|form|load|menu|page|photo|picture|pop ?up|press|scan|screen|scroll|swipe|tap|text|type|upload|words?)\b/,
      /\b(?:everything|letters|text|writing)\b.*\b(?:small|tiny)\b|\boff (?:my|the) (?:page|screen)\b|\b(?:get|make) (?:it|this) (?:to )?work\b/,
      /\b(?:app|button|font|page|screen)\b.*\b(?:black|blank|confus\w+|dark(?! mode)|broken|crash\w*|died|doesnt|fr(?:ee|o)z\w*|hopeless|makes no sense|nothing|small|stays|stuck|tiny|white|wont)\b/,
    ],
    // The words aren’t looked at again, so every complaint that gets here ends with the same
    // button. That makes the patterns above the place for care: they’re broad, and a phrase meant
    // for another topic has to be kept out of them. “dark” is one such case: it counts as a broken
    // screen unless “mode” follows, because dark mode belongs to the settings. Likewise “connect”
    // counts only as the last word, so “i cant connect” fits there and “i cant connect my bank”
    // doesn’t.
    answer: () => ({ text: 'Some things need a person with a pulse. I’ll fetch one.', buttons: [human] }),
  },
  identity: {
    examples: `
      verify me / i want to verify my identity / prove who i am / verify my email / confirm my email address
      verify my phone number / what do you need to verify me / am i verified / upload my id / how do i verify my account
    `,
    // The first button hands the screen a flow and a stage along with its name, so these have to
    // match what that screen expects. The same reply goes to everybody, even to those who ask
    // whether they’re verified already: the talk isn’t consulted. The quick reply shows one
    // wording and passes on another, in small letters and without a question mark, like the
    // examples of the topics.
    answer: () => ({
      text: 'Let’s make sure that you’re you. It takes a minute, and your social security number.',
      buttons: [
        goTo('Confirm it’s me', 'KYCVerificationChecklistScreen', {
          flow: 'credit_builder_card',
          stage: 'kyc_check',
        }),
        goTo('My details', 'EditUserScreen'),
      ],
      quick_replies: [ask('Is my data safe?', 'is my data safe')],
    }),
  },
};
