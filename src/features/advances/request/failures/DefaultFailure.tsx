import { AnalyticEvents } from '@/analytics/analyticsLogging';
import { setLoanFailureReason } from '@/features/advances/salaryAdvance/salaryAdvanceActions';
import { ChatFlowMessageTypes } from '@/features/assistant/chat/chatFlows';
import { useAppDispatch } from '@/state/hooks';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { eligibilityCopy } from '../eligibilityCopy';
import { useHelpFlow } from '../useHelpFlow';
import { FailureScreen } from './FailureScreen';

type Props = { name: string; details: Record<string, unknown> };

/** For whatever has no page of its own. The assistant goes on from there. */
export function DefaultFailure({ name, details }: Props) {
  const dispatch = useAppDispatch();
  const explain = useHelpFlow(ChatFlowMessageTypes.NO_ADVANCE_ELIGIBLE_FOR_LOAN);
  return (
    <FailureScreen
      name={name}
      testId="default"
      imageName={ImageName.BANANA}
      copy={eligibilityCopy.EligibilityFailureScreen.REASON.DEFAULT}
      details={details}
      shown={{ extra: details }}
      primary={{
        event: AnalyticEvents.ERROR_SCREEN_CHAT_TO_FENU_PRESS,
        act: () => {
          explain();
          dispatch(setLoanFailureReason(undefined));
        },
      }}
    />
  );
}
