import type { WebReferral } from '@/config/enumerations';
import { useOnFocus } from '@/navigation/navigationHooks';
import { externalLinks, type externalURL } from '@/notices/externalLinks';
import { openWebviewURL } from '@/notices/webview';
import { useAppDispatch } from '@/state/hooks';
import type { AnyAction } from '@/state/reducer';
import { referralParam } from '@/utils/referral';

type RepairPage = {
  page: (typeof externalURL)[keyof typeof externalURL];
  from: WebReferral;
  title?: string;
  /** Asks how things stand. */
  refresh: () => AnyAction;
};

/**
 * Leads to the page of the web app where a problem can be solved. How things stand is asked whenever the user is back,
 * also by the phone's own back, of which the web page tells nobody.
 */
export function useRepairPage({ page, from, title, refresh }: RepairPage) {
  const dispatch = useAppDispatch();
  useOnFocus(() => {
    dispatch(refresh());
  });
  return () => {
    dispatch(openWebviewURL({ url: externalLinks(page, false, referralParam(from)), title }));
  };
}
