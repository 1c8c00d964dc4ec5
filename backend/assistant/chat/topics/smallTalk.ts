/*
 * Answers small talk, from greetings and thanks to jokes, insults and questions that have nothing
 * to do with money, without looking at a single balance or payment. An entry pairs example
 * phrases, split by slashes, with an answer function that takes the talk and gives back a reply.
 * That reply may be a plain string, an object with text and quick replies, or an array of messages
 * in the order they are said. Most answers wrap their text in menu, so that the chat leads back to
 * money. Nothing is written to the talk, so no answer here depends on an earlier one.
 */
import { ask, isTroubled, menu, next } from '../replies';
import { rateMe } from './games';
import type { Topic } from './topic';

/** Everything that needs no figures. */
export const smallTalk: Record<string, Topic> = {
  hello: {
    examples: `
      hi / hii / hey / heyy / hello / hello there / hi fenu / hey fenu / hola / hiya / yo / sup / howdy / morning
      good morning / good evening / good afternoon / im back / hello fenu / hey you / heya / hellooo / heyyy / hi friend
      greetings / good day / morning fenu / evening / hey buddy / yoo / oi / wassup / long time no see
      hello is anyone there / anybody there / anyone there / are you there / you there
    `,
    // The name goes into both greetings as it stands, so the talk must already have one when this
    // runs. Both lines are built first and pick then chooses between the finished strings. As pick
    // is taken out of the talk and called bare here, while other topics call talk.pick, it has to
    // work without its receiver.
    answer: ({ name, pick }) =>
      menu(
        pick([
          `Hey ${name}! What are we finding out today?`,
          `${name}! Just who I wanted to see. What’ll it be?`,
        ]),
      ),
  },
  howAreYou: {
    examples: `
      how are you / hows it going / whats up / how do you do / you ok / hows life / what are you up to
      how are you feeling / how are things / how have you been / hows everything / hows your day / hows it hanging
      hows tricks / whats going on / whats new with you / what are you doing / how do you feel / are you well
      you alright / you good / hello how are you _past / hey whats up
    `,
    // Takes nothing from the talk, so the same words come back however often it is asked. Phrases
    // that greet and ask at once, such as “hello how are you _past”, are listed here and not under
    // hello, because the question is the part that wants an answer.
    answer: () => menu('Living my best digital life. More to the point, how’s your wallet?'),
  },
  thanks: {
    examples: `
      thanks / thank you / thanks a lot / thanks fenu / thx / ta / cheers / ok thanks / that helped / youre a star
      much appreciated / thanks _number / thanks so much / thanks for the help / many thanks / thanks buddy
      thanks thats great / cheers buddy / cheers fenu / perfect thanks / awesome thank you / great help / very helpful
      tysm / ty / thnx / appreciate it / i appreciate it / youre a lifesaver / youre a legend / that was helpful
      thats really useful thanks / thats useful / thanks a bunch / good to know thanks
    `,
    // The whole talk is kept as one argument because isTroubled needs it. Somebody in trouble gets
    // one calm line and the menu. Without that check they would get a joke and then rateMe, at the
    // worst moment for either. Everybody else gets two messages, the picked line first. rateMe is
    // put in as a value and not called, so the same one goes out each time and must not be changed
    // by whoever receives it.
    answer: talk =>
      isTroubled(talk)
        ? menu('Any time. I’m here day and night.')
        : [talk.pick(['Any time. I don’t sleep.', 'You’re welcome! Tell your friends. Or don’t.']), rateMe],
  },
  bye: {
    examples: `
      bye / goodbye / bye bye / night / see you / see ya / cya / talk later / im off / have to go / bye for now
      cheerio / ciao / goodnight / good night fenu / have a good day / have a nice day / ill be back / im going to bed
      im leaving now / later / so long / speak soon / speak later / take care / talk to you _ahead / ttyl
      until next time / thats all / thats it _past / im done _past / catch you later / is that all
    `,
    // A bare string and no menu: the person is leaving, and a list of choices would hold them
    // back. Mind the near twins when adding phrases: “ill be back” is a goodbye and belongs here,
    // while “im back” is a greeting and sits under hello.
    answer: () => 'Bye! Don’t buy anything I wouldn’t. 👋',
  },
  myName: {
    examples: `
      whats my name / who am i / what do you call me / do you know who im / do you remember me
      do you know me / say my name / whats my full name / who do you think im / call me max / my name is sam
      im called alex / i have a new name / can you call me something else / dont call me that
    `,
    // Reads the name and changes nothing, even for phrases that offer a new one. If the talk's
    // name is Alex, “call me max” is answered with “You’re Alex. We’ve met.” The line therefore
    // has to make sense both as an answer to “who am i” and as a refusal to rename.
    answer: ({ name }) => menu(`You’re ${name}. We’ve met.`),
  },
  whoAreYou: {
    examples: `
      what are you / are you a bot / are you ai / am i talking to a human / whats fenu / whats your name
      do you have feelings / how old are you / who made you / are you a machine / are you an assistant / are you alive
      are you a girl / are you male or female / are you a fox / am i speaking to a robot / can you think
      do you sleep / do you eat / do you have a name / do you have a family / do you have friends / introduce yourself
      tell me about yourself / what exactly are you / what kind of bot are you / who built you / who created you
      who is fenu / who is this / who am i talking to / where are you from / where do you live / when were you born
    `,
    // One text serves questions about age, maker, home, feelings and being a machine, so it says
    // what the assistant is and does and leaves the particular question alone. A detail that suits
    // just one of them, such as an age, would read oddly after the others.
    answer: () =>
      menu('I’m Fenu. Part calculator, part nosy friend. I read your transactions so you don’t have to.'),
  },
  help: {
    examples: `
      help me / how do you work / how does this work / how do i use this / menu / home / start / options
      what are my options here / show me what you can do / what else / i dont know what to ask
      what kind of things can you do / what are you good at / what are your features / whats this app for
      what do i do here / what now / what should i ask you / could you help me / i need help / i need some help
      i have a question / show me around / give me examples / give me some ideas what to ask / instructions / tutorial
      how to use this / something else / main menu / back / go back / go home / whats on the menu
      how does this thing work / what are you able to help me with / what do you mean / i dont get it / explain
      explain that / can you explain / say that again / repeat that / come again / what / how come / why / whats it
      who / when / where / how / can you do that / i dont understand / im confused / what did you say
    `,
    // Two messages in a fixed order: what the assistant knows, then how to ask for it. The menu
    // comes last so that the choices stand right below the sample question. That sample is of the
    // kind the spending topic lists among its own examples, a subject together with a time, and
    // should stay a question that can be answered. Bare words such as “who”, “when” and “how” are
    // listed here too, since they ask something without saying what.
    answer: () => [
      'I know your balances, your bills, your payday, and every coffee you’ve ever bought.',
      menu('Ask me like you’d ask a friend: “how much did I spend on groceries last month?”'),
    ],
  },
  okay: {
    examples: `
      ok / okay / k / cool / nice / great / lol / haha / hahaha / sure / fine / wow / interesting / good to know / oh
      oh no / hmm / alright / i see / got it / amazing / perfect / oops / really / omg / ah / ah ok / ahh / all good
      awesome / aha / cool cool / cool thanks for letting me know / eh / excellent / fair / fair enough / good
      good good / gotcha / hm / huh / i understand / lmao / makes sense / mhm / no way / no worries / no problem
      not bad / of course you do / oh dear / oh my god / oh nice / oh ok / oh really / oh wow / ok cool / ok good
      ok great / okey dokey / phew / right / rofl / so what / sounds good / sweet / thats fine / thats good
      thats nice / ugh / understood / uh oh / very nice / well / well ok / whatever / yay / yikes / kk / okok
      alrighty / cool story / nice nice / noice / bet / word / i see what you mean / thats a lot / that much / so much
      sorry / im sorry / so sorry / my bad / ouch / damn / blimey / my mistake / sorry i meant something else
      sorry wrong button / oops sorry
    `,
    // Both cases go through menu and differ in the text alone. The examples run from “yay” to
    // “ouch” and “my bad”, so the cheerful lines have to be neutral enough to follow either. pick
    // is reached just when isTroubled says no, which keeps the jaunty tone and the emoji away from
    // somebody who is having a hard time.
    answer: talk =>
      menu(
        isTroubled(talk)
          ? 'I’m here. One thing at a time.'
          : talk.pick(['Right? What next?', '😌 Anything else?']),
      ),
  },
  no: {
    examples: `
      no / nope / nah / no thanks / no thank you / not now / never mind / nevermind / forget it / maybe later
      not really / nothing / absolutely not / dont / hell no / i dont think so / i dont want that / im good / leave it
      nah im fine / no its fine / no need / no way thanks / nothing really / not at the moment / not interested
      not _past / not yet / skip / stop / stop that / cancel that / wait / hold on / no stop
    `,
    // The answer gets no talk and so cannot tell what was turned down. “stop”, “cancel that” and
    // “wait” end up here as well, and nothing is undone for them: the reply merely accepts the no
    // and offers the menu. Keep the wording free of any promise that something has been stopped.
    answer: () => menu('Fair enough. I’ll be here, counting your money.'),
  },
  yes: {
    examples: `
      yes / yep / yeah / yup / yeah sure / of course / do it / go ahead / lets go / please do / absolutely
      all right go ahead / alright do it / carry on / continue / definitely / do that / exactly / for sure / go for it
      i do / i would / ok do it / ok go / okay lets go / show me / sure why not / tell me / tell me more / thats right
      that one / why not / yea / yes sure / yes thanks / yessir / yh / yess
    `,
    // As with no, nothing here knows what the yes was meant for, so it asks back. “To which of
    // these?” points at the choices that menu adds. Returned as a plain string, the sentence would
    // point at nothing.
    answer: () => menu('I like the energy. To which of these?'),
  },
  joke: {
    examples: `
      joke / another joke / make me laugh / do you know any jokes / are you funny / cheer me up / entertain me
      im bored / im so bored / tell me a story / surprise me / another one / be funny / can you make me laugh
      do you have a joke / give me a joke / knock knock / know any good jokes / i need a laugh / i want to laugh
      lighten the mood / one more joke / say something nice / say something fun / sing me a song / tell me a better joke
      tell me something fun / tell me something interesting / tell me a secret / tell me a _thing fact
      lets have some _thing / crack me up
    `,
    // The parentheses around the braces matter: without them the arrow function would have a block
    // for a body and not return this object. It sets its own quick replies in place of the menu,
    // so that another joke is one tap away. ask takes the label first and the full question
    // second, and that question should stay close to the examples above, or the button leads
    // somewhere else. next gives a list, hence the spread. No record is kept here of which joke
    // has been told.
    answer: ({ pick }) => ({
      text: pick([
        'I’d tell you a joke about your savings, but it needs a bit more build-up.',
        'Why did the wallet go to therapy? It felt empty inside.',
        'I asked your budget how it was doing. It said “define budget”.',
      ]),
      quick_replies: [ask('Another', 'tell me a joke'), ...next('roastMe')],
    }),
  },
  insult: {
    examples: `
      youre rude / youre annoying / youre an idiot / youre not helpful / shut up / i hate you / bad bot / fuck you
      fuck off / go away / this is stupid / this app sucks / you suck / that wasnt funny / thats not what i asked
      wrong answer / you dont understand / you misunderstood / are you stupid / are you dumb / are you serious
      bad answer / boring / bullshit / can you even read / crap / damn you / dont be rude / how dumb are you
      i dont like you / i dont like this app / i hate this update / i hate the new design / idiot
      im disappointed in you / learn to read / nonsense / no thats wrong / rubbish / stop being rude / stop it
      that doesnt make sense / thats not what i meant / that makes no sense / thats a terrible joke / thats not funny
      thats rude / this app is terrible / this doesnt help / this is useless / what a load of rubbish / what the hell
      wtf / wrong / youre so annoying / youre wrong / you didnt answer my question / you didnt understand
      you dont get it / you know nothing / youre a terrible bot / youre bad at this / youre not listening
      youre the worst / that was no help / you misread me / try again / no thats not it / youre not very smart
    `,
    // Plain abuse and complaints about a wrong answer share this reply, so it has to work as an
    // apology for both. “try again” does not repeat the earlier question, which this function has
    // no access to: it starts afresh from the menu.
    answer: () => menu('Fair. I’ll try harder. Shall we start over with something I’m good at?'),
  },
  praise: {
    examples: `
      love you / marry me / good bot / youre the best / youre awesome / youre cute / i like you / this is so cool
      well done / good job / nice work / best app _past / brilliant / good answer / great job / i love fenu
      i think youre great / i really like you / im impressed / nice one / nice answer / that was great / that was funny
      thats funny / thats amazing / this app rocks / this is amazing / this is awesome / very good / what a great app
      wow youre good / you made my day / you make me laugh / you rock / youre a genius / youre brilliant
      youre hilarious / youre lovely / youre so helpful / youre smart / youre sweet / clever
    `,
    // Praise and insult can be one word apart: “thats funny” belongs here, “thats not funny” and
    // “that wasnt funny” are listed under insult. When adding a compliment, check that its negated
    // form has a place over there, or a complaint may be met with blushing.
    answer: () => menu('Stop it, my circuits are blushing. 🫠'),
  },
  /** All that has nothing to do with money, and whatever nobody has thought of. */
  offTopic: {
    examples: `
      can i retire early / when can i retire / whats the weather / will it rain _ahead / who won the _thing _past
      what time is it / whats the capital of france / how do i cook rice / write me a poem / whats the meaning of life
      who is the president / translate hello into spanish / play some _bill / set an alarm / call my mum
      what should i wear _past / tell me the news / how tall is that tower / should i buy bitcoin
      should i invest in stocks / what stocks should i buy / is bitcoin going up / how do i invest / how do _bill work
      book me a _thing / order me a _thing / find me a cheap hotel / do you like _thing / whats your favourite colour
      how do i get a girlfriend / are aliens real / can you drive / can you order me _thing / can you write my essay
      do my homework / does god exist / give me a recipe for pasta / how do i fix my car / how do i get to the airport
      how do i learn spanish / how do i lose weight / how do i make pancakes / how do i tie a tie / how far is the moon
      how many people live in london / how old is the earth / is it going to rain / is it hot outside
      is the _thing open / order a _thing / play a song / recommend a _thing / remind me to call mum / set a timer
      should i buy a lottery ticket / should i buy shares / should i marry him / should i get a dog or a cat
      tell me about history / translate this / turn off the lights / turn on the lights / whats love
      whats _number percent of _number / whats the square root of _number / whats for _thing / whats on tv _past
      whats the best _thing in town / whats the bitcoin price / whats the date _past / whats the news / whats the score
      whats the temperature / whats the time in tokyo / whats the traffic like / whens _time
      when does the _thing close / where can i park / wheres the nearest bank / wheres the nearest atm
      who is the king / who won the election / who will _thing _past / why is the sky blue / write a song
      write me an email / will _thing rates go up / whats inflation / whats an isa / explain mortgages
      how does a pension work / how do i do my _bill / how do i file my _bill / how do i become rich
      how do i make more money / how can i earn more money / how do i get a better job / how do i start a business
      how do i buy a house / can i get a mortgage / how tall is that mountain / how tall are you
      whats a good recipe for curry / whats a good _thing / how do i bake _thing / how do i grow tomatoes
      tell me about space / tell me about dogs / tell me about the war / what does this word mean
      who invented the _bill / who wrote that book / how do i delete an app / whats the _bill password here
      who will _thing the world cup / should i put money into crypto / will it snow / will it be sunny / is it raining
      whats the forecast _ahead / do i need an umbrella / calculate _number times _number
      how much is _number plus _number / convert _number miles to km / how do you say hello in french
      whos your favourite singer / what do you think about politics / i like football / i like ice cream / i like _bill
      i love my dog / i like your hair / i went for a walk / i had a nice _thing / im hungry lets eat / im at home
      im tired / im bored of work / its my birthday / its sunny _past / my cat is cute / my favourite colour is blue
      the cat sat on the mat / the one with the hat / and the other one / this and that / _number / testing / test
      just testing / random / nothing in particular / guess what / never going to give you up / do you like cats
      when is the cheapest time to buy _thing / my friend owes me _number / somebody owes me _sum
    `,
    // The three lines lead into the choices that menu puts below them, two with a colon and one
    // with a question, so none of them can be sent without it. They must also suit very different
    // input: a real question about the weather, a lone number, or a remark with money in it but no
    // figure to look up, such as “my friend owes me _number”. That is why they blame the assistant
    // and not the question.
    answer: ({ pick }) =>
      menu(
        pick([
          'That one went straight over my head, and I don’t have one. I’m good at these, though:',
          'Hm, I speak mostly Money. Try one of these, or “coffee this week”:',
          'I’ve thought about it for a full millisecond and I’m stumped. Something from the menu?',
        ]),
      ),
  },
};
