import type { Question } from '../reading/question';
import type { Next, Tale, Talk } from '../replies';

/** What a button or a quick reply asks for, by the name of its postback. */
export type Postback = (talk: Talk, parameters: Partial<Record<string, string>>) => Tale | undefined;

/** Something the assistant can talk about. Its file stands beside this one, and `index.ts` lists it. */
export type Topic = {
  /**
   * How people put it, with " / " between them: lower case, no punctuation. The assistant learns from them, so the more
   * different they are, the more others it understands. What varies has a mark: _thing (_bill for what is paid regularly),
   * _past, _ahead or _time (either) for times, _sum for money, _number.
   */
  examples?: string;
  /**
   * What settles it, whatever stands around: a pattern in the words, or with the marks above. Where only trying tells, a
   * function gives the answer itself, or nothing. It may be tried on parts of a message, and so changes nothing.
   */
  asked?: (RegExp | ((talk: Talk, question: Question) => Tale | undefined))[];
  answer?(talk: Talk, question: Question): Tale;
  /** What can be asked next, where the answer itself offers nothing. */
  next?: Next[];
  /**
   * Which part of the user's money it reads, so that there is nothing to tell without a bank: all of it, that of a time,
   * or what went to a thing or a shop. "And last month?" leans on the second and third, "and coffee?" on the third.
   */
  about?: 'money' | 'times' | 'things';
  /** Its answer holds whatever else is said: a price counts, not what it's for. */
  isLenient?: true;
  /** What few topics make something of, while the others ask back: a second time to hold against the first, conditions. */
  heeds?: ('pairs' | 'ifs')[];
  /** It tells what has been: of what is still to come it's the average that can be told. */
  isHistory?: true;
  /** What "it" means afterwards, where no thing was named: "my credit score". */
  called?: string;
  /** The postbacks that belong to it. */
  postbacks?: Record<string, Postback>;
};
