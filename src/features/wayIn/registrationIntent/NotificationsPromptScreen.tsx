/*
 * Offers two ways to the same next screen: both buttons log the tap and go on to connecting a
 * bank, and only the first also requests the permission. The heading, the list and the picture are
 * looked up by the intent in the store, so that has to be set before this screen renders. Nothing
 * here waits for the user's answer to the system.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { notificationPermission } from '@/state/shared/actions';
import { PrimaryInvertedButton, SecondaryButton } from '@/ui/buttons/Button';
import { Image } from '@/ui/pictures/Image';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { registrationScreenStrings } from '../registration/copy/registrationCopy';
import { notificationsPromptTheme } from '../registration/copy/registrationIntentThemes';
import { selectRegistrationIntent } from '../registration/registrationSlice';
import { IntentPage } from './IntentPage';

const { CTA_PRIMARY, CTA_SECONDARY } = registrationScreenStrings.NotificationsPromptScreen;
/**
 * Taken out at module level because the style sheet, which is built on loading, needs
 * `inversePrimary` as much as the component does.
 */
const { accent, inversePrimary } = colorRoles.content;
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, Routes.NotificationsPromptScreen);

/** Says what notifications are good for, given what the user came for, before the system asks for them. */
export default function NotificationsPromptScreen({ navigation }: ScreenProps) {
  const intent = useAppSelector(selectRegistrationIntent);
  // An intent without an entry in the theme would throw here, so a new one needs its entry first.
  // The texts in `features` serve as React keys too: no list may hold the same text twice.
  const { header, features, image } = notificationsPromptTheme[intent];
  const dispatch = useAppDispatch();

  // The system's question shows over the next screen.
  const goOn = () => navigation.navigate(Routes.BankConnect, { isRegistrationFlow: true, ...sideways });
  // The request is dispatched and not awaited, so the user moves on at once, whatever the answer
  // will be.
  const accept = () => {
    logTap('primary_cta', { intent });
    dispatch(notificationPermission.request());
    goOn();
  };
  // Sends no request. iOS shows its own question only once, so a refusal here, unlike one given to
  // the system, doesn't use it up.
  const decline = () => {
    logTap('secondary_cta', { intent });
    goOn();
  };

  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      footerStyle={styles.footer}
      FixedFooter={
        <View style={styles.buttons}>
          <PrimaryInvertedButton label={CTA_PRIMARY} onPress={accept} textStyle={{ color: accent }} />
          <SecondaryButton
            label={CTA_SECONDARY}
            onPress={decline}
            style={styles.secondary}
            textStyle={{ color: inversePrimary }}
          />
        </View>
      }
    >
      <IntentPage header={header} footerHeight={180}>
        <Image name={image} width={320} height={88} style={styles.picture} />
        <View style={styles.features}>
          {features.map(feature => (
            <View key={feature} style={styles.feature}>
              <Text size={4} color={inversePrimary} aria-hidden>
                ⬤
              </Text>
              <Text
                size={TextSize.BODY}
                lineHeight={20}
                weight={TextWeight.MEDIUM}
                color={inversePrimary}
                style={styles.text}
              >
                {feature}
              </Text>
            </View>
          ))}
        </View>
      </IntentPage>
    </ScreenTemplate>
  );
}

/**
 * Picture and list are 320 wide, but `maxWidth` lets them shrink where the page's side padding
 * leaves less. `text` takes the rest of its row, so a long feature wraps beside its bullet and
 * doesn't run off the edge.
 */
const styles = StyleSheet.create({
  // On a low screen the page scrolls beneath it.
  footer: { backgroundColor: colorRoles.background.inversePrimary },

  buttons: { gap: Spacing.XXS },
  secondary: { borderWidth: 1, borderColor: inversePrimary },
  picture: { maxWidth: '100%' },
  features: { width: 320, maxWidth: '100%', gap: Spacing.XS },
  feature: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  text: { flex: 1 },
});
