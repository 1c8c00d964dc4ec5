/*
 * Reads the rewards for inviting somebody: what is on offer, with the link to share, and what has
 * been earned already. Both answers pass through readList and readReward, which throw UnfitAnswer
 * when something essential is absent, and fill lesser texts with an empty string.
 */
import { endpoint } from '@/api/endpoint';
import { flagOf, listOf, numberOf, recordOf, textOf } from '@/api/fields';
import { http } from '@/api/http';
import { type Raw, toRecord, UnfitAnswer } from '@/api/records';
import {
  type Allocation,
  type InvitationReward,
  ReferralsParty,
  type RewardTemplate,
} from './referralRecords';

/**
 * The fields are unknown on purpose: each has to pass a reader before it can be used.
 */
type Answer = { data?: unknown; meta?: unknown };

/**
 * Walks through the answer's data and hands toItem the id and the attributes of each entry.
 */
const readList = <Item>({ data }: Answer, toItem: (id: string, attributes: Raw) => Item) => {
  const items = listOf(data, ({ id, attributes }) => {
    if (!recordOf(attributes)) throw new UnfitAnswer(`The reward ${id} says nothing`);
    return toItem(textOf(id) ?? '', toRecord(attributes));
  });
  if (!items) throw new UnfitAnswer('The answer holds no list');
  return items;
};

/** Nobody is promised a reward without its amount. */
function readReward({ amount, category, party }: Raw) {
  // Compared with undefined because 0 is a valid amount, which a plain truth test would refuse.
  const value = numberOf(amount);
  if (value === undefined) throw new UnfitAnswer('A reward without its amount');
  // The party is taken over unchecked.
  return { amount: value, category: textOf(category) ?? '', party: party as ReferralsParty };
}

/**
 * Splits the templates by who receives the reward. One whose party is neither of the two wanted
 * below ends up in neither list.
 */
export function transformAllocation(answer: Answer): Allocation {
  const { referralText, referralLink } = toRecord(answer.meta);
  const shareLink = textOf(referralLink);
  // Refuses an empty link as well as a missing one.
  if (!shareLink) throw new UnfitAnswer('The rewards come without the link that is to be shared');
  const templates = readList(
    answer,
    (_, raw): RewardTemplate => ({
      ...readReward(raw),
      id: textOf(raw.templateId) ?? '',
      key: textOf(raw.key) ?? '',
    }),
  );
  const of = (wanted: ReferralsParty) => templates.filter(({ party }) => party === wanted);
  return {
    ownRewards: of(ReferralsParty.REFERRER),
    inviteeRewards: of(ReferralsParty.INVITED_USER),
    shareText: textOf(referralText) ?? '',
    shareLink,
  };
}

/**
 * Here the id is the entry's own, whereas a template takes its id from the templateId attribute.
 */
const transformInvitationRewards = (answer: Answer) =>
  readList(answer, (id, raw): InvitationReward => ({ ...readReward(raw), id, used: flagOf(raw.used) }));

export const referralsApi = {
  viewAllocation: () => endpoint(http.get<Answer>('api/v1/reward_templates'), transformAllocation),
  getExistingRewards: () =>
    endpoint(http.get<Answer>('api/v1/invitation_rewards'), transformInvitationRewards),
};
