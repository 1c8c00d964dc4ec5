export const sentencesOf = (text: string) =>
  text.split(/(?<=[.!?])\s+|\n+/).filter(sentence => /\w/.test(sentence));

const ASKING =
  '(?:what|how|when|where|why|which|who)s?\\b|(?:did|do|does|can|could|is|are|am|was|will|would|should|have|has|show|tell) ';
/** Where another question begins without a full stop. */
const LEAD = '(?:(?:also|just|please|so|then) )*';
const border = new RegExp(
  `(?:,| -)? (?:and|but|also|so) (?=${LEAD}(?:${ASKING}))|, (?=${LEAD}(?:${ASKING}))`,
  'i',
);
/** "My balance and my bills" */
const things = / and (?=(?:my|the) )/i;
const asking = new RegExp(`^(?:${ASKING})|\\?$`, 'i');
/** "If I cancel the gym, how much do I save": neither half means anything alone. */
const bound =
  /^(?:if|once|after|before|since|because|when i|now that|given|assuming|not counting|without)\b/i;

/** "My balance please, and when is the rent due" */
export const clausesOf = (text: string) =>
  sentencesOf(text).flatMap(sentence => (bound.test(sentence) ? sentence : sentence.split(border)));

export const thingsIn = (text: string) => text.split(things);

export const isAsking = (clause: string) => asking.test(clause.trim());
