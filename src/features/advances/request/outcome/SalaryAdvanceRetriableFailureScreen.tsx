/*
 * Shows that an advance has failed and offers to try again or to leave. Trying again sends nothing
 * from here: it leads back to the confirmation, where the user has to confirm once more. Closing
 * leads to the borrow page instead. Each way out logs its press first.
 */
import { StyleSheet } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { InterstitialSupertype } from '@/features/assistant/richChat/InterstitialSupertype';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { colorRoles } from '@/ui/tokens/colors';
import { requestCopy } from '../requestCopy';

const route = Routes.SalaryAdvanceRetriableFailureScreen;
/**
 * Texts and logs hang on the same route constant, so a renamed route needs its entry in
 * requestCopy as well.
 */
const copy = requestCopy[route];
const logTapped = logActionEvent(AnalyticsEventAction.TAPPED, route);

/** It has failed, and may well do at the second try: the confirmation is still there. */
export default function SalaryAdvanceRetriableFailureScreen({
  navigation,
}: ScreenProps<'SalaryAdvanceRetriableFailureScreen'>) {
  // The heading and the bubbles are spread into new arrays, so the shared texts can't be altered
  // through them.
  return (
    <InterstitialSupertype
      backgroundColor={colorRoles.background.lightNegative}
      image={{ name: ImageName.SKULL_PURPLE, width: 200, height: 200 }}
      headingLines={[...copy.HEADER]}
      headingStyle={styles.heading}
      headingFontSize={100}
      uniformHeadingScale
      chatFlow={[...copy.BUBBLES]}
      closeButtonStyle={{ backgroundColor: colorRoles.background.primary }}
      onClosePress={() => {
        logTapped('close_btn');
        navigation.navigate(Routes.BorrowScreen);
      }}
      buttons={[
        {
          label: copy.CTA,
          onPress: () => {
            logTapped('retry_cta');
            navigation.navigate(Routes.SalaryAdvanceConfirmRepaymentScreen);
          },
        },
      ]}
    />
  );
}

const styles = StyleSheet.create({ heading: { color: colorRoles.content.negative } });
