/*
 * Explains a grocery spending challenge on one scrolling, full-screen page. The end date comes in
 * through the route's params and the reward depends on an experiment bucket; both flow into a copy
 * function that builds the first section's text. The cross and the button leave through the same
 * helper, which goes back and passes along a tap log naming the control that was used. Without an
 * end date the page draws nothing and leaves the matter to useLeaveUnless.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useIsInMultivariateTest } from '@/state/featureHooks';
import { Button } from '@/ui/buttons/Button';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { useGoBackOnce } from '../useGoBackOnce';
import { explainersCopy } from './explainersCopy';

/**
 * Merged into the app's RouteParams, so that ScreenProps can type this screen's params from the
 * route alone.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    /** The challenge's last day, as it is to be read. */
    GrocerySpendChallengeExplainerScreen: { endDate: string };
  }
}

/**
 * Serves twice: its type picks the props of the screen, and its value is the screen given to the
 * tap log.
 */
const route = Routes.GrocerySpendChallengeExplainerScreen;
const copy = explainersCopy.GROCERY_SPEND_CHALLENGE_EXPLAINER;
/**
 * Already holds the action and the screen, so a call adds just the component, as in
 * logTap('close_btn').
 */
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, route);

/** The rules of the game about groceries. */
export default function GrocerySpendChallengeExplainerScreen({
  route: { params },
}: ScreenProps<typeof route>) {
  const { bottom } = useSafeArea();
  const goBack = useGoBackOnce();
  // Decides the reward that is promised: cash advance boost and badge inside the bucket, the badge
  // alone outside it.
  const hasBoost = useIsInMultivariateTest(
    MultivariateTests.GROCERY_SPEND_CHALLENGE,
    MultivariateTestBucket.C_SIDE,
  );
  // The type demands params, yet they are read with care here; an empty string counts as missing
  // too, as both checks below go by truthiness.
  const endDate = params?.endDate;
  // Has to stay above the early return, since React needs the same hooks in the same order on each
  // render.
  useLeaveUnless(endDate);
  if (!endDate) return null;

  // Called while rendering, it returns the handler for a later tap. The log goes to goBack as a
  // callback, so goBack settles if and when it is sent.
  const leave = (component: string) => () => goBack(() => logTap(component));
  return (
    <ScreenTemplate templateType={TemplateTypes.FULLSCREEN} hasCloseButton onClose={leave('close_btn')}>
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom }]}>
        <Header centered uppercase size={TextSize.LARGE_TITLE} weight={HeaderWeight.BOLD}>
          {copy.HEADER}
        </Header>
        <Section title={copy.HOW_IT_WORKS_TITLE} text={copy.HOW_IT_WORKS_BODY(endDate, hasBoost)} />
        <Section title={copy.WHAT_ARE_GROCERIES_TITLE} text={copy.WHAT_ARE_GROCERIES_BODY} />
        <View style={styles.end}>
          <View aria-hidden style={styles.bag}>
            <Image name={ImageName.FULL_SHOPPING_BAG} width={208} height={230} />
          </View>
          <Button label={copy.CTA} onPress={leave('primary_btn')} textStyle={styles.label} />
        </View>
      </ScrollView>
    </ScreenTemplate>
  );
}

/**
 * The body is rich text because the boost wording carries a <user_currency> tag.
 */
const Section = ({ title, text }: { title: string; text: string }) => (
  <View style={styles.section}>
    <Text size={TextSize.SMALL_TITLE} lineHeight={24} weight={TextWeight.BOLD}>
      {title}
    </Text>
    <Text hasRichText size={TextSize.BODY} lineHeight={20}>
      {text}
    </Text>
  </View>
);

/**
 * Both flexGrow values let the last block take up spare height, which pushes the button to the
 * bottom when the text is short. The bag's negative margin pulls the button up over the picture,
 * and pointerEvents keeps the picture from catching its taps.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: Spacing.M, paddingTop: scaleHeight(70, 90), paddingHorizontal: Spacing.S },
  section: { gap: Spacing.XXS },
  end: { flexGrow: 1, alignItems: 'flex-end', justifyContent: 'flex-end' },
  // Behind the button, whose label stays readable.
  bag: { marginBottom: -(Spacing.L + Spacing.S), pointerEvents: 'none' },
  label: { fontSize: TextSize.BODY, fontWeight: '500' },
});
