/*
 * Fills the screen with good news and one button that moves the user on. The destination can be
 * handed over in the route's params; without one, the button leads to the Plus onboarding
 * checklist. In both cases the next screen replaces this one, so going back does not return to it.
 * The thumbs behind the heading are placed from a fixed table of scaled positions.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { PlusOnboardingChecklistEntryEvents } from '@/features/advances/salaryAdvance/eligibilityEntryEventEnums';
import { selectSalaryAdvanceIsLoading } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { type RouteName, Routes, sideways } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { ChatBubbles } from '@/ui/bubbles/ChatBubbles';
import { Button } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { ScreenEmojis } from '@/ui/pictures/ScreenEmojis';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { scaledValue } from '@/utils/scaledValue';
import { eligibilityCopy } from '../eligibilityCopy';

declare module '@/navigation/routes' {
  // Interfaces of the same name merge, so this adds the screen's params to the shared route table
  // without touching the other entries. ScreenProps can then type route.params for this screen.
  interface RouteParams {
    EligibilitySuccessScreen: { onSuccessGoToRoute?: RouteName };
  }
}

const { HEADING, BUTTON, CHAT_BUBBLE_STRINGS } = eligibilityCopy.EligibilitySuccessScreen;

/**
 * Each pair is x then y, scaled once when the module loads. Both numbers must be there, as the !
 * marks silence the compiler's check for a missing one. The page hides its overflow, so a thumb
 * may reach past an edge, as the one at x -30 does.
 */
const thumbs = [
  [20, 20],
  [260, 120],
  [320, 400],
  [-30, 620],
  [230, 650],
].map(([x, y]) => ({ x: scaledValue(x!), y: scaledValue(y!) }));

/** An advance can be had. */
export default function EligibilitySuccessScreen({
  navigation,
  route,
}: ScreenProps<'EligibilitySuccessScreen'>) {
  const isLoading = useAppSelector(selectSalaryAdvanceIsLoading);
  // The params may be missing altogether, which counts the same as having no route to go to.
  const next = route.params?.onSuccessGoToRoute;
  const goOn = () => {
    logEventDeprecated(AnalyticEvents.ELIGIBILITY_SUCCESS_NEXT_PRESS);
    // Only a route handed in by the caller is told to show a close button. The default checklist
    // is instead told which screen and which press it was opened from.
    if (next) navigation.replace(next, { ...sideways, hasCloseButton: true });
    else {
      navigation.replace(Routes.PlusOnboardingChecklistScreen, {
        ...sideways,
        entryPoint: {
          from: Routes.EligibilitySuccessScreen,
          event: PlusOnboardingChecklistEntryEvents.ELIGIBILITY_SUCCESS_NEXT_BUTTON_PRESS,
        },
      });
    }
  };
  return (
    <ScreenTemplate
      noScrollView
      templateType={TemplateTypes.FULLSCREEN}
      FixedFooter={<Button trackEvent label={BUTTON} isLoading={isLoading} onPress={goOn} />}
      footerStyle={styles.footer}
    >
      <View style={styles.page}>
        <ScreenEmojis
          emojis={thumbs}
          name={ImageName.THUMBS_UP_SHAPES}
          width={scaledValue(165)}
          height={scaledValue(90)}
        />
        <Header
          adjustsFontSizeToFit
          numberOfLines={3}
          weight={HeaderWeight.BLACK}
          size={scaledValue(140)}
          lineHeight={scaledValue(112)}
          color={rebrandColors.bullishBlue}
        >
          {HEADING}
        </Header>
        <ChatBubbles messages={[...CHAT_BUBBLE_STRINGS]} />
      </View>
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    gap: Spacing.S,
    padding: Spacing.S,
    backgroundColor: rebrandColors.purpleTint2,
    overflow: 'hidden',
  },
  footer: { padding: Spacing.S, backgroundColor: 'transparent' },
});
