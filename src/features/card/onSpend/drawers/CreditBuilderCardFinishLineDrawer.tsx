/*
 * Holds back somebody who wants to leave just before the card is made, in one of two designs
 * chosen by a route param. The screen makes the two outcomes, going on and closing, and hands them
 * to whichever side is shown. Each side gives them to PictureDrawer, which runs one of them after
 * the drawer has slid away. Going on is merely logged, because the page beneath is the one to
 * return to.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { type ScreenProps, useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { AnimationDurations } from '@/ui/tokens/durations';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { scaledValue } from '@/utils/scaledValue';
import { AnimatedSparkles, type Sparkle } from './AnimatedSparkles';
import { drawersCopy } from './drawersCopy';
import { PictureDrawer } from './PictureDrawer';

declare module '@/navigation/routes' {
  interface RouteParams {
    /**
     * Left out, or with no params at all, it means the control side.
     */
    CreditBuilderCardFinishLineDrawer: { isTestSide?: boolean };
  }
}

const copy = drawersCopy.CreditBuilderCardFinishLineDrawer;
/**
 * Called with action and route here, it gives back a function that takes the name of what was
 * tapped.
 */
const logTapped = logActionEvent(AnalyticsEventAction.TAPPED, Routes.CreditBuilderCardFinishLineDrawer);

/**
 * Listed from top to bottom. The delays are not added up: each picture is given its own, and all
 * are mounted together. No duration is set, which leaves that to Moving.
 */
const sparkles: Sparkle[] = [
  {
    name: ImageName.SPARKLE,
    width: 24,
    height: 30,
    delay: AnimationDurations.normal,
    style: { top: 0, right: 36 },
  },
  {
    name: ImageName.SPARKLE_YELLOW,
    width: 28,
    height: 36,
    delay: 600,
    style: { top: scaleHeight(56, 40), right: 4 },
  },
  {
    name: ImageName.SPARKLE_BLUE,
    width: 36,
    height: 48,
    delay: AnimationDurations.long,
    style: { top: scaleHeight(112, 88), right: 40 },
  },
];

/** One step before the card is made, somebody wants to leave. On both sides of the test, waving it away means going. */
export default function CreditBuilderCardFinishLineDrawer({
  route,
}: ScreenProps<'CreditBuilderCardFinishLineDrawer'>) {
  const navigation = useStackNavigation();
  // Used for the button and for waving away, so both are logged as close_button and end on the
  // spend page.
  const close = () => {
    logTapped('close_button');
    navigation.navigate(Routes.SpendScreen);
  };
  const goOn = () => logTapped('continue_button');
  // The capital letter matters: JSX would take a lowercase name for a built-in element. Both sides
  // are defined outside the screen, so a new render keeps the same component and does not mount it
  // anew.
  const Side = route.params?.isTestSide ? TestSide : ControlSide;
  return <Side onContinue={goOn} onClose={close} />;
}

type SideProps = { onContinue: () => void; onClose: () => void };

/**
 * Here the main button leaves and the secondary one goes on.
 */
const ControlSide = ({ onContinue, onClose }: SideProps) => (
  <PictureDrawer
    maxHeight={460}
    header={copy.HEADER}
    description={copy.DESCRIPTION}
    onDismiss={onClose}
    picture={
      <View style={styles.skulls}>
        <Image name={ImageName.SKULLS_STARS} width={scaledValue(210)} height={scaledValue(230)} />
      </View>
    }
  >
    {leave => (
      <View style={styles.buttons}>
        <Button label={copy.EXIT} onPress={() => leave(onClose)} />
        <SecondaryButton label={copy.BACK} onPress={() => leave(onContinue)} />
      </View>
    )}
  </PictureDrawer>
);

/**
 * The buttons are the other way round from the control side: the main one goes on and the
 * secondary one leaves. Handlers follow the meaning and not the position, so the logged names stay
 * comparable between the sides.
 */
const TestSide = ({ onContinue, onClose }: SideProps) => (
  <PictureDrawer
    isDark
    maxHeight={468}
    header={copy.B_SIDE.HEADER}
    headerSize={64}
    description={copy.B_SIDE.SUBHEADER}
    onDismiss={onClose}
    picture={<AnimatedSparkles sparkles={sparkles} style={styles.sparkles} />}
  >
    {leave => (
      <>
        <Button label={copy.B_SIDE.CTA_PRIMARY} onPress={() => leave(onContinue)} />
        <SecondaryButton
          label={copy.B_SIDE.CTA_SECONDARY}
          onPress={() => leave(onClose)}
          style={styles.white}
        />
      </>
    )}
  </PictureDrawer>
);

/**
 * Both pictures are placed absolutely, so they take no room from the words. The white background
 * is for the secondary button on the dark side.
 */
const styles = StyleSheet.create({
  skulls: { position: 'absolute', top: -100, right: 0 },
  sparkles: { position: 'absolute', top: Spacing.M },
  buttons: { gap: Spacing.XXXS },
  white: { marginTop: Spacing.XXS, backgroundColor: 'white' },
});
