/*
 * Draws the dashboard card that offers cashback to users without a subscription. A press opens no
 * page of its own: it sends a message into the chat, with a postback that goes along with the
 * text, and then logs the interaction.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { FeatureFlag } from '@/config/features';
import { sendMessageAndSwitchTab } from '@/features/assistant/discover/discoverSlice';
import { dashboardCopy } from '@/navigation/dashboardCopy';
import { useIsInFeatureFlag } from '@/state/featureHooks';
import { useAppDispatch } from '@/state/hooks';
import { DashboardModule } from '@/ui/cards/Card';
import { CardHeader } from '@/ui/cards/CardHeader';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Label } from '@/ui/text/Label';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { rewardsStrings } from '../rewardsStrings';

const { HEADER, INCOMPLETE, UPSELL_COPY_BOLD, UPSELL_BUTTON } = dashboardCopy.CASHBACK_UPSELL;

/** Invites those without a plan, through the chat. */
export default function CashbackUpsell() {
  const dispatch = useAppDispatch();
  const isSubscriber = useIsInFeatureFlag(FeatureFlag.SUBSCRIBED_TO_FENU_PLUS);
  const isUkOffboarding = useIsInFeatureFlag(FeatureFlag.UK_OFFBOARDING);
  const press = () => {
    dispatch(
      sendMessageAndSwitchTab({ text: rewardsStrings.SETUP_CASHBACK_CTA, postback: 'REWARDS_SIGN_UP' }),
    );
    logEventDeprecated(AnalyticEvents.DASHBOARD_INTERACTION, { action: 'opened_cashback_plus' });
  };
  // Either flag is enough to hide the card: a subscriber has CashbackModule in its place, and a
  // user who is being offboarded is not offered a plan.
  return (
    <DashboardModule isVisible={!isSubscriber && !isUkOffboarding} onPress={press}>
      <CardHeader header={HEADER} />
      <View style={styles.panel}>
        <Label value={INCOMPLETE} />
        <Text size={TextSize.HEADLINE} lineHeight={26} weight={TextWeight.BOLD}>
          {UPSELL_COPY_BOLD}
        </Text>
        <Text weight={TextWeight.SEMIBOLD} color={rebrandColors.blue}>
          {UPSELL_BUTTON}
        </Text>
        <Image name={ImageName.GIFT} width={PICTURE} height={PICTURE} style={styles.picture} />
      </View>
    </DashboardModule>
  );
}

/**
 * Has to stay above the styles, which read it while the module loads; a `const` declared further
 * down would throw there. The component may stand before it, since it reads the value only when it
 * is drawn.
 */
const PICTURE = 88;

/**
 * The picture is positioned absolutely and takes no room in the layout, so the panel's right
 * padding keeps the text off it: 88 for the picture plus a small gap. `overflow` cuts the picture
 * along the rounded corner.
 */
const styles = StyleSheet.create({
  panel: {
    gap: Spacing.XS,
    margin: Spacing.S,
    marginTop: 0,
    padding: Spacing.S,
    paddingRight: PICTURE + Spacing.XXS,
    paddingBottom: Spacing.M,
    borderRadius: Radii.XL,
    backgroundColor: rebrandColors.background,
    overflow: 'hidden',
  },
  picture: { position: 'absolute', right: 0, bottom: 0 },
});
