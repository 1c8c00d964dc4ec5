/*
 * Shows the cashback page: rewards content for users who have access to that feature, and below it
 * ready-made questions for the assistant, which do not depend on that access.
 */
import { StyleSheet, View } from 'react-native';
import { FeatureAccess } from '@/config/features';
import { PlusPageContainer } from '@/features/advances/borrow/PlusPageContainer';
import { AskFenu } from '@/features/assistant/chat/components/AskFenu';
import { buildStartChatFlowPostback } from '@/features/assistant/chat/postbacks';
import { Routes } from '@/navigation/routes';
import { useCanUseFeature } from '@/state/featureHooks';
import { Spacing } from '@/ui/tokens/spacing';
import { RewardsDiscoveryContent } from './RewardsDiscoveryContent';

/**
 * Built once outside the component, so each render hands AskFenu the same array.
 */
const askFenuItems = [
  {
    text: 'Why. Where. Also what?',
    postback: buildStartChatFlowPostback('ask_fenu_cashback_how_does_it_work'),
  },
  { text: 'Take out my cashback', postback: buildStartChatFlowPostback('ask_fenu_cashback_get_it_out') },
];

/** A page of the Borrow tab, reached from the chat. */
export default function CashBackScreen() {
  const canUseRewards = useCanUseFeature(FeatureAccess.REWARDS);
  return (
    <PlusPageContainer screen={Routes.PlusCashbackScreen} noPadding>
      <View style={styles.content}>
        {canUseRewards && <RewardsDiscoveryContent />}
        <AskFenu items={askFenuItems} />
      </View>
    </PlusPageContainer>
  );
}

/**
 * The container is told to leave out its padding, so the space at the sides comes from here.
 */
const styles = StyleSheet.create({ content: { gap: Spacing.M, paddingHorizontal: Spacing.S } });
