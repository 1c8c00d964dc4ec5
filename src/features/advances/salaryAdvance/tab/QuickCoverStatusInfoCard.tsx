/*
 * Shows the status of the quick cover and opens the screen that fits it. The status given by the
 * caller picks the title, the usual subtitle, the colour and the destination, while the inactive
 * reason from the store can replace the subtitle. Both the rendering and the tap are logged under
 * one component name.
 */
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logEvent } from '@/analytics/analyticsLogging';
import { useLogRendered } from '@/analytics/useLogRendered';
import { quickCoverCopy } from '@/features/advances/quickCover/quickCoverCopy';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { InfoCard } from '@/ui/cards/InfoCard';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { QuickCoverInfoCardStates, QuickCoverInvalidReasons } from '../salaryAdvanceEnums';
import { selectQuickCoverInactiveReason, selectQuickCoverSettings } from '../salaryAdvanceSelectors';

const component = 'QuickCoverStatusInfoCard';
const { INFO_CARD } = quickCoverCopy;

/** How the cover that steps in by itself stands. It leads to its settings, or to setting it up. */
export function QuickCoverStatusInfoCard({ status }: { status: QuickCoverInfoCardStates }) {
  const navigation = useStackNavigation();
  const quickCoverSettings = useAppSelector(selectQuickCoverSettings);
  const reason = useAppSelector(selectQuickCoverInactiveReason);
  // Each status needs an entry in INFO_CARD: destructuring a missing one would throw while
  // rendering.
  const { TITLE, SUBTITLE } = INFO_CARD[status];
  useLogRendered({ component, extra: { quickCoverInfoCardStatus: status, quickCoverSettings } });

  const onPress = () => {
    logEvent({
      component,
      action: AnalyticsEventAction.TAPPED,
      extra: { quickCoverInfoCardStatus: status },
    });
    // Only UPSELL leads to the setup drawer. A DISCONNECTED cover counts as set up and opens the
    // manage screen.
    const isSetUp = status !== QuickCoverInfoCardStates.UPSELL;
    navigation.navigate(isSetUp ? Routes.ManageQuickCoverScreen : Routes.QuickCoverSetupDrawer);
  };
  // An active loan as the reason replaces the subtitle only. The title and the colour still follow
  // the status, so with DISCONNECTED the loan's text would appear in red.
  return (
    <InfoCard
      Icon={<Image name={ImageName.MONEY_BAG_SPEED} width={40} height={38} />}
      backgroundColor={rebrandColors.white}
      onPress={onPress}
    >
      <Text testID="quick_cover_status_infocard" size={TextSize.BODY} weight={TextWeight.MEDIUM}>
        {TITLE}
      </Text>
      <Text
        size={TextSize.FOOTNOTE}
        color={status === QuickCoverInfoCardStates.DISCONNECTED ? rebrandColors.reallyRed : undefined}
      >
        {reason === QuickCoverInvalidReasons.ACTIVE_LOAN ? INFO_CARD.ACTIVE_LOAN_SUBTITLE : SUBTITLE}
      </Text>
    </InfoCard>
  );
}
