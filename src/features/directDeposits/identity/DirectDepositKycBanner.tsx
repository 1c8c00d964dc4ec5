/*
 * Shows the state of the identity check as a large banner, or nothing while there is no status.
 * The status picks a look from one table and an action from another, and the look names the entry
 * of the copy, which is built for the document type. Success leads to the review of the details,
 * failure opens the support chat, and pending cannot be pressed.
 */
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { useLogRendered } from '@/analytics/useLogRendered';
import { directDepositsCopy } from '@/features/directDeposits/state/directDepositsCopy';
import { DirectDepositKycStatus } from '@/features/directDeposits/state/kyc/kycStatus';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { type RouteName, Routes } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';
import { openIntercom } from '@/state/shared/actions';
import {
  CardProductInformationBanner,
  CardProductInformationBannerVariant,
} from '@/ui/notices/CardProductInformationBanner';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { useDirectDepositKycStatus } from './useDirectDepositKycStatus';

export const DIRECT_DEPOSIT_KYC_BANNER_TEST_ID = 'DIRECT_DEPOSIT_KYC_BANNER';

const { SUCCESS, FAILED, PENDING } = DirectDepositKycStatus;
const { DARK, DANGER } = CardProductInformationBannerVariant;

/**
 * `texts` is a key into the banner's copy. `as const` keeps it a literal, so that the compiler can
 * check the lookup. A new status needs an entry here and in `actions`.
 */
const looks = {
  [SUCCESS]: { texts: 'SUCCESS', variant: DARK, picture: ImageName.PARTY_POPPER },
  [FAILED]: { texts: 'FAILURE', variant: DANGER, picture: ImageName.POOP },
  [PENDING]: { texts: 'PENDING', variant: DARK, picture: ImageName.EYE },
} as const;

/**
 * Gives the three copies one shape, so that the optional texts can be read from each of them.
 */
type Texts = { TITLE: string; DESCRIPTION: string; CTA_LABEL?: string; BACKGROUND_HEADER_TEXT?: string };

/** On the card's pages: how the bank likes the user's documents, and what follows. `route` is the page. */
export default function DirectDepositKycBanner({ route }: { route?: RouteName }) {
  const navigation = useStackNavigation();
  const dispatch = useAppDispatch();
  const { status, documentType } = useDirectDepositKycStatus();
  // Being a hook, it has to run before the early return, and so also runs with an undefined
  // status.
  useLogRendered({ component: 'DirectDepositKycBanner', extra: { version: status } });
  if (!status) return null;

  // Returns a handler and does not act at once, so building the table below logs nothing. The tap
  // is logged before the action runs.
  const pressing = (act: () => void) => () => {
    logActionEvent(AnalyticsEventAction.TAPPED, route)('direct_deposit_kyc_banner', { version: status });
    act();
  };
  const actions = {
    [SUCCESS]: pressing(() => navigation.navigate(Routes.DirectDepositReviewYourDetailsScreen)),
    [FAILED]: pressing(() => dispatch(openIntercom())),
    [PENDING]: undefined,
  };
  const { texts, variant, picture } = looks[status];
  const copy = directDepositsCopy.BANNER_KYC(documentType);
  const { TITLE, DESCRIPTION, CTA_LABEL, BACKGROUND_HEADER_TEXT }: Texts = copy[texts];
  return (
    <CardProductInformationBanner
      testId={DIRECT_DEPOSIT_KYC_BANNER_TEST_ID}
      variant={variant}
      pillLabel={copy.PILL_LABEL}
      title={TITLE}
      description={DESCRIPTION}
      ctaLabel={CTA_LABEL}
      ctaType="button"
      backgroundHeaderText={BACKGROUND_HEADER_TEXT}
      image={<Image name={picture} width={90} height={90} />}
      onPress={actions[status]}
    />
  );
}
