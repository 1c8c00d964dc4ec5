/*
 * Draws a full-screen scrolling page: a help button, a sideways strip of featured prompts, and a
 * rounded panel that takes up the remaining height. A feature flag decides whether the panel holds
 * the UK offboarding module alone or a stack of setup and discovery cards. Nothing is fetched
 * here: the strip reads featured items from the discover slice through a selector. Pressing one
 * dispatches an action, which a saga turns into a move to the chat and a message there.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { FeatureAccess, FeatureFlag } from '@/config/features';
import { UkOffboardingModule } from '@/features/saving/wallet/tab/UkOffboardingModule';
import { useCanUseFeature, useIsInFeatureFlag } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { openIntercom } from '@/state/shared/actions';
import { Touchable } from '@/ui/buttons/Touchable';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { CreditScoreDiscoveryContent } from './CreditScoreDiscoveryContent';
import { DiscoverSetup } from './DiscoverSetup';
import { selectFeaturedItems } from './discoverSelectors';
import { sendMessageAndSwitchTab } from './discoverSlice';
import { discoverStrings } from './discoverStrings';
import { PlusSetupFeatures } from './PlusSetupFeatures';
import { QuickCommandButton } from './QuickCommand';
import { RewardsDiscoveryContent } from './RewardsDiscoveryContent';

/** The Borrow tab of those who can't borrow: what there is to ask, and to set up. */
export default function DiscoverScreen() {
  // The inset is added to the scrolled content's padding and not to the scroller, so it moves away
  // with the content when the user scrolls.
  const { top } = useSafeArea();
  // Only the offboarding branch uses the height. Its box is at least the window's height less 300,
  // so 544 in a window of 844, and it follows a change of window size because the hook renders the
  // page again.
  const { height } = useWindowDimensions();
  // The flag swaps the cards of the panel only. The help button and the featured strip stand
  // outside the choice and stay in both cases.
  const isUkOffboarding = useIsInFeatureFlag(FeatureFlag.UK_OFFBOARDING);
  const canUseCreditScore = useCanUseFeature(FeatureAccess.CREDIT_SCORE);
  const canUseRewards = useCanUseFeature(FeatureAccess.REWARDS);

  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      lowerBackgroundColor={colors.background}
      style={styles.page}
    >
      <ScrollView contentContainerStyle={[styles.content, { paddingTop: top + Spacing.XXS }]}>
        <DiscoverHeaderHelpButton />
        <DiscoverHeader />
        <View style={styles.panel}>
          {isUkOffboarding ? (
            <View style={{ minHeight: height - 300 }}>
              <UkOffboardingModule />
            </View>
          ) : (
            <>
              <Text size={TextSize.BODY} weight={TextWeight.MEDIUM}>
                {discoverStrings.MORE}
              </Text>
              <PlusSetupFeatures />
              {canUseCreditScore && <CreditScoreDiscoveryContent />}
              {canUseRewards && <RewardsDiscoveryContent />}
              <DiscoverSetup />
            </>
          )}
        </View>
      </ScrollView>
    </ScreenTemplate>
  );
}

/**
 * Opens the support chat and logs the opening. The picture carries no words, so the accessibility
 * label is what a screen reader has to announce.
 */
function DiscoverHeaderHelpButton() {
  const dispatch = useAppDispatch();
  const press = () => {
    dispatch(openIntercom());
    logEventDeprecated(AnalyticEvents.INTERCOM_OPENED);
  };
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel="Help"
      reach={5}
      onPress={press}
      style={styles.help}
    >
      <Image name={ImageName.LIFESAVER} width={35} height={35} />
    </Touchable>
  );
}

/** What the backend puts forward. */
function DiscoverHeader() {
  const dispatch = useAppDispatch();
  // The list is empty when no featured category is in the store, as before the first successful
  // fetch. The strip then keeps its padding but shows no chips.
  const items = useAppSelector(selectFeaturedItems);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.header}
      contentContainerStyle={styles.chips}
    >
      {items.map(({ id, ctaText, command: text, postback }) => (
        <QuickCommandButton
          key={id}
          label={ctaText}
          onPress={() => dispatch(sendMessageAndSwitchTab({ text, postback, source: 'quick_command' }))}
        />
      ))}
    </ScrollView>
  );
}

/**
 * Both the scrolled content and the panel grow, so on a page with few cards the panel's background
 * still reaches the bottom. The help button's radius of 18 is just over half its 35-wide picture,
 * which makes its shape a circle.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: rebrandColors.blue },
  content: { flexGrow: 1 },
  help: { alignSelf: 'flex-end', marginHorizontal: Spacing.S, borderRadius: 18 },
  // What is left of the page belongs to the panel.
  header: { flexGrow: 0 },
  chips: { gap: Spacing.XXS, paddingHorizontal: Spacing.S, paddingVertical: Spacing.S },
  panel: {
    flexGrow: 1,
    gap: Spacing.S,
    padding: Spacing.S,
    paddingTop: Spacing.M,
    // The last card clears the bar of tabs.
    paddingBottom: 70,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.background,
  },
});
