/*
 * Shows one plan at a time in detail: a tab bar to choose it, its features with ticks and, for a
 * paid plan, the button that leads to signing up. The chosen plan belongs to the caller, who gets
 * changes through `onPress` and hands the plan back as `planTitle`. Features and sign-up both read
 * their texts and target from the same themes, which are built with the highest advance amount
 * from the store.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { selectLocaleMax } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { SubscriptionPlanName } from '@/features/plus/subscription/subscriptionEnums';
import { selectSubscriptionPlans } from '@/features/plus/subscription/subscriptionSlice';
import { useAppSelector } from '@/state/hooks';
import { Moving } from '@/ui/animation/Moving';
import { SecondaryAccessoryButton } from '@/ui/buttons/Button';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import type { PaidPlan } from '../chooser/fighterLook';
import { MissingPrice } from '../MissingPrice';
import { planCloserLookThemes } from '../planData';
import { SubscriptionTitle } from '../planEnums';
import { planLabels } from '../planLabels';
import { planUpsellCopy } from '../planUpsellCopy';
import { unbroken } from '../unbroken';
import { useOpenSignUp } from '../useOpenSignUp';
import { FeatureItemListTitle } from './FeatureItemListTitle';
import { NavigationTabBar } from './NavigationTabBar';
import { TermsConditionsPrivacy } from './TermsConditionsPrivacy';

type Props = {
  /**
   * Finished elements, not components: they are placed as they are and get no props from here.
   */
  Header: ReactNode;
  Subheader: ReactNode;
  planTitle: SubscriptionTitle;
  /** Told which plan the bar shows: when it is pressed, and when it was handed another one. */
  onPress: (planTitle: SubscriptionTitle) => void;
  style?: StyleProp<ViewStyle>;
};

/** What each plan holds, to be ticked off one by one. */
export function PlansCloserLook({ Header, Subheader, planTitle, onPress, style }: Props) {
  // The `key` makes a new plan a new element, so the old contents are unmounted and the fade plays
  // again; without it the texts would just be swapped. The check for FREE also narrows the type to
  // `PaidPlan`, which `SignUp` needs for its lookups.
  return (
    <View style={[styles.section, style]}>
      {Header}
      <View style={styles.subheader}>{Subheader}</View>
      <NavigationTabBar focusedPlan={planTitle} onPress={onPress} />
      <Moving key={planTitle} motion="fadeIn">
        <Features planTitle={planTitle} />
        {planTitle !== SubscriptionTitle.FREE && <SignUp planTitle={planTitle} />}
      </Moving>
    </View>
  );
}

/**
 * The titles serve as keys, so they have to differ within a plan. A feature without a text shows
 * its title alone.
 */
function Features({ planTitle }: { planTitle: SubscriptionTitle }) {
  const { featuresTitle, features } = planCloserLookThemes(useAppSelector(selectLocaleMax))[planTitle];
  // The free plan has no title line, but a blank of 31 points in its place. As no button follows
  // it, `lastFeatures` comes later in the style array and puts 73 points below the list instead of
  // the usual small space.
  const isFree = planTitle === SubscriptionTitle.FREE;
  return (
    <>
      {isFree ? (
        <View style={styles.noTitle} />
      ) : (
        <FeatureItemListTitle
          text={featuresTitle}
          textStyle={styles.listTitle}
          tickColor={rebrandColors.green}
          style={styles.listFrame}
        />
      )}
      <View style={[styles.features, isFree && styles.lastFeatures]}>
        {features.map(({ title, text }) => (
          <View key={title} style={styles.feature}>
            <View style={styles.texts}>
              <Text
                size={TextSize.BODY}
                weight={TextWeight.SEMIBOLD}
                lineHeight={22}
                color={rebrandColors.trustyBlue}
              >
                {title}
              </Text>
              {Boolean(text) && (
                <Text hasRichText lineHeight={20} color={rebrandColors.blueTint3}>
                  {unbroken(text)}
                </Text>
              )}
            </View>
            <SVGComponent
              name={SVGName.TICK_THIN_CIRCLE}
              width={24}
              height={24}
              strokeColor={rebrandColors.green}
            />
          </View>
        ))}
      </View>
    </>
  );
}

/**
 * Leads from a card's title to the name under which the store keeps the plan. There is no entry
 * for FREE, so a new paid plan needs one here before it can show a price.
 */
const planNames = {
  [SubscriptionTitle.PLUS]: SubscriptionPlanName.PLUS_MONTHLY,
  [SubscriptionTitle.BUILDER]: SubscriptionPlanName.VORDA_MONTHLY,
};

/**
 * Mounted for paid plans only. The label of the button is made from the plan's name and its
 * amount.
 */
function SignUp({ planTitle }: { planTitle: PaidPlan }) {
  const maxPossibleAmount = useAppSelector(selectLocaleMax);
  // Undefined while the store has no such plan; the label is then built without an amount.
  // Selecting the bare amount means that other changes to the plans do not render this again.
  const amount = useAppSelector(state => selectSubscriptionPlans(state)[planNames[planTitle]]?.amount);
  const openSignUp = useOpenSignUp();
  // Taken from the same themes as the features above, so the button and the list belong to one
  // plan.
  const { cta } = planCloserLookThemes(maxPossibleAmount)[planTitle];
  return (
    <>
      <MissingPrice style={styles.notice} />
      <SecondaryAccessoryButton
        hasRichText
        label={planUpsellCopy.BORROW_TAB_REDESIGN.PLANS_CLOSER_LOOK.CTA(planLabels[planTitle], amount)}
        onPress={() => {
          // The route is read for the event alone; `openSignUp` gets the whole `cta`. The event
          // goes first, so the press is logged before the sign-up opens.
          const { route } = cta;
          logEventDeprecated(AnalyticEvents.BORROW_TAB_CLOSER_LOOK_CTA_PRESSED, { route, maxPossibleAmount });
          openSignUp(cta);
        }}
        style={styles.button}
        textStyle={styles.buttonText}
      />
      <TermsConditionsPrivacy color={rebrandColors.blackTint2} style={styles.terms} />
    </>
  );
}

/**
 * `style` from the caller follows `section` and can override it. The side margins are not set
 * here.
 */
const styles = StyleSheet.create({
  section: { paddingTop: Spacing.XXL, backgroundColor: rebrandColors.naughtyNavy },
  subheader: { alignSelf: 'center', maxWidth: 310, marginTop: Spacing.XXXS, marginBottom: Spacing.L },
  noTitle: { height: 31 },
  listTitle: { color: rebrandColors.blueTint3 },
  listFrame: { borderColor: rebrandColors.blueTint3 },
  features: { gap: 18, paddingBottom: Spacing.XS },
  lastFeatures: { paddingBottom: 73 },
  feature: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S },
  texts: { flex: 1 },
  notice: { marginTop: Spacing.S },
  button: { marginTop: Spacing.S, paddingVertical: 20, paddingHorizontal: Spacing.XS },
  buttonText: { fontSize: TextSize.BODY },
  terms: { marginTop: Spacing.S },
});
