/*
 * Shows the state of the identity check as a small card, or nothing while there is no status. One
 * table holds all that depends on the status: the copy's key, the variant, the picture and the
 * screen that a tap opens. Unlike the large banner, it can be pressed in each of the three states,
 * pending included.
 */
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { useLogRendered } from '@/analytics/useLogRendered';
import { directDepositsCopy } from '@/features/directDeposits/state/directDepositsCopy';
import { DirectDepositKycStatus } from '@/features/directDeposits/state/kyc/kycStatus';
import { testIds } from '@/features/money/spend/testIds';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { type RouteName, Routes } from '@/navigation/routes';
import { HorizontalMessageCard, HorizontalMessageCardVariant } from '@/ui/notices/HorizontalMessageCard';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { useDirectDepositKycStatus } from './useDirectDepositKycStatus';

const { SUCCESS, FAILED, PENDING } = DirectDepositKycStatus;
/**
 * Renamed because `SUCCESS` already stands for the status above.
 */
const { SUCCESS: GREEN, ERROR, OUTLINED } = HorizontalMessageCardVariant;

/**
 * `as const` keeps the copy keys and routes as literals, which the lookups and `navigate` are
 * checked against.
 */
const looks = {
  [SUCCESS]: {
    texts: 'SUCCESS',
    variant: GREEN,
    picture: ImageName.PARTY_POPPER,
    next: Routes.DirectDepositReviewYourDetailsScreen,
  },
  [FAILED]: {
    texts: 'FAILURE',
    variant: ERROR,
    picture: ImageName.PLASTERS,
    next: Routes.DirectDepositKYCFailedScreen,
  },
  [PENDING]: {
    texts: 'PENDING',
    variant: OUTLINED,
    picture: ImageName.EYE,
    next: Routes.DirectDepositKYCVerifyingIdentityScreen,
  },
} as const;

/** On the tabs: how the bank likes the user's documents, and the way to what follows. `route` is the page. */
export default function DirectDepositKycBannerSmall({ route }: { route?: RouteName }) {
  const navigation = useStackNavigation();
  const { status, documentType } = useDirectDepositKycStatus();
  // Stays above the early return, since hooks may not be skipped between renders.
  useLogRendered({ component: 'DirectDepositKycBannerSmall', extra: { version: status } });
  if (!status) return null;

  const { texts, variant, picture, next } = looks[status];
  const { TITLE, DESCRIPTION } = directDepositsCopy.BANNER_SMALL_KYC(documentType)[texts];
  return (
    <HorizontalMessageCard
      testId={testIds.ddKycBannerSmall}
      variant={variant}
      title={TITLE}
      message={DESCRIPTION}
      Icon={<Image name={picture} width={40} height={40} />}
      onPress={() => {
        logActionEvent(AnalyticsEventAction.TAPPED, route)('direct_deposit_kyc_banner_small', {
          version: status,
        });
        // Only the pending screen is given the document type; the other two are opened without
        // params. For a pending ID, the params are `{ type: documentType }`.
        navigation.navigate(next, status === PENDING ? { type: documentType } : undefined);
      }}
    />
  );
}
