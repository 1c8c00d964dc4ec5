/*
 * Offers the card below the credit score in one of two designs, chosen by the user's side of an
 * experiment. Both designs take their amount and their tap action from one hook, so they log the
 * same data and open the same modal with the same entry point. Both also contain the product row,
 * which reports its visibility so that a slimmer offer can stay away meanwhile. Apart from that
 * they differ in copy, colours and pictures, and each lays its button over the bottom of a clipped
 * card.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { selectLocaleMax } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { UpsellModalEntryPoints } from '@/features/card/state/upsellEntryPoints';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { selectMultivariateTest } from '@/state/shared/selectors';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { creditScoreCopy } from '../creditScoreCopy';
import { useReportedVisibility } from './useReportedVisibility';

const copy = creditScoreCopy.CREDIT_SCORE_CBC_BIG_UPSELL_CARD;
/**
 * The action is bound once here; each call then adds the component's name and the event's data.
 */
const logTapped = logActionEvent(AnalyticsEventAction.TAPPED);

type Props = { entryPoint: UpsellModalEntryPoints };

/** Offers the card in the design of the user's side of the test; on other sides, nothing. */
export function BigUpsell(props: Props) {
  // A user without a side gets the A design, so the offer does not depend on the experiment being
  // assigned. A side other than A and B renders nothing, and then no product row is mounted
  // either.
  const side = useAppSelector(selectMultivariateTest(MultivariateTests.CBC_UPSELLS_REDESIGN));
  if (!side || side === MultivariateTestBucket.A_SIDE) return <CreditScoreCBCBigUpsellCard {...props} />;
  return side === MultivariateTestBucket.B_SIDE ? <CreditScoreCBCBigUpsellCardV2 {...props} /> : null;
}

/**
 * Gives a design the amount for its copy and the handler for its button. The logged amount is the
 * one the user has just read, as both come from the same selector value. Both designs log under
 * one component name.
 */
function useOffer(entryPoint: UpsellModalEntryPoints) {
  const navigation = useStackNavigation();
  const maxPossibleAmount = useAppSelector(selectLocaleMax);
  // Logs first and navigates afterwards. The entry point goes into both calls, so the modal knows
  // where it was opened from just as the event does.
  const open = () => {
    logTapped('CreditScoreCBCBigUpsellCard', { entryPoint, maxPossibleAmount });
    navigation.navigate(Routes.CardUpsellModal, { entryPoint });
  };
  return { maxPossibleAmount, open };
}

/**
 * Stands outside the coloured card in both designs, so it takes no colour from them.
 */
const SectionHeader = () => (
  <Header uppercase weight={HeaderWeight.BOLD} size={TextSize.HEADLINE} style={styles.sectionHeader}>
    {copy.SECTION_HEADER}
  </Header>
);

/**
 * The first colour is for the product's name and the second for its logo.
 */
type LookProps = { color: string; accentColor: string };

/** The slim card stays away while this row can be seen. */
function ProductRow({ color, accentColor }: LookProps) {
  // The returned ref has to sit on the row's own view, as that is the view whose visibility is
  // reported. Collapsable is off because Android may otherwise drop a view that only does layout,
  // and there would be nothing left to measure.
  const row = useReportedVisibility();
  // When both colours are the same the logo turns white, otherwise it takes the accent. White with
  // white therefore gives a white logo, and the navy name with the blue accent a blue one.
  return (
    <View ref={row} collapsable={false} style={styles.productRow}>
      <SVGComponent
        name={SVGName.FENU_LOGO}
        width={40}
        height={24}
        fillColor={accentColor === color ? rebrandColors.white : accentColor}
        accentColor={rebrandColors.blue}
      />
      <Header weight={HeaderWeight.BOLD} size={TextSize.MEDIUM_TITLE} lineHeight={28} color={color}>
        {copy.HEADER}
      </Header>
    </View>
  );
}

/**
 * The dark design, with its features as plain lines of rich text. Each line is its own React key,
 * so the copy must not contain the same line twice. The badge and the blank card come before the
 * button, so the button is painted over them where they overlap.
 */
