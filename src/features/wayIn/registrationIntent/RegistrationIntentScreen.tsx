/*
 * Shows a card for each of two intents above a footer with the terms. A tap logs the choice,
 * stores it and goes on: straight to connecting a bank when notifications are enabled, otherwise
 * to the prompt for them. That prompt builds its page from the stored intent, so the store links
 * the two screens and no route parameter carries the choice.
 */
import { StyleSheet } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectIsNotificationsEnabled } from '@/state/shared/selectors';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { isSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { registrationScreenStrings } from '../registration/copy/registrationCopy';
import { setRegistrationIntent } from '../registration/registrationSlice';
import { RegistrationIntent } from '../registration/signInEnums';
import { IntentPage } from './IntentPage';
import { RegistrationIntentCard } from './RegistrationIntentCard';
import { TermsConditionsPrivacy } from './TermsConditionsPrivacy';

const { HEADER, SUBHEADER } = registrationScreenStrings.RegistrationIntentScreen;
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, Routes.RegistrationIntentScreen);

/** Asks a new user what they came for. */
export default function RegistrationIntentScreen({ navigation }: ScreenProps) {
  const hasNotifications = useAppSelector(selectIsNotificationsEnabled);
  const dispatch = useAppDispatch();

  // Shared by both cards, each of which passes its own intent.
  const choose = (intent: RegistrationIntent) => {
    logTap('registration_intent_card', { intent });
    // Must come before the navigation: the next screen may be the prompt, which looks up its theme
    // by this value as soon as it renders.
    dispatch(setRegistrationIntent(intent));
    navigation.navigate(hasNotifications ? Routes.BankConnect : Routes.NotificationsPromptScreen, sideways);
  };

  // The `footerHeight` of 70 is set by hand and not measured. A footer that grows taller needs a
  // larger number, or it covers the end of the page. Small devices go without the subheader, which
  // leaves its room to the cards.
  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      footerStyle={styles.footer}
      FixedFooter={<TermsConditionsPrivacy />}
    >
      <IntentPage header={HEADER} footerHeight={70}>
        {!isSmallDevice && (
          <Text
            size={TextSize.BODY}
            lineHeight={20}
            weight={TextWeight.BOLD}
            centered
            color={colorRoles.content.inversePrimary}
          >
            {SUBHEADER}
          </Text>
        )}
        <RegistrationIntentCard intent={RegistrationIntent.BUDGET} onPress={choose} style={styles.card} />
        <RegistrationIntentCard
          intent={RegistrationIntent.CASH_ADVANCE}
          onPress={choose}
          style={styles.card}
        />
      </IntentPage>
    </ScreenTemplate>
  );
}

/**
 * The page centres its children, so without `stretch` a card wouldn't take the full width.
 */
const styles = StyleSheet.create({
  // On a low screen the page scrolls beneath it.
  footer: { backgroundColor: colorRoles.background.inversePrimary },
  card: { alignSelf: 'stretch' },
});
