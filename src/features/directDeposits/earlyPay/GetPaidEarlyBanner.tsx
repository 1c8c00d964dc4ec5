/*
 * Shows a fixed title, message and picture as a card that can be tapped. Whether it appears, and
 * where a tap leads, is up to the caller.
 */
import { useLogRendered } from '@/analytics/useLogRendered';
import { directDepositsCopy } from '@/features/directDeposits/state/directDepositsCopy';
import { testIds } from '@/features/money/spend/testIds';
import { HorizontalMessageCard, HorizontalMessageCardVariant } from '@/ui/notices/HorizontalMessageCard';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';

const { TITLE, SUBTITLE } = directDepositsCopy.GET_PAID_EARLY_BANNER;

/** The next pay can be had now. */
export default function GetPaidEarlyBanner({ onPress }: { onPress: () => void }) {
  // Called by the banner itself, so a caller that doesn't render it doesn't log it either.
  useLogRendered({ component: 'get_paid_early_banner' });
  return (
    <HorizontalMessageCard
      testId={testIds.getPaidEarlyBanner}
      variant={HorizontalMessageCardVariant.INFO}
      title={TITLE}
      message={SUBTITLE}
      Icon={<Image name={ImageName.BLUE_HAND_WITH_DOLLARS} width={40} height={40} />}
      onPress={onPress}
    />
  );
}
