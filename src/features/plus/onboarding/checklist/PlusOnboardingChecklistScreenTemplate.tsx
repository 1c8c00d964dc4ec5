/*
 * Frames the checklist in one of two looks, chosen by the side the user has in the redesign
 * experiment. Control puts the steps on a white panel under a blue header with donuts; Test uses
 * the plain onboarding template, and its two sides differ in their texts alone. The steps come in
 * as children and the closing as a callback, so neither look knows what the list holds. A second
 * experiment, on choosing an intent, adds a line with the price, and does so only within Test.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { selectSubscriptionMonthlyAmount } from '@/features/plus/subscription/subscriptionSlice';
import { useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppSelector } from '@/state/hooks';
import { selectMultivariateTest } from '@/state/shared/selectors';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { HubScreenTemplate } from '@/ui/templates/HubScreenTemplate';
import { CloseNavButton } from '@/ui/templates/NavButtons';
import { OnboardingScreenTemplate } from '@/ui/templates/OnboardingScreenTemplate';
import { Currency } from '@/ui/text/Currency';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { plusOnboardingCopy } from '../plusOnboardingCopy';

const copy = plusOnboardingCopy.PlusOnboardingChecklistScreen;
/**
 * Names of sides, not of experiments: B_SIDE is compared below for the redesign and for the choice
 * of intent.
 */
const { B_SIDE, C_SIDE } = MultivariateTestBucket;

/**
 * Used for the coloured ground and for the height of the panel under it, which have to agree.
 */
const HEADER_HEIGHT = 300;
const donuts = {
  width: 169,
  height: 109,
  iconPositions: [
    { left: 123, top: 20 },
    { left: -112, top: 95 },
    { left: -39, bottom: -50 },
    { right: -40, bottom: -20 },
  ],
};

type Props = { onClose: () => void; children: ReactNode };

/** The frame of the four steps, by the side of an experiment on how it looks. */
export function PlusOnboardingChecklistScreenTemplate(props: Props) {
  // A user who has no side yet, or one other than these two, gets Control.
  const side = useAppSelector(selectMultivariateTest(MultivariateTests.PLUS_ONBOARDING_CHECKLIST_REDESIGN));
  if (side === B_SIDE) return <Test {...props} header={copy.MAIN_ACCOUNT_TITLE} subheader={copy.SUBTITLE} />;
  if (side === C_SIDE) return <Test {...props} header={copy.TITLE_TEST} subheader={copy.SUBTITLE_TEST} />;
  return <Control {...props} />;
}

/**
 * The close button is a sibling of the template and not its child, so it stays in its corner while
 * the content scrolls beneath it.
 */
function Control({ onClose, children }: Props) {
  // The panel fills at least what the header leaves of the window: 844 points less 300 gives 544.
  // With few steps the blue would otherwise show below them.
  const { height } = useWindowDimensions();
  // The button is placed absolutely, so the inset of the status bar has to be added by hand.
  const { top } = useSafeArea();
  return (
    <View style={styles.page}>
      <HubScreenTemplate
        HubHeader={HubHeader}
        BackgroundText={BackgroundText}
        backgroundColor={rebrandColors.blueTint1}
        backgroundHeight={HEADER_HEIGHT}
        primaryImage={ImageName.DONUT}
        iconArrangements={donuts}
      >
        <View style={[styles.panel, { minHeight: height - HEADER_HEIGHT }]}>{children}</View>
      </HubScreenTemplate>
      <CloseNavButton
        isVisible
        onPress={onClose}
        svgStyle={{ strokeColor: rebrandColors.white }}
        style={[styles.close, { top: top + Spacing.XXS }]}
      />
    </View>
  );
}

/**
 * Handed to the template as a component. It is defined at module level because a function made
 * anew inside Control would be a new type on each render, and React would mount it afresh.
 */
const HubHeader = () => (
  <View style={styles.heading}>
    <Header
      centered
      uppercase
      weight={HeaderWeight.BOLD}
      size={44}
      lineHeight={46}
      color={rebrandColors.white}
    >
      {copy.MAIN_ACCOUNT_TITLE}
    </Header>
    <Header
      centered
      uppercase
      weight={HeaderWeight.BOLD}
      size={22}
      lineHeight={26}
      color={rebrandColors.white}
    >
      {copy.SUBTITLE}
    </Header>
  </View>
);

/**
 * Decoration behind the header: one word in huge letters, tilted by 30 degrees and almost
 * transparent. At 1200 wide, starting 200 to the left, it runs over both sides of a phone.
 */
const BackgroundText = () => (
  <Header
    weight={HeaderWeight.BOLD}
    size={94}
    lineHeight={90}
    color={rebrandColors.white}
    style={styles.letters}
  >
    {copy.BACKGROUND_TEXT}
  </Header>
);

/**
 * After `onClose` and `children` are taken out, `texts` holds just the header and the subheader,
 * which go on to the template under the same names.
 */
function Test({ onClose, children, ...texts }: Props & { header: string; subheader: string }) {
  // With the extra line above the steps the top margin shrinks from XL to M.
  const hasChosenIntent = useIsInMultivariateTest(MultivariateTests.REGISTRATION_CHOOSE_INTENT, B_SIDE);
  return (
    <OnboardingScreenTemplate {...texts} hasCloseButton onClose={onClose}>
      <View style={[styles.steps, { marginTop: hasChosenIntent ? Spacing.M : Spacing.XL }]}>
        {hasChosenIntent && <PlusChecklistSubheader />}
        {children}
      </View>
    </OnboardingScreenTemplate>
  );
}

function PlusChecklistSubheader() {
  // The amount is a string, or undefined while no price is known. The price is left out then, but
  // the words beside it stay; '4.99' is parsed to 4.99 for Currency.
  const amount = useAppSelector(selectSubscriptionMonthlyAmount);
  return (
    <View style={styles.subheader}>
      <Text uppercase weight={TextWeight.BOLD} size={TextSize.BODY}>
        {copy.SUBHEADER}
      </Text>
      {amount !== undefined && (
        <View style={styles.price}>
          <Currency amount={Number.parseFloat(amount)} size={TextSize.BODY} />
          <Text size={TextSize.BODY}>{copy.PER_MONTH}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * `close` needs its zIndex to stay over the template, and gets its `top` in Control, where the
 * inset is known.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  close: { position: 'absolute', right: Spacing.S, zIndex: 5 },
  panel: { padding: Spacing.S, paddingTop: Spacing.M, backgroundColor: rebrandColors.white },
  heading: { gap: Spacing.XXS, paddingHorizontal: Spacing.S },
  letters: {
    position: 'absolute',
    width: 1200,
    left: -200,
    opacity: 0.08,
    transform: [{ rotate: '-30deg' }],
  },
  steps: { gap: Spacing.S, marginBottom: Spacing.L },
  subheader: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  price: { flexDirection: 'row', alignItems: 'baseline' },
});
