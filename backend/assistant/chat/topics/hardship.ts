import { human } from '../replies';
import { besideThem, call, withLines } from './crisis';
import type { Topic } from './topic';

const ofMoney =
  /\b(?:afford|balance|bank|bills?|broke|card|cash|debts?|financ\w+|loan|money|mortgage|ow(?:e|ing)|paid|pay\w*|rent|savings?|sp[ea]n[dt]\w*)\b/;

export const hardship: Record<string, Topic> = {
  hardship: {
    examples: `
      im being evicted / my landlord is kicking me out / my landlord changed the locks / theyre kicking me out
      theyre throwing me out of my flat / im about to lose my home / im homeless / i have nowhere to live
      i have nowhere to go / i cant pay _bill / i cant pay the bills / i cant afford to live
      i dont have enough for _thing / i have no money for _thing / i have no money / i have nothing left
      i ran out of money / i missed my _bill / im behind on my bills / im hungry and have no money / i havent eaten
      i cant feed my kids / cant feed my baby
      i lost my job / i got fired / i got laid off / i was made redundant / im unemployed / my hours were cut
      my partner lost their job / theyre shutting off my _bill / they turned off my _bill / theyre repossessing my car
      debt collectors / the bailiffs are coming / im being sued for debt / im going bankrupt
      should i file for bankruptcy / foreclosure / my wages are being garnished / im drowning in debt
      im buried in debt / im sinking in debt / i need help paying _bill / help paying my bills
      i got an eviction letter / i got a letter from my landlord saying i have to leave / my landlord gave me notice
      we have to be out _ahead / im sleeping in my car / im couch surfing / im losing my apartment
      i dont know how ill eat _time / i dont know how to feed my family / how will i pay _bill
      how am i going to pay all this / how am i supposed to pay for this / i cant come up with the _bill
      i cant cover the mortgage / im short on _bill / i wont make _bill / i missed a payment
      theres nothing left for _thing / no money for _thing / theres nothing in the fridge and no money
      im skipping _thing / my kids are hungry / where can i get free _thing / i need a _thing bank / i cant buy nappies
      i cant afford the doctor / my boss let me go / they let me go _past / i got sacked / i lost my income
      my contract ended and i have no work / i cant find a job / i cant find work / my benefits stopped
      my payments from the government stopped / im sick and cant work / im off work sick without pay
      my husband lost his job / my business failed / i owe back _bill / i owe _number months of _bill / im in arrears
      i defaulted on my loan / the bank wants my house / they want to take my car / they took my car
      collectors call me every day / i cant pay child support / the irs is after me
      they are taking me to court over debt / a collector keeps calling / collectors are harassing me
      my _bill is about to be shut off / my _bill was cut off / final notice for my bill / i got a final demand
      my debts are out of control / i have more debt than i can pay / i cant get out of debt / im insolvent
      i need emergency help with _bill / is there any help with bills / who can help me pay my _bill
      are there grants for _bill / what happens if i miss a payment / i have zero dollars / i have _sum to last _time
      i have nothing to live on / im flat out of cash and _bill is due / _bill is _ahead and im broke
      theyve shut off our _bill / theyve cut my water / the sheriff is coming / lost my job _past what now
      i lost my job and dont know what to do / my wife lost her job / im starving / i cant pay anything / i cant pay
      i cant pay this / i cant afford this anymore / i cant afford my life / what if i cant pay
      we might lose the house / the landlord gave us _number days to get out / theres cant cover _bill _time
      i cant keep the lights on / got the sack _past / were about to be on the street
      collection agency wont leave me alone / how am i supposed to eat _time / my _bill will be disconnected _ahead
      my _bill will be disconnected / they will disconnect my _bill / they are disconnecting my _bill
      i have been dismissed / my employment was terminated / i was let go / i lost my position / no _thing _ahead
      no _thing left / no _bill money / im in financial difficulty / im in serious financial trouble
      i owe the payday lender more than i earn / i owe more than i earn / im stuck in payday loans
      the loan shark wants his money / hospital bills are crushing me / my medical debt is too much
      my debts are _thing my pay / the _bill company is cutting us off / im out of money / theyre taking our home away
    `,
    asked: [
      /\b(?:baby|children|kids?)\b.*\btheres (?:only )?(?:\$\d+|nothing) left\b|\bkids and (?:only )?\$\d+$|\b(?:baby|children|kids?)\b.*\bhungry\b|\bcant (?:keep|put|turn) the \w+ on\b/,
      /\b(?:havent eaten(?! out)|evict\w*|make ends meet|im (?:\w+ )*behind (?:on|with)|cant keep up with|drowning in (?:\w+ )*debt|(?:have run|ran) out of money|homeless|bailiffs?|collectors|foreclos\w*|repossess\w*|bankrupt(?! (?:me|us)\b)\w*|food ?bank|redundant|laid off|fired|starving(?!.*\b(?:order|_thing)\b)|cant (?:\w+ )?(?:pay|afford|cover|make) (?:\w+ )?(?:rent|mortgage|bills?|food|insulin|medic\w+|meds)|sleeping rough)\b/,
    ],
    next: ['bills', 'left', 'human'],
    answer: withLines(({ advice }, name) => [
      `I’m sorry, ${name}. That’s a lot to carry, and it says nothing about you.`,
      {
        text: `You don’t have to solve it alone. ${advice.about}, and they know who helps with rent, food and bills near you.`,
        buttons: [call(advice)],
      },
      'It also helps to tell whoever you owe before the day comes: many will agree to wait, or to smaller steps.',
    ]),
  },
  worry: {
    examples: `
      i cry every time i open the app / money is eating me up / im stressed / im worried / im scared / im anxious
      im panicking / im depressed / im sad / im crying / im struggling / im struggling _time / im overwhelmed
      im ashamed / i feel awful / i feel like a failure / i feel guilty about spending
      i cant sleep because of money / i cant sleep / money worries / my bills are killing me
      my finances are a disaster / im a mess / im in debt / im in a lot of debt / im in deep trouble / im screwed
      im broke / im desperate / im going through a divorce / my mum died / my dad died and i have to pay for the funeral
      bad day / i had a terrible day / money problems are ruining my life / money is ruining my marriage
      we fight about money all the time / my partner and i keep arguing about money / i hate looking at my account
      im terrified of my bank balance / i dread opening my bills
      im so tired of being broke / i never have enough money / i will never get out of debt
      i feel like ill never get ahead / im drowning in bills / so many bills i cant breathe
      everything is so expensive i cant cope / its all too much / its getting too much / i cant handle this
      im losing it / im nervous about my bills / im dreading payday / im dreading _ahead / im afraid i wont make it
      im terrified of losing my job / i might lose my job / money worries keep me awake / i had a panic attack
      im having a rough week / _past was horrible / i feel so low / i feel lost / i feel alone / i feel stupid
      i feel guilty i bought shoes / im upset / im so unhappy / im not doing well / not great
      things are bad / things are really tough right now / my dog died / my mother passed away / my wife left me
      im getting divorced / i broke up with my boyfriend / im ill / i have cancer / my son is in hospital
      i had an accident / i have made a mess of my money / i have messed up / i ruined everything
      im such an idiot with money / i cried about my bills / im scared of the future / my finances are stressing me out
      my debt is stressing me out / i cant stop thinking about money / i dont know what to do
      i dont know where to turn / i need someone to talk to about money / im at my wits end / im at the end of my rope
      im exhausted by all this / im burnt out / im failing at everything / it makes me want to cry
      money is keeping me up at night / i feel sick every time i open my bank app / im freaking out about my bills
      im extremely worried about my financial situation / i feel like crap about money / so stressed right now / worried
      anxious / everything is going wrong / nothing works out / my grandfather passed away / my aunt died _past
      im embarrassed by how much debt i have / im ashamed of how much i owe / my chest gets tight when i see my balance
      my heart races when i think of my bills / my stomach hurts when i look at my balance / please help im desperate
      im begging you help me / i cant look at my account / im not coping well
      feeling low / i have been feeling really low lately / i get panic attacks when my _bill is due
    `,
    next: ['left', 'bills'],
    answer: (talk, { words }) =>
      ofMoney.test(words)
        ? [
            `That sounds heavy, ${talk.name}. Money worries are horrible, and very common. You’re not bad at this.`,
            {
              text: 'One small step: let’s see what has to be paid before payday. The rest can wait.',
              buttons: [human],
            },
          ]
        : withLines((all, name) => [`That sounds heavy, ${name}, and I’m sorry.`, besideThem(all)])(talk),
  },
};
