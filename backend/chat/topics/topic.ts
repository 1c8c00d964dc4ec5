import type { Question } from '../reading/question';
import type { Reply, Talk } from '../replies';

/** What a button or a quick reply asks for, by the name of its postback. */
export type Postback = (talk: Talk, parameters: Partial<Record<string, string>>) => Reply[] | undefined;

/** Something the assistant can talk about. Its file stands beside this one, and `index.ts` lists it. */
export type Topic = {
  /** Any of these in a question makes it one of this kind: in its gist, or in its very words for those in trouble. */
  asked: RegExp[];
  answer(talk: Talk, question: Question): Reply[] | Reply;
  /**
   * Which part of the user's money it reads, so that there is nothing to tell without a bank: all of it, that of a time,
   * or what went to a thing or a shop. "And last month?" leans on the second and third, "and coffee?" on the third.
   */
  about?: 'money' | 'times' | 'things';
  /** The postbacks that belong to it. */
  postbacks?: Record<string, Postback>;
};
