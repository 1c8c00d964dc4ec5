/*
 * Lays out the two paid plans as overlapping cards under a heading and a chat bubble. The parent
 * owns the selection and passes it down with the swing values; a tap on a card goes back up
 * through onCardPress. What is kept here is which card stands on top, since the selection may also
 * be Free.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { SubscriptionPlanName } from '@/features/plus/subscription/subscriptionEnums';
import { selectSubscriptionPlans } from '@/features/plus/subscription/subscriptionSlice';
import { useAppSelector } from '@/state/hooks';
import { ChatBubble, ChatBubblePosition } from '@/ui/bubbles/ChatBubble';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { MissingPrice } from '../MissingPrice';
import { SubscriptionTitle } from '../planEnums';
import { planUpsellCopy } from '../planUpsellCopy';
import { SectionTitle } from '../SectionTitle';
import { unbroken } from '../unbroken';
import { useIsBuilderOffered } from '../useOfferedPlan';
import { FighterPlanCard } from './FighterPlanCard';
import { CARDS_HEIGHT, LONE_CARD_HEIGHT, type PaidPlan } from './fighterLook';

const { HEADER, SUBHEADER, CHAT_BUBBLE } = planUpsellCopy.BORROW_TAB_REDESIGN.CHOOSE_FIGHTER;
const { BUILDER, PLUS, FREE } = SubscriptionTitle;

/**
 * The selection may be any plan, but a card can only report a paid one. Each card gets the swing
 * stored under its own plan.
 */
type Props = {
  selectedPlanTitle: SubscriptionTitle;
  swings: Record<PaidPlan, SharedValue<number>>;
  onCardPress: (planTitle: PaidPlan) => void;
  style?: StyleProp<ViewStyle>;
};

/** The plans as two cards. The chosen one stands on top. */
export function ChooseFighter({ selectedPlanTitle, swings, onCardPress, style }: Props) {
  const plans = useAppSelector(selectSubscriptionPlans);
  const isBuilderOffered = useIsBuilderOffered();
  // Free has no card: the others stay as they are.
  const [topPlan, setTopPlan] = useState<PaidPlan>(BUILDER);
  // Setting state while rendering makes React render again before it draws the children, so no
  // frame shows the old order. The second comparison ends the loop. From Builder to Free nothing
  // moves; on to Plus, the top changes once.
  if (selectedPlanTitle !== FREE && selectedPlanTitle !== topPlan) setTopPlan(selectedPlanTitle);

  // The cards are positioned absolutely and take up no room, so the container's height is set by
  // hand. A lone Plus card stands on top only once the selection is PLUS, as topPlan starts at
  // BUILDER.
  return (
    <View style={[styles.section, style]}>
      <View style={styles.band} />
      <SectionTitle color={rebrandColors.naughtyNavy}>{HEADER}</SectionTitle>
      <Text lineHeight={20} color={rebrandColors.naughtyNavy} style={styles.subheader}>
        {unbroken(SUBHEADER)}
      </Text>
      <ChatBubble text={CHAT_BUBBLE} position={ChatBubblePosition.TOP} />
      <MissingPrice style={styles.notice} />
      <View style={[styles.cards, !isBuilderOffered && styles.loneCard]}>
        {isBuilderOffered && (
          <FighterPlanCard
            planTitle={BUILDER}
            plan={plans[SubscriptionPlanName.VORDA_MONTHLY]}
            isOnTop={topPlan === BUILDER}
            swing={swings[BUILDER]}
            onCardPress={onCardPress}
          />
        )}
        <FighterPlanCard
          planTitle={PLUS}
          plan={plans[SubscriptionPlanName.PLUS_MONTHLY]}
          isOnTop={topPlan === PLUS}
          swing={swings[PLUS]}
          onCardPress={onCardPress}
        />
      </View>
    </View>
  );
}

/**
 * The band is wider than the section so that its tilted ends stay out of sight: in a section 400
 * wide it runs from -30 to 490.
 */
const styles = StyleSheet.create({
  section: { paddingTop: Spacing.L, backgroundColor: rebrandColors.naughtyNavy },
  band: {
    position: 'absolute',
    top: 0,
    left: -30,
    width: '130%',
    height: 250,
    transform: [{ rotate: '-4deg' }],
    backgroundColor: rebrandColors.trustyBlue,
  },
  subheader: { marginTop: Spacing.XXS, marginBottom: Spacing.S },
  notice: { marginTop: Spacing.S },
  cards: { height: CARDS_HEIGHT, marginTop: Spacing.S },
  loneCard: { height: LONE_CARD_HEIGHT },
});
