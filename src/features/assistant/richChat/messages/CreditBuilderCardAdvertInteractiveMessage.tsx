/*
 * Fills the generic card with fixed words and four bouquets, and adds a banner with the price if
 * the message brings a plan. A press opens the upsell modal.
 */
import type { InteractiveMessageProps } from '@/features/assistant/chat/components/message/messageProps';
import type { INTERACTIVE_MESSAGE_TYPES } from '@/features/assistant/chat/messageClasses';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { singularOrPlural } from '@/utils/dates';
import { GenericCardInteractiveMessage, type PngStyles } from './GenericCardInteractiveMessage';

/**
 * The card makes its keys from `top` and `size`, so no two entries may share both. The two at top
 * 0 differ in size, 90 and 70.
 */
const pngStyles: PngStyles = [
  { animationStyle: { top: 0, left: 45 }, imageStyle: { size: 90 } },
  { animationStyle: { top: 120, left: 20 }, imageStyle: { size: 110 } },
  { animationStyle: { top: 0, right: 10 }, imageStyle: { size: 70 } },
  { animationStyle: { top: 85, right: 0 }, imageStyle: { size: 130 } },
];

type Props = InteractiveMessageProps<typeof INTERACTIVE_MESSAGE_TYPES.CREDIT_BUILDER_CARD_UPSELL_IMAGE>;

/** Leads to the card, and says what it costs at first. */
export default function CreditBuilderCardAdvertInteractiveMessage({ jsonPayload }: Props) {
  // Without a plan both values are undefined. The banner hangs on `months` alone, so it is also
  // left out when that is 0.
  const { amount, numberOfDiscountCharges: months } = jsonPayload.monthlySubscriptionPlan ?? {};
  const navigation = useStackNavigation();
  // The currency tag goes into the banner as it is, since the card shows that text as rich text.
  return (
    <GenericCardInteractiveMessage
      topText="Build credit, do almost nothing"
      middleText="CREDIT BUILDER CARD"
      bottomText="#meetfenu"
      imageName="bouquet"
      pngStyles={pngStyles}
      bottomBannerText={
        months ? `<user_currency>${amount} / month for ${singularOrPlural('month', months)}!` : undefined
      }
      onPress={() => navigation.navigate('CardUpsellModal', { entryPoint: 'interactive_message_upsell' })}
    />
  );
}
