import { endpoint } from '@/api/endpoint';
import { http } from '@/api/http';
import { hyphenatedObjectPropsToCamelCase, readEach, UnfitAnswer } from '@/api/records';
import {
  type Allocation,
  type InvitationReward,
  ReferralsParty,
  type RewardTemplate,
} from './referralRecords';

type Resource = { id: string; attributes?: Record<string, unknown> };
type Answer = { data: Resource[]; meta?: Record<string, string> };

const readList = <Item>({ data }: Answer, toItem: (id: string, attributes: any) => Item) => {
  if (!Array.isArray(data)) throw new UnfitAnswer('The answer holds no list');
  return readEach(data, ({ id, attributes }) => {
    if (!attributes) throw new UnfitAnswer(`The reward ${id} says nothing`);
    return toItem(id, hyphenatedObjectPropsToCamelCase(attributes));
  });
};

export function transformAllocation(answer: Answer): Allocation {
  const { referralText, referralLink } = hyphenatedObjectPropsToCamelCase(answer.meta ?? {});
  if (!referralLink) throw new UnfitAnswer('The rewards come without the link that is to be shared');
  const templates = readList(
    answer,
    (_, { templateId, amount, category, key, party }): RewardTemplate => ({
      id: templateId,
      amount,
      category,
      key,
      party,
    }),
  );
  const of = (wanted: ReferralsParty) => templates.filter(({ party }) => party === wanted);
  return {
    ownRewards: of(ReferralsParty.REFERRER),
    inviteeRewards: of(ReferralsParty.INVITED_USER),
    shareText: referralText ?? '',
    shareLink: referralLink,
  };
}

const transformInvitationRewards = (answer: Answer) =>
  readList(
    answer,
    (id, { party, category, amount, used }): InvitationReward => ({ id, party, category, amount, used }),
  );

export const referralsApi = {
  viewAllocation: () => endpoint(http.get<Answer>('api/v1/reward_templates'), transformAllocation),
  getExistingRewards: () =>
    endpoint(http.get<Answer>('api/v1/invitation_rewards'), transformInvitationRewards),
};
