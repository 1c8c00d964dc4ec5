export const FinStrengthStages = {
  GUESS: 'guess',
  REVEAL: 'reveal',
  SKIP_TO_CHAT: 'skipToChat',
  BACK_TO_CHAT: 'backToChat',
} as const;
export type FinStrengthStages = (typeof FinStrengthStages)[keyof typeof FinStrengthStages];

const { GUESS, REVEAL, SKIP_TO_CHAT, BACK_TO_CHAT } = FinStrengthStages;

const modes: Record<string, FinStrengthStages[]> = {
  only_guess: [GUESS, SKIP_TO_CHAT],
  only_reveal: [REVEAL, BACK_TO_CHAT],
  guess_to_reveal: [GUESS, REVEAL, BACK_TO_CHAT],
};

/** The stages of a game, in order. None where the backend knows a mode that this version doesn't. */
export const getStages = (mode = '') => (Object.hasOwn(modes, mode) ? modes[mode] : undefined);
