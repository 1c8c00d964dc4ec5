/*
 * Congratulates the user on linking a bank and sends them on. The registration intent decides the
 * heading, the button label and the destination: a checklist for cash advance, the first chat for
 * the others. Opening and leaving the page are both logged with a time.
 */
import { StyleSheet } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { selectUserFirstName } from '@/features/profile/user/userSlice';
import { selectRegistrationIntent } from '@/features/wayIn/registration/registrationSlice';
import { RegistrationIntent } from '@/features/wayIn/registration/signInEnums';
import { useGoToInitialChat, useGoToInitialScreen } from '@/features/wayIn/registration/useGoToInitialScreen';
import { useProfiledDispatchedNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { colorRoles } from '@/ui/tokens/colors';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnOpen, useOnUnmount } from '@/utils/hooks';
import { bankConnectCopy } from './bankConnectCopy';
import { StagePage } from './StagePage';

/**
 * One value names this page as the origin for all three navigation hooks and as the checklist's
 * entry point, so they cannot drift apart.
 */
const source = Routes.BankConnectSuccessScreen;
const log = (event: string) => logEventDeprecated(event, { timestamp: new Date().toISOString() });

/** In points; the later ones hang over the page's edge. */
const poppers = [
  { size: 88, top: 40, left: 24, rotate: '-12deg' },
  { size: 56, top: 96, right: 72, rotate: '18deg' },
  { size: 120, top: '44%', right: -36, rotate: '-24deg' },
  { size: 72, bottom: 40, left: 40, rotate: '8deg' },
  { size: 104, bottom: -16, right: 48, rotate: '30deg' },
] as const;

/** Celebrates the new bank, and leads on into the app. */
export default function BankConnectSuccessScreen() {
  const firstName = useAppSelector(selectUserFirstName);
  const intent = useAppSelector(selectRegistrationIntent);
  // Each intent needs its own entry, in which HEADER is a function that takes the first name and
  // so must cope with whatever the selector gives.
  const { HEADER, CTA_PRIMARY } = bankConnectCopy.BankConnectSuccessScreen[intent];
  // All three hooks are called on every render, as React requires; the choice between their
  // results waits until the button is pressed.
  const startProfiling = useProfiledDispatchedNavigation(source);
  const goToInitialChat = useGoToInitialChat(source);
  const goToChecklist = useGoToInitialScreen({
    sourceRoute: source,
    goToRoute: Routes.PlusOnboardingChecklistScreen,
    goToRouteParams: { entryPoint: source, ...sideways },
  });

  useOnOpen(() => log(AnalyticEvents.BANK_CONNECT_SUCCESS_SCREEN_MOUNTED));
  useOnUnmount(() => log(AnalyticEvents.BANK_CONNECT_SUCCESS_SCREEN_UNMOUNTED));

  const goOn = () => {
    // Returns early, so cash advance users neither start profiling nor enter the chat. For the
    // others, profiling is started before the chat opens.
    if (intent === RegistrationIntent.CASH_ADVANCE) return goToChecklist();
    startProfiling();
    goToInitialChat();
  };

  // The rest pattern leaves only offsets in place, so the first popper gets { top: 40, left: 24 }.
  // Size doubles as the React key, so each popper needs a different one. They come before the
  // heading and are therefore painted behind it.
  return (
    <StagePage
      backgroundColor={colorRoles.background.lightPositive}
      contentStyle={styles.content}
      footer={<Button label={CTA_PRIMARY} onPress={goOn} />}
    >
      {poppers.map(({ size, rotate, ...place }) => (
        <Image
          key={size}
          name={ImageName.PARTY_POPPER}
          width={size}
          height={size}
          style={[styles.popper, place, { transform: [{ rotate }] }]}
        />
      ))}
      <Header
        uppercase
        weight={HeaderWeight.BOLD}
        size={72}
        lineHeight={72}
        color={colorRoles.content.positive}
        style={styles.heading}
      >
        {HEADER(firstName)}
      </Header>
    </StagePage>
  );
}

/**
 * Hidden overflow cuts off what hangs over the edge: the popper of 120 at right -36 shows about 84
 * points of its width before rotation. Absolute placement keeps the poppers from pushing the
 * heading down.
 */
const styles = StyleSheet.create({
  content: { overflow: 'hidden', paddingHorizontal: Spacing.S },
  heading: { marginTop: scaleHeight(130, 190) },
  popper: { position: 'absolute' },
});
