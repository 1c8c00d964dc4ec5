/*
 * Full-page notice for a card that could not be added, with two ways out that lead to the same
 * place. The close button and the footer button both go through leave, which logs the press and
 * replaces this page with the checklist, telling it which of the two was used. The entrance is
 * staged with two shared durations: the skull bounces in after normal, the bubbles start after
 * long, and the footer button fades in last.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { BounceIn } from 'react-native-reanimated';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { PlusOnboardingChecklistEntryEvents as Entry } from '@/features/advances/salaryAdvance/eligibilityEntryEventEnums';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { Moving } from '@/ui/animation/Moving';
import { ChatBubbles } from '@/ui/bubbles/ChatBubbles';
import { PrimaryInvertedButton } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { scaleSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { scaledValue } from '@/utils/scaledValue';
import { plusBillingCopy } from '../plusBillingCopy';

/**
 * One constant serves as key to the wording, as type of the screen's props and as the from of the
 * entry point, so the three can't drift apart.
 */
const route = Routes.PlusOnboardingAddRecurringSubCardFailureScreen;
const { TITLE, MESSAGES, BUTTON } = plusBillingCopy[route];
/**
 * The footer waits for long + normal * MESSAGES.length, so three messages would give long plus
 * three times normal. A message added to the copy moves the button back by itself.
 */
const { normal, long } = AnimationDurations;
/** On a low phone there is to be room for the words, too. */
const SCALE = scaleSmallDevice(0.7, 1);

/**
 * Each pair holds first the event that is logged here, then the entry event that is handed to the
 * checklist. leave takes them apart by position, so their order matters.
 */
const ways = {
  button: [
    AnalyticEvents.PLUS_ONBOARDING_ADD_RECURRING_SUB_CARD_FAILURE_PRIMARY_PRESS,
    Entry.ADD_CARD_FAILURE_TAKE_ME_BACK_BUTTON_PRESS,
  ],
  close: [
    AnalyticEvents.PLUS_ONBOARDING_ADD_RECURRING_SUB_CARD_FAILURE_CLOSE_PRESS,
    Entry.ADD_CARD_FAILURE_CLOSE_PRESS,
  ],
} as const;

/** The card could not be taken at all: back to the checklist. */
export default function PlusOnboardingAddRecurringSubCardFailureScreen({
  navigation,
}: ScreenProps<typeof route>) {
  // Called while rendering, with the way out; what it gives back is the press handler.
  const leave = (way: keyof typeof ways) => () => {
    // Once the page has lost focus a second tap does nothing, so neither the log entry nor the
    // replacement happens twice.
    if (!navigation.isFocused()) return;
    const [pressed, event] = ways[way];
    logEventDeprecated(pressed);
    // Replaced rather than pushed, so that going back from the checklist doesn't lead to this
    // failure again.
    navigation.replace(Routes.PlusOnboardingChecklistScreen, { entryPoint: { from: route, event } });
  };

  return (
    <ScreenTemplate
      hasCloseButton
      isTransparentNavbar
      onClose={leave('close')}
      closeButtonSvgStyle={{ strokeColor: rebrandColors.white }}
      style={styles.page}
      contentContainerStyle={styles.content}
      FixedFooter={
        <Moving motion="fadeIn" duration={long} delay={long + normal * MESSAGES.length}>
          <PrimaryInvertedButton label={BUTTON} onPress={leave('button')} />
        </Moving>
      }
    >
      <Header
        uppercase
        weight={HeaderWeight.BLACK}
        size={scaledValue(102 * SCALE)}
        lineHeight={scaledValue(86 * SCALE)}
        color={rebrandColors.white}
      >
        {TITLE}
      </Header>
      <View style={styles.skull}>
        <Animated.View entering={BounceIn.delay(normal)}>
          <Image
            name={ImageName.SKULL_PURPLE}
            width={scaledValue(255 * SCALE)}
            height={scaledValue(221 * SCALE)}
          />
        </Animated.View>
      </View>
      <ChatBubbles animateBubbles animationDuration={normal} initialDelay={long} messages={[...MESSAGES]} />
    </ScreenTemplate>
  );
}

/**
 * The negative margin draws the skull up towards the title, except on small devices, where it is
 * 0.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: rebrandColors.bullishBlue },
  content: { paddingHorizontal: Spacing.S, paddingBottom: Spacing.S },
  skull: { alignSelf: 'flex-end', marginTop: scaleSmallDevice(0, -Spacing.L) },
});
