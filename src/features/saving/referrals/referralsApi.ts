/*
 * Fetches what an invitation pays and which rewards the user has, and turns the raw answers into
 * records. Both answers pass through the same list reader, which hands each entry's id and
 * attributes to a mapper, and the mappers share the reading of amount, category and party.
 */
import { endpoint } from '@/api/endpoint';
import { flagOf, listOf, needed, numberOf, textOf } from '@/api/fields';
import { http } from '@/api/http';
import { type Raw, toRecord } from '@/api/records';
import {
  type Allocation,
  type InvitationReward,
  ReferralsParty,
  type RewardTemplate,
} from './referralRecords';

type Answer = { data?: unknown; meta?: unknown };

/**
 * An answer without a list fails as a whole, whereas a single entry that can't be read is left out
 * and the others stay.
 */
const readList = <Item>({ data }: Answer, toItem: (id: string, attributes: Raw) => Item) =>
  needed(
    listOf(data, ({ id, attributes }) => toItem(textOf(id) ?? '', toRecord(attributes))),
    'rewards',
  );

/** Nobody is promised a reward without its amount. */
const readReward = ({ amount, category, party }: Raw) => ({
  amount: needed(numberOf(amount), 'amount'),
  category: textOf(category) ?? '',
  party: party as ReferralsParty,
});

export function transformAllocation(answer: Answer): Allocation {
  const { referralText, referralLink } = toRecord(answer.meta);
  // There is nothing to share without a link, so its absence throws, while a missing text merely
  // becomes empty.
  const shareLink = needed(textOf(referralLink), 'link that is to be shared');
  // The id is taken from the template's attributes; the id of the entry itself is ignored.
  const templates = readList(
    answer,
    (_, raw): RewardTemplate => ({
      ...readReward(raw),
      id: textOf(raw.templateId) ?? '',
      key: textOf(raw.key) ?? '',
    }),
  );
  // `party` is cast and not checked, so a value that is neither of the two wanted matches no
  // filter and its template appears in neither list.
  const of = (wanted: ReferralsParty) => templates.filter(({ party }) => party === wanted);
  return {
    ownRewards: of(ReferralsParty.REFERRER),
    inviteeRewards: of(ReferralsParty.INVITED_USER),
    shareText: textOf(referralText) ?? '',
    shareLink,
  };
}

const transformInvitationRewards = (answer: Answer) =>
  readList(answer, (id, raw): InvitationReward => ({ ...readReward(raw), id, used: flagOf(raw.used) }));

export const referralsApi = {
  viewAllocation: () => endpoint(http.get<Answer>('api/v1/reward_templates'), transformAllocation),
  getExistingRewards: () =>
    endpoint(http.get<Answer>('api/v1/invitation_rewards'), transformInvitationRewards),
};
