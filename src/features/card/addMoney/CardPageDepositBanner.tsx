/*
 * Picks at most one banner about direct deposits, in a fixed order: the identity check under way,
 * then a pending deposit, then the upsell. The first two are sections drawn by name, the last is
 * built here from the given texts. Where none applies, nothing is drawn.
 */
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import {
  selectCanShowDirectDepositsPendingBanner,
  selectCanShowDirectDepositsUpsellBanner,
  selectDirectDepositStatus,
} from '@/features/directDeposits/state/directDepositSelectors';
import { directDepositsCopy } from '@/features/directDeposits/state/directDepositsCopy';
import { DirectDepositsStatus } from '@/features/directDeposits/state/directDepositsEnums';
import { RegistrationFlowId, RegistrationFlowStageName } from '@/features/profile/stages/registrationFlowIds';
import { useRegistrationFlowStage } from '@/features/profile/stages/registrationFlowStageHooks';
import { Section } from '@/navigation/joinedFeatures';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { type RouteName, Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { CardProductInformationBanner } from '@/ui/notices/CardProductInformationBanner';

const { PILL_LABEL, CTA_LABEL, BACKGROUND_HEADER_TEXT } = directDepositsCopy.BANNER_MANAGE_CARD;

/**
 * The title and description appear only in the upsell; the two sections get neither.
 */
type Props = {
  /** The page on which it stands. */
  route: RouteName;
  /** What speaks for a direct deposit there. */
  title: string;
  description: string;
};

/** The next step towards pay that comes to the card, if there is one. */
export function CardPageDepositBanner({ route, title, description }: Props) {
  const navigation = useStackNavigation();
  const isOnboarding = useAppSelector(selectDirectDepositStatus) === DirectDepositsStatus.ONBOARDING;
  const isPending = useAppSelector(selectCanShowDirectDepositsPendingBanner);
  const canUpsell = useAppSelector(selectCanShowDirectDepositsUpsellBanner);
  const { DIRECT_DEPOSITS_KYC } = RegistrationFlowId;
  // Read before the first return, like the selectors, because hooks must run in the same order on
  // every render.
  const stage = useRegistrationFlowStage(DIRECT_DEPOSITS_KYC, RegistrationFlowStageName.DIRECT_DEPOSITS_KYC);

  // Returns a handler, so calling it during a render neither logs nor navigates. On a press the
  // tap is logged first, under the page on which the banner stands.
  const opening = (component: string, next: RouteName) => () => {
    logActionEvent(AnalyticsEventAction.TAPPED, route)(component);
    navigation.navigate(next);
  };
  // Both are needed: someone who is onboarding but has no stage falls through to the checks below.
  if (isOnboarding && stage) return <Section name="DirectDepositKycBanner" />;
  if (isPending) {
    const onPress = opening('direct_deposits_pending_banner', Routes.DirectDepositsInfoDrawer);
    // A page has to have this section at hand. The options screen lists both names in feature.ts.
    return <Section name="DirectDepositPendingBanner" onPress={onPress} />;
  }
  if (!canUpsell) return null;
  return (
    <CardProductInformationBanner
      hasRichText
      title={title}
      description={description}
      pillLabel={PILL_LABEL}
      ctaLabel={CTA_LABEL}
      ctaType="link"
      backgroundHeaderText={BACKGROUND_HEADER_TEXT}
      onPress={opening('direct_deposits_banner', Routes.DirectDepositPerksScreen)}
    />
  );
}
