import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { addMetadata, SessionRecordingEventName } from '@/analytics/sessionRecording';
import { linkBank } from '@/features/advances/payments/paymentActions';
import {
  BankLinkingErrorReason,
  EligibilityFailureScreenButtonType,
} from '@/features/advances/salaryAdvance/salaryAdvanceEnums';
import { selectSalaryAdvanceIsLoading } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { CountDownButton } from '@/features/wayIn/loginHelp/CountDownButton';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { Snackbars } from '@/notices/Snackbars';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { requestCopy } from '../requestCopy';
import { FailureScreen } from './FailureScreen';

const copy = requestCopy.SalaryAdvanceCardLinkingFailureScreen.REASON[BankLinkingErrorReason.ACH_LINK_ERROR];
const name = 'CardLinkACHErrorScreen';
const details = { bankLinkingFailureReason: BankLinkingErrorReason.ACH_LINK_ERROR };
const PAUSE_BEFORE_RETRY = 5;

/** The bank account could not be charged: it can be tried again, after a moment. */
export default function CardLinkACHErrorScreen({ navigation }: ScreenProps<'CardLinkACHErrorScreen'>) {
  return (
    <FailureScreen
      name={name}
      testId="eligibility_probability_below_threshold"
      imageName={ImageName.SKULLS_STARS}
      copy={copy}
      details={details}
      buttonComponents={buttonComponents}
      isSecondaryOnly
      primary={{ event: AnalyticEvents.ERROR_SCREEN_RETRY_ACH_PRESS }}
      secondary={{
        event: AnalyticEvents.ERROR_SCREEN_MANAGE_ACCOUNTS_PRESS,
        act: () => navigation.navigate(Routes.AccountsScreen, sideways),
      }}
    />
  );
}

function RetryButton() {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectSalaryAdvanceIsLoading);
  const retry = () => {
    addMetadata(SessionRecordingEventName.ELIGIBILITY_FAILURE_SCREEN_BUTTON_PRESS, {
      component: `${name}_${EligibilityFailureScreenButtonType.PRIMARY}`,
    });
    logEventDeprecated(AnalyticEvents.ERROR_SCREEN_RETRY_ACH_PRESS, details);
    dispatch(linkBank.request({}));
  };
  return (
    <Snackbars>
      <CountDownButton
        label={copy.PRIMARY_BUTTON}
        countdownSeconds={PAUSE_BEFORE_RETRY}
        isLoading={isLoading}
        onPress={retry}
      />
    </Snackbars>
  );
}
/** One list for good: with a new one the seconds would begin anew. */
const buttonComponents = [RetryButton];
