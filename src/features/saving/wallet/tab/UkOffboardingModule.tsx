/*
 * Draws a red dashboard card that tells of features leaving the UK and opens a web page about
 * them. A feature flag decides whether the card is visible, while the banner in the store can
 * supply the page's address. A press logs the click and then dispatches the action that opens the
 * page.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { buildConfig } from '@/config/buildConfig';
import { FeatureFlag } from '@/config/features';
import { openWebviewURL } from '@/notices/webview';
import { useIsInFeatureFlag } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectUkOffboardingBanner } from '@/state/shared/selectors';
import { DashboardModule } from '@/ui/cards/Card';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Text, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';

/** Tells users in the UK that they are losing a part of the app. */
export function UkOffboardingModule() {
  const dispatch = useAppDispatch();
  const isVisible = useIsInFeatureFlag(FeatureFlag.UK_OFFBOARDING);
  const banner = useAppSelector(selectUkOffboardingBanner);
  const press = () => {
    logEventDeprecated(AnalyticEvents.UK_OFFBOARDING_BAR_CLICKED);
    // The `||` covers a missing banner, a banner without `blogUrl` and an empty `blogUrl` alike:
    // each of them leads to the address in the build's config.
    dispatch(openWebviewURL({ url: banner?.blogUrl || buildConfig.UK_OFFBOARDING_URL }));
  };
  return (
    <DashboardModule isVisible={isVisible} onPress={press}>
      <View style={styles.panel}>
        <View style={styles.texts}>
          <Text size={18} weight={TextWeight.BOLD} color={rebrandColors.white}>
            Some of Fenu’s features are leaving the UK (for now)
          </Text>
          <Text weight={TextWeight.SEMIBOLD} color={rebrandColors.white}>
            Learn more →
          </Text>
        </View>
        <Image name={ImageName.DEAD_PIG} width={80} height={80} />
      </View>
    </DashboardModule>
  );
}

/**
 * The more specific `paddingRight` wins over `padding`, so the picture sits against the right edge
 * of the panel. `flex: 1` gives the texts the width that the 80 points of the picture leave over.
 */
const styles = StyleSheet.create({
  panel: {
    margin: Spacing.S,
    padding: Spacing.S,
    paddingRight: 0,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: Radii.XL,
    backgroundColor: rebrandColors.redTint1,
    overflow: 'hidden',
  },
  texts: { flex: 1, gap: Spacing.XXS },
});
