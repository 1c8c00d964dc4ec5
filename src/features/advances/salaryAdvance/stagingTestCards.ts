import { getCurrentEnvironment } from '@/config/buildConfig';
import { ENVIRONMENT } from '@/config/enumerations';

/** What the card processor's sandbox takes for a card. */
export const stagingTestCards = { SYNAPSE: { NUMBER: '4242424242424242', LAST4: '4242' } } as const;

/** Only production has real cards: everywhere else the sandbox's own takes the place of what was typed. */
export const buildStagingCardData = <Card extends { number?: string; last4?: string }>(card: Card): Card =>
  getCurrentEnvironment() === ENVIRONMENT.PRODUCTION
    ? { ...card }
    : { ...card, number: stagingTestCards.SYNAPSE.NUMBER, last4: stagingTestCards.SYNAPSE.LAST4 };