export function CreditScoreCBCBigUpsellCard({ entryPoint }: Props) {
  const { maxPossibleAmount, open } = useOffer(entryPoint);
  // Only the colours of the button depend on this: a green fill with dark text for the post-auth
  // entry point of the borrow tab, a white outline with white text for others. The action is the
  // same either way.
  const isSetUp = entryPoint === UpsellModalEntryPoints.BORROW_TAB_CREDIT_SCORE_POST_AUTH;
  return (
    <View>
      <SectionHeader />
      <View style={[styles.card, styles.dark]}>
        <ProductRow color={rebrandColors.white} accentColor={rebrandColors.white} />
        <Header weight={HeaderWeight.BOLD} size={TextSize.HEADLINE} color={rebrandColors.white}>
          {copy.SUBHEADER}
        </Header>
        <View style={styles.features}>
          {copy.SUBSCRIPTION_FEATURES(maxPossibleAmount).map(line => (
            <Text hasRichText key={line} lineHeight={20} color={rebrandColors.white}>
              {line}
            </Text>
          ))}
        </View>
        <View style={styles.badge} aria-hidden>
          <SVGComponent
            name={SVGName.STAR_BADGE}
            width={128}
            height={134}
            fillColor={rebrandColors.purpleTint3}
            rotate="-37deg"
          />
        </View>
        <Image name="cardBlank" width={116} height={64} style={styles.blankCard} />
        <Touchable
          accessibilityRole="button"
          onPress={open}
          style={[styles.callToAction, isSetUp ? styles.green : styles.outlined]}
        >
          <Text
            size={TextSize.BODY}
            lineHeight={24}
            color={isSetUp ? rebrandColors.naughtyNavy : rebrandColors.white}
          >
            {copy.CTA}
          </Text>
        </Touchable>
      </View>
    </View>
  );
}

/**
 * The light design, with an arrow before each feature and a blue button for each entry point. The
 * feature's text takes the rest of its row, so a long line wraps beside the arrow instead of
 * running out of the card. Here too the lines are keys and must differ, and the button comes after
 * the pictures so that none of them covers it.
 */
export function CreditScoreCBCBigUpsellCardV2({ entryPoint }: Props) {
  const { maxPossibleAmount, open } = useOffer(entryPoint);
  return (
    <View>
      <SectionHeader />
      <View style={[styles.card, styles.light]}>
        <ProductRow color={rebrandColors.naughtyNavy} accentColor={rebrandColors.blue} />
        <Header weight={HeaderWeight.BOLD} size={TextSize.HEADLINE} color={rebrandColors.naughtyNavy}>
          {copy.SUBHEADER_TEST}
        </Header>
        <View style={styles.features}>
          {copy.SUBSCRIPTION_FEATURES_TEST(maxPossibleAmount).map(line => (
            <View key={line} style={styles.feature}>
              <SVGComponent
                name={SVGName.ARROW_SKETCH}
                width={20}
                height={14}
                fillColor={rebrandColors.naughtyNavy}
                strokeColor={rebrandColors.naughtyNavy}
              />
              <Text hasRichText lineHeight={20} color={rebrandColors.bullishBlue} style={styles.grow}>
                {line}
              </Text>
            </View>
          ))}
        </View>
        <Image name="creditBuilderCardPerspective" width={184} height={120} style={styles.perspectiveCard} />
        <Image name="sparkle_blue" width={21} height={28} style={styles.firstSparkle} />
        <Image name="sparkle_yellow" width={21} height={28} style={styles.secondSparkle} />
        <Image name="sparkle_yellow" width={36} height={48} style={styles.thirdSparkle} />
        <Touchable accessibilityRole="button" onPress={open} style={[styles.callToAction, styles.blue]}>
          <Text size={TextSize.BODY} lineHeight={24} color={rebrandColors.white}>
            {copy.CTA}
          </Text>
        </Touchable>
      </View>
    </View>
  );
}

/**
 * The button is positioned absolutely and takes no space in the layout, so the card's bottom
 * padding reserves it: 40 for the button's height, one Spacing.S below it and one above. A change
 * to the button's height or bottom needs the same change there. The pictures with a negative right
 * or bottom reach past the card's edge and are cut off by its hidden overflow.
 */
const styles = StyleSheet.create({
  sectionHeader: { marginBottom: Spacing.S },
  card: {
    minHeight: 341,
    overflow: 'hidden',
    padding: Spacing.S,
    paddingBottom: 40 + 2 * Spacing.S,
    borderRadius: Radii.XL,
    gap: Spacing.S,
  },
  dark: { backgroundColor: rebrandColors.naughtyNavy },
  light: { backgroundColor: rebrandColors.blueTint3 },
  productRow: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: Spacing.XXS },
  features: { gap: Spacing.XXS },
  feature: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XXS },
  grow: { flex: 1 },
  callToAction: {
    position: 'absolute',
    left: Spacing.S,
    bottom: Spacing.S,
    minWidth: 135,
    height: 40,
    paddingHorizontal: Spacing.XXS,
    borderRadius: Radii.M,
    alignItems: 'center',
    justifyContent: 'center',
  },
  green: { backgroundColor: rebrandColors.greenTint1 },
  outlined: { borderWidth: 1, borderColor: rebrandColors.white, backgroundColor: rebrandColors.naughtyNavy },
  blue: { backgroundColor: rebrandColors.blue },
  badge: { position: 'absolute', right: -38, bottom: -46 },
  blankCard: { position: 'absolute', right: -14, bottom: 24, transform: [{ rotate: '15deg' }] },
  perspectiveCard: { position: 'absolute', right: -64, top: 8 },
  firstSparkle: { position: 'absolute', right: 118, top: 12 },
  secondSparkle: { position: 'absolute', right: 8, top: 118 },
  thirdSparkle: { position: 'absolute', right: 4, top: 4 },
});
