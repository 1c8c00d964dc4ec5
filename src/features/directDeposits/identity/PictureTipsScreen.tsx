/*
 * Prepares the user for the camera with tips for one type of document. The type in the route
 * params is mapped to the verification item that the camera screen works with, and also chooses
 * the subheading and the tips. On opening, the user's details are requested. The button then
 * pushes the camera screen with the item and, for an ID, the data for a progress row.
 */
import { StyleSheet } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { PageHeading } from '@/features/directDeposits/pages/PageHeading';
import { directDepositScreensCopy } from '@/features/directDeposits/state/directDepositScreensCopy';
import { getUserDetails } from '@/features/directDeposits/state/directDepositsActions';
import { directDepositsCopy } from '@/features/directDeposits/state/directDepositsCopy';
import { KycDocumentTypeToVerficationItemMapping } from '@/features/directDeposits/state/kyc/identityDocuments';
import {
  DirectDepositKYCRegistrationFlowStageInputs,
  type DirectDepositKYCRegistrationFlowStageInputs as DocumentType,
} from '@/features/profile/stages/registrationFlowIds';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnOpen } from '@/utils/hooks';
import { PictureTipsCard } from './PictureTipsCard';
import { useAddressOnDocument } from './useAddressOnDocument';

/**
 * The camera screen takes a verification item instead, so the type is translated here and goes no
 * further.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    DirectDepositKYCPictureTipsScreen: { type: DocumentType };
  }
}

const route = Routes.DirectDepositKYCPictureTipsScreen;
const copy = directDepositScreensCopy[route];
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, route);

/** What a good photo of the document looks like, before the camera opens. */
export default function PictureTipsScreen({
  navigation,
  route: { params },
}: ScreenProps<'DirectDepositKYCPictureTipsScreen'>) {
  const dispatch = useAppDispatch();
  const leave = useFinishDrawer();
  const type = params?.type;
  // Undefined both without params and for a type that has no item; the guards below treat the two
  // alike.
  const verificationItem = type && KycDocumentTypeToVerficationItemMapping[type];
  const address = useAddressOnDocument(type);
  // This hook and the next one come before the early return, because the number of hooks must not
  // change between renders.
  useLeaveUnless(verificationItem);
  // The item is checked again because the hook also runs on a page that has nothing to show, where
  // no request is wanted.
  useOnOpen(() => {
    if (verificationItem) dispatch(getUserDetails.request());
  });
  if (!verificationItem) return null;

  // Only an ID is photographed in two steps. `{ totalSteps: 2 }` names no active step, so the row
  // shows 1 as being done and 2 as still to do. Other documents get no row at all.
  const hasTwoSides = type === DirectDepositKYCRegistrationFlowStageInputs.DIRECT_DEPOSITS_ID;
  const openCamera = () => {
    // Once the camera has been pushed, this screen has lost the focus, and a second tap ends here
    // before it is logged.
    if (!navigation.isFocused()) return;
    logTap('primary_btn');
    navigation.push(Routes.DirectDepositKYCCameraScreen, {
      verificationItem,
      progressIndicatorData: hasTwoSides ? { totalSteps: 2 } : undefined,
    });
  };
  // Skips whatever lies between and goes to the checklist by name, while the back button leaves
  // through `leave`.
  const close = () => {
    logTap('close_btn');
    navigation.navigate(Routes.DirectDepositConfirmIdentityChecklistScreen);
  };
  // The tips are the point of this page, so the card is fixed open; the check screen uses the same
  // card folded.
  return (
    <ScreenTemplate
      hasBackButton
      hasCloseButton
      onBack={() => leave(() => logTap('back_btn'))}
      onClose={close}
      backButtonTestID="back_button"
      closeButtonTestID="close_button"
      contentContainerStyle={styles.content}
      footerStyle={styles.footer}
      FlexFooter={
        <>
          <Text centered size={TextSize.FOOTNOTE} lineHeight={16} color={rebrandColors.grey}>
            {copy.FYI}
          </Text>
          <Button
            testID="primary_button"
            label={copy.CTA}
            accessibilityLabel={copy.ACCESSIBLE_CTA}
            onPress={openCamera}
            style={styles.button}
          />
        </>
      }
    >
      <PageHeading uppercase title={copy.HEADER} text={copy.SUBHEADER[type]} />
      <PictureTipsCard
        isCollapsible={false}
        title={copy.TIPS_TITLE}
        tips={directDepositsCopy.PICTURE_TIPS[type]}
        footer={address}
        route={route}
      />
    </ScreenTemplate>
  );
}

/**
 * The content already has side padding, and the footer's own is set to zero.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacing.S },
  footer: { paddingHorizontal: 0 },
  button: { marginTop: Spacing.S },
});
