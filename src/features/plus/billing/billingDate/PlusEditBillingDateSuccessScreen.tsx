/*
 * Celebrates the new billing day with bouncing thumbs and chat bubbles, then leads on to the
 * onboarding checklist. The cycle comes from the store and not from the route, so the words depend
 * on the selection still being there. The button in the footer logs the press and puts the
 * checklist in this page's place.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { BounceIn } from 'react-native-reanimated';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { PlusOnboardingChecklistEntryEvents } from '@/features/advances/salaryAdvance/eligibilityEntryEventEnums';
import { selectSelectedBillingCycle } from '@/features/money/income/incomeSelectors';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { ChatBubbles } from '@/ui/templates/featureComponents';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { scaleSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { formatDate, SHORT_DAY_MONTH_DATE } from '@/utils/dates';
import { scaledValue } from '@/utils/scaledValue';
import { toBoldMarkdown } from '@/utils/text';
import { plusBillingCopy } from '../plusBillingCopy';

const route = Routes.PlusEditBillingDateSuccessScreen;
const copy = plusBillingCopy[route];

/** In points. On a low phone they keep clear of the words. */
const SCALE = scaleSmallDevice(0.6, 1);
/**
 * Each entry mixes the size of the picture with its place; the rendering splits them, giving the
 * size to the image and the rest to the style. The widths must differ, because they serve as React
 * keys. Offsets without SCALE stay put on a low phone: at 0.6 the first thumb shrinks to 80.4 by
 * 74.4, but remains at left 74 and top 13.
 */
const thumbs = [
  { width: 134 * SCALE, height: 124 * SCALE, left: 74, top: 13 },
  { width: 223 * SCALE, height: 206 * SCALE, right: -80 * SCALE, top: 75 * SCALE },
  { width: 103 * SCALE, height: 95 * SCALE, right: -20, bottom: 250 * SCALE },
  { width: 152 * SCALE, height: 141 * SCALE, left: 0, bottom: 150 * SCALE },
];

/** The new billing day, in passing: next is the advance. */
export default function PlusEditBillingDateSuccessScreen({ navigation }: ScreenProps<typeof route>) {
  // Can be missing. The bubble about the next bill is then left out and the one about the advance
  // stands alone.
  const cycle = useAppSelector(selectSelectedBillingCycle);
  const goOn = () => {
    // Drops a tap that comes after the page has lost focus, such as a second one during the
    // transition, which would otherwise log and navigate again.
    if (!navigation.isFocused()) return;
    // The event receives the whole cycle under this key, not just the date.
    logEventDeprecated(AnalyticEvents.PLUS_ONBOARDING_SUCCESS_CONTINUE_PRESS, { selectedBillingDate: cycle });
    // Replacing means that going back from the checklist doesn't return to the celebration. The
    // entry point tells the checklist which page and which button led there.
    navigation.replace(Routes.PlusOnboardingChecklistScreen, {
      entryPoint: {
        from: route,
        event: PlusOnboardingChecklistEntryEvents.EDITING_BILLING_CONTINUE_BUTTON_PRESS,
      },
    });
  };

  // The thumbs pop up one after another, as each waits for its index times the standard duration:
  // none for the first, three times for the fourth. They come before the header in the tree, so
  // the words are painted over them.
  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      FixedFooter={<Button trackEvent label={copy.BUTTON} onPress={goOn} />}
    >
      <View style={styles.page}>
        {thumbs.map(({ width, height, ...place }, index) => (
          <Animated.View
            key={width}
            entering={BounceIn.delay(AnimationDurations.standard * index)}
            style={[styles.thumb, place]}
          >
            <Image name={ImageName.THUMBS_UP} width={width} height={height} />
          </Animated.View>
        ))}
        <Header
          uppercase
          weight={HeaderWeight.BLACK}
          size={scaledValue(102)}
          lineHeight={scaledValue(86)}
          color={rebrandColors.white}
        >
          {copy.TITLE}
        </Header>
        <ChatBubbles
          animateBubbles
          initialDelay={AnimationDurations.long}
          messages={[
            ...(cycle
              ? [
                  copy.NEXT_BILLING_MESSAGE(
                    toBoldMarkdown(formatDate(cycle.date, SHORT_DAY_MONTH_DATE)),
                    toBoldMarkdown(cycle.description),
                  ),
                ]
              : []),
            copy.ADVANCE_MESSAGE,
          ]}
        />
      </View>
    </ScreenTemplate>
  );
}

/**
 * Hiding the overflow cuts off the thumbs that reach past the edge, such as the second with its
 * negative right offset. Their absolute position keeps them out of the column, so that the title
 * and the bubbles stay centred.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    overflow: 'hidden',
    gap: Spacing.M,
    paddingHorizontal: Spacing.S,
    backgroundColor: rebrandColors.bullishBlue,
  },
  thumb: { position: 'absolute' },
});
