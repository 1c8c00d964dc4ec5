import { useLogRendered } from '@/analytics/useLogRendered';
import { HorizontalMessageCard, type HorizontalMessageCardVariant } from '@/ui/notices/HorizontalMessageCard';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { TestIds } from '@/utils/testIds';

type Props = {
  title: string;
  message: string;
  /** Logged, as it stands when the banner first shows. */
  extra: Record<string, unknown>;
  variant?: HorizontalMessageCardVariant;
  onPress: () => void;
};

/** Where somebody's direct deposit stands. The page that shows it decides when, and where a press leads. */
export function DirectDepositBanner({ extra, ...props }: Props) {
  useLogRendered({ component: 'DirectDepositBannerSmall', extra });
  return (
    <HorizontalMessageCard
      {...props}
      hasRichText
      testId={TestIds.DIRECT_DEPOSIT_BANNER_SMALL}
      Icon={<Image name={ImageName.BLUE_HAND_WITH_DOLLARS} width={34} height={32} />}
    />
  );
}
