/*
 * Shows the last card of the settings: two picture buttons, for rating the app and for help, and
 * the row to log out. Rating and help act at once through handlers wrapped by useOnlinePress.
 * Logging out takes two steps: the row opens a drawer and passes it the handler that does the
 * work. Progress is read back from the shared state, so the row shows it although the request
 * starts elsewhere.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { AnalyticEvents, logActionEvent, logEventDeprecated } from '@/analytics/analyticsLogging';
import { buildConfig } from '@/config/buildConfig';
import { sendMessage } from '@/features/assistant/chat/state/actions';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { logOut, rateApp } from '@/state/shared/actions';
import { selectIsSharedLoading } from '@/state/shared/selectors';
import { Touchable } from '@/ui/buttons/Touchable';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Text, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { ProfileLink } from './ProfileLink';
import { profileCopy } from './profileCopy';
import { SettingsCard } from './SettingsCard';
import { useOnlinePress } from './useOnlinePress';

export function OtherStuff() {
  const dispatch = useAppDispatch();
  const { navigate } = useStackNavigation();
  const online = useOnlinePress();
  const isLoggingOut = useAppSelector(selectIsSharedLoading);

  // Sends the request for help as a message of the user's own and then opens the chat, so the
  // conversation has begun without any typing.
  const talk = () => {
    logEventDeprecated(AnalyticEvents.PROFILE_SETTINGS_HELP_PRESSED);
    dispatch(sendMessage.request({ text: profileCopy.HELP }));
    navigate(Routes.ChatScreen);
  };
  // Nobody is logged out by this press alone. It logs the tap, so the event counts openings of the
  // drawer and not departures; the request goes out only when the drawer calls onLogoutPress. The
  // online wrapper is around that handler, and the drawer itself opens without it.
  const leave = () => {
    logActionEvent(AnalyticsEventAction.TAPPED, Routes.ProfileSettingsModal)('profile_logout_button');
    navigate(Routes.LogoutDrawer, {
      onLogoutPress: online(() => dispatch(logOut.request({ restartApp: true }))),
    });
  };
  // The last row needs both an environment other than production and its build switch. Expo puts
  // in the values of EXPO_PUBLIC_ variables when it bundles, and finds them only where they are
  // written out in full like this, not when taken apart or looked up by a computed name.
  return (
    <SettingsCard header={profileCopy.OTHER_STUFF}>
      <View style={styles.buttons}>
        <PictureButton
          label={profileCopy.RATINGS_LABEL}
          image={ImageName.THUMBS_UP}
          color={rebrandColors.blue}
          onPress={online(() => dispatch(rateApp()))}
        />
        <PictureButton
          label={profileCopy.INTERCOM_LABEL}
          image={ImageName.PHONE_WITH_STARS}
          color={rebrandColors.purple}
          onPress={online(talk)}
        />
      </View>
      <ProfileLink
        isDanger
        hideChevron
        label={profileCopy.LOGOUT_LABEL}
        isLoading={isLoggingOut}
        onPress={leave}
      />
      {process.env.EXPO_PUBLIC_ENV !== 'production' && buildConfig.PAW_GATE && (
        <ProfileLink isDanger label="Doz Evuz" onPress={() => navigate(Routes.PawGateScreen)} />
      )}
    </SettingsCard>
  );
}

type ButtonProps = { label: string; image: ImageName; color: string; onPress: () => void };

/**
 * The label is drawn in white, so the colour passed in has to be dark enough to read it on.
 */
const PictureButton = ({ label, image, color, onPress }: ButtonProps) => (
  <Touchable accessibilityRole="button" style={[styles.button, { backgroundColor: color }]} onPress={onPress}>
    <Image name={image} width={58} height={62} />
    <Text weight={TextWeight.MEDIUM} color={rebrandColors.white}>
      {label}
    </Text>
  </Touchable>
);

/**
 * With flex 1 the two buttons share the row equally, whatever the length of their labels.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: Spacing.S, paddingHorizontal: Spacing.S, paddingBottom: Spacing.S },
  button: { flex: 1, alignItems: 'center', gap: Spacing.XXS, padding: Spacing.S, borderRadius: Radii.XL },
});
