import type { Question } from '../reading/question';
import type { Reply, Talk } from '../replies';

/** What a button or a quick reply asks for, by the name of its postback. */
export type Postback = (talk: Talk, parameters: Partial<Record<string, string>>) => Reply[] | undefined;

/** Something the assistant can talk about. Its file stands beside this one, and `index.ts` lists it. */
export type Topic = {
  /**
   * How people put it, with " / " between them: lower case, no punctuation. The assistant learns from them, so the more
   * different they are, the more others it understands. What varies has a mark: _thing (_bill for what is paid regularly),
   * _past, _ahead or _time (either) for times, _sum for money, _number.
   */
  examples?: string;
  /** What settles it, whatever stands around: in the words, or with the marks above. */
  asked?: (RegExp | ((question: Question, talk: Talk) => boolean))[];
  answer(talk: Talk, question: Question): Reply[] | Reply;
  /**
   * Which part of the user's money it reads, so that there is nothing to tell without a bank: all of it, that of a time,
   * or what went to a thing or a shop. "And last month?" leans on the second and third, "and coffee?" on the third.
   */
  about?: 'money' | 'times' | 'things';
  /** Its answer holds whatever else is said: a price counts, not what it's for. */
  isLenient?: true;
  /** What "it" means afterwards, where no thing was named: "my credit score". */
  called?: string;
  /** The postbacks that belong to it. */
  postbacks?: Record<string, Postback>;
};
