import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { connectBank } from '@/features/money/bankConnect/bankConnectSlice';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { eligibilityCopy } from '../eligibilityCopy';
import { ErrorScreenTemplate, errorScreenStyles as styles } from './ErrorScreenTemplate';

const copy = eligibilityCopy.ACHLinkFailureScreen;

/** The bank account of the user's pay could not be linked. */
export default function ACHLinkFailureScreen({ navigation }: ScreenProps<'ACHLinkFailureScreen'>) {
  const dispatch = useAppDispatch();
  return (
    <ErrorScreenTemplate
      imageName={ImageName.SKULLS_STARS}
      headingLines={copy.HEADING}
      chatFlow={copy.MESSAGES}
      onClosePress={() => {
        logEventDeprecated(AnalyticEvents.ELIGIBILITY_CHECKLIST_FAILURE_ACH_LINK_FAILED_CLOSE);
        navigation.pop();
      }}
      buttons={[
        {
          label: copy.PRIMARY_BUTTON,
          style: styles.primaryButton,
          textStyle: styles.primaryButtonText,
          onPress: () => {
            logEventDeprecated(AnalyticEvents.ELIGIBILITY_CHECKLIST_FAILURE_ACH_LINK_FAILED_RETRY);
            navigation.replace(Routes.WalletSetupLinkBankScreen, {
              isSalaryAdvanceJourney: true,
              ...sideways,
            });
          },
        },
        {
          label: copy.SECONDARY_BUTTON,
          style: styles.secondaryButton,
          textStyle: styles.secondaryButtonText,
          onPress: () => {
            logEventDeprecated(AnalyticEvents.ELIGIBILITY_CHECKLIST_FAILURE_ACH_LINK_FAILED_ADD_NEW_BANK);
            dispatch(connectBank());
          },
        },
      ]}
    />
  );
}
