import { quietly } from '@/utils/quietly';
import type { Haptics } from './haptics';

const kit = (): typeof import('expo-haptics') => require('expo-haptics');

const feedback: Record<string, () => Promise<void>> = {
  selection: () => kit().selectionAsync(),
  impact: () => kit().impactAsync(),
  impactLight: () => kit().impactAsync(kit().ImpactFeedbackStyle.Light),
  impactMedium: () => kit().impactAsync(kit().ImpactFeedbackStyle.Medium),
  notification: () => kit().notificationAsync(kit().NotificationFeedbackType.Warning),
  notificationSuccess: () => kit().notificationAsync(kit().NotificationFeedbackType.Success),
  notificationError: () => kit().notificationAsync(kit().NotificationFeedbackType.Error),
};

export const haptics: Haptics = {
  generate: type => quietly(() => feedback[type]?.()),
  // The kit warms up the generator itself; what takes time at the first feedback is loading the kit.
  prepare: () => quietly(kit),
};
