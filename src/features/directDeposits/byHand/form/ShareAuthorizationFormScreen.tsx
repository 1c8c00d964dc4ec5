/*
 * Tells the user to which address the form was mailed and leads on to the success screen. Whether
 * there is a form at all is decided once, on the first render, from the deposit's status and
 * completion method in the store. If there is none, the screen draws nothing and leaves; otherwise
 * the user goes back, closes to the spend screen or finishes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { PageHeading } from '@/features/directDeposits/pages/PageHeading';
import { directDepositScreensCopy } from '@/features/directDeposits/state/directDepositScreensCopy';
import { selectDirectDepositDetails } from '@/features/directDeposits/state/directDepositSelectors';
import {
  DirectDepositCompletionMethod,
  DirectDepositsStatus,
} from '@/features/directDeposits/state/directDepositsEnums';
import { selectUserData } from '@/features/profile/user/userSlice';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { scaleSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';

const name = 'direct-deposits-share-authorization-form-screen';
export const TEST_IDS = {
  closeButton: `${name}-close-button`,
  backButton: `${name}-back-button`,
  primaryCTA: `${name}-primary-cta`,
} as const;

const route = Routes.DirectDepositShareAuthorizationFormScreen;
const copy = directDepositScreensCopy[route];
/**
 * Already tied to the tap action and this route, so the handlers below add just the name of the
 * button.
 */
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, route);

/** The form has been e-mailed: the employer does the rest. */
export default function ShareAuthorizationFormScreen({ navigation }: ScreenProps) {
  const leave = useFinishDrawer();
  const { email } = useAppSelector(selectUserData);
  // Either of the two is enough. A new deposit is recognized by its pending status, while one that
  // was active keeps that status and is recognized by the completion method. The answer is held in
  // state, so a later change of the details, such as the deposit becoming active, doesn't throw
  // the user off the screen.
  const { status, completionMethod } = useAppSelector(selectDirectDepositDetails);
  // A deposit that was active before stays so.
  const [hasForm] = useState(
    status === DirectDepositsStatus.PENDING_MANUALLY ||
      completionMethod === DirectDepositCompletionMethod.MANUAL_AUTHORIZATION_FORM,
  );
  // Must stay above the early return, as hooks have to run in the same order on every render. The
  // null below keeps an empty address and a pointless button from showing while the screen leaves.
  useLeaveUnless(hasForm);
  if (!hasForm) return null;

  // The parameter tells the success screen that the set-up was done by hand; the numbers to paste
  // end there with the same one.
  const finish = () => {
    logTap('finish_btn');
    navigation.navigate(Routes.DirectDepositSuccessScreen, { isManualSetup: true });
  };
  // Goes straight to the spend screen rather than through `useManualFallbackClose`, which the form
  // screen uses: here the form has already been made.
  const close = () => {
    logTap('close_btn');
    navigation.navigate(Routes.SpendScreen);
  };
  return (
    <ScreenTemplate
      hasBackButton
      hasCloseButton
      onBack={() => leave(() => logTap('back_btn'))}
      onClose={close}
      backButtonTestID={TEST_IDS.backButton}
      closeButtonTestID={TEST_IDS.closeButton}
      contentContainerStyle={styles.content}
      FixedFooter={<Button testID={TEST_IDS.primaryCTA} label={copy.CTA} onPress={finish} />}
    >
      <PageHeading uppercase title={copy.HEADER} text={copy.SUBHEADER} />
      <Text centered size={TextSize.BODY} weight={TextWeight.BOLD}>
        {email}
      </Text>
      <View style={styles.pictures}>
        <Image name={ImageName.DIRECT_DEPOSIT_AUTHORIZATION_FORM} width="100%" height="100%" />
        <Image
          name={ImageName.CARD_QUILL_AND_SCROLL}
          width={scaleSmallDevice(150, 165)}
          height={scaleSmallDevice(165, 180)}
          style={styles.quill}
        />
      </View>
      <Header centered uppercase size={TextSize.SMALL_TITLE} weight={HeaderWeight.BOLD}>
        {copy.EXPLAINER_HEADER}
      </Header>
      <Text centered lineHeight={20} color={colorRoles.content.secondary}>
        {copy.EXPLAINER}
      </Text>
    </ScreenTemplate>
  );
}

/**
 * The quill is taken out of the layout and hangs 8 points beyond the right edge of the pictures
 * and 32 below them, so it adds nothing to their height of 220. The bottom margin keeps the
 * explainer's heading away from it.
 */
const styles = StyleSheet.create({
  content: { gap: Spacing.XXS, paddingHorizontal: Spacing.S, paddingBottom: Spacing.L },
  pictures: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 320,
    height: 220,
    marginTop: Spacing.S,
    marginBottom: Spacing.XL,
  },
  quill: { position: 'absolute', right: -8, bottom: -32 },
});
