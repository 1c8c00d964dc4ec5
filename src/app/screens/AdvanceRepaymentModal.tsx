/*
 * Shows the failed advance repayment on the shared attention page and leaves the button to
 * useCardUpdate. That hook gets both the page to lead to and, from the store, whether a repayment
 * is still owed.
 */
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { WebReferral } from '@/config/enumerations';
import { getRepaymentStatus } from '@/features/advances/salaryAdvance/salaryAdvanceActions';
import { selectRepaymentStatus } from '@/features/advances/salaryAdvance/salaryAdvanceSlice';
import { hasAdvanceToRepay } from '@/features/shell/notifications/attention/attention';
import { externalURL } from '@/notices/externalLinks';
import { useAppSelector } from '@/state/hooks';
import { AttentionPage } from './AttentionPage';
import { attentionModalCopy } from './attentionModalCopy';
import { useCardUpdate } from './useCardUpdate';

const copy = attentionModalCopy.ADVANCE_REPAY;

export default function AdvanceRepaymentModal() {
  // The status is selected again whenever it changes, so isOwed can turn from true to false while
  // the modal is open, and the hook then finishes the drawer. refresh is the action creator
  // itself, not an action.
  const updateCard = useCardUpdate({
    page: externalURL.LOAN,
    from: WebReferral.ADVANCE_REPAYMENT_MODAL,
    title: copy.WEB_VIEW_TITLE,
    refresh: getRepaymentStatus.request,
    isOwed: hasAdvanceToRepay(useAppSelector(selectRepaymentStatus)),
  });
  return (
    <AttentionPage
      copy={copy}
      seenEvent={AnalyticEvents.ADVANCE_REPAY_MODAL_SEEN}
      clickedEvent={AnalyticEvents.ADVANCE_REPAY_MODAL_CLICKED}
      onPress={updateCard}
    />
  );
}
