/*
 * Fills the shared attention page with the wording and the two analytics events of a failed
 * advance repayment. A press dispatches the opening of a web view on the loan page, with a
 * referral that names this modal, and the closing of that web view dispatches a request for the
 * repayment status.
 */
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { WebReferral } from '@/config/enumerations';
import { externalLinks, externalURL, openWebviewURL } from '@/features/notifications/webview';
import { getRepaymentStatus } from '@/features/salaryAdvance/repayment';
import { useAppDispatch } from '@/state/hooks';
import { referralParam } from '@/utils/referral';
import { AttentionPage } from './AttentionPage';
import { attentionModalCopy } from './attentionModalCopy';

const copy = attentionModalCopy.ADVANCE_REPAY;

export default function AdvanceRepayment() {
  const dispatch = useAppDispatch();
  const updateCard = () =>
    dispatch(
      openWebviewURL({
        url: externalLinks(externalURL.LOAN, false, referralParam(WebReferral.ADVANCE_REPAYMENT_MODAL)),
        title: copy.WEB_VIEW_TITLE,
        // The callback is told nothing of what was done on the page, so the status is asked for
        // anew.
        onClose: () => dispatch(getRepaymentStatus.request()),
      }),
    );
  return (
    <AttentionPage
      copy={copy}
      seenEvent={AnalyticEvents.ADVANCE_REPAY_MODAL_SEEN}
      clickedEvent={AnalyticEvents.ADVANCE_REPAY_MODAL_CLICKED}
      onPress={updateCard}
    />
  );
}
