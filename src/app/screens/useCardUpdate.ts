import type { WebReferral } from '@/config/enumerations';
import { externalLinks, type externalURL } from '@/features/notices/externalLinks';
import { openWebviewURL } from '@/features/notices/webview';
import { useAppDispatch } from '@/state/hooks';
import type { AnyAction } from '@/state/reducer';
import { referralParam } from '@/utils/referral';

type CardUpdate = {
  page: (typeof externalURL)[keyof typeof externalURL];
  from: WebReferral;
  title: string;
  /** Asks how things stand once the user is back. */
  refresh: () => AnyAction;
};

/** Leads to the page of the web app where a card is changed. */
export function useCardUpdate({ page, from, title, refresh }: CardUpdate) {
  const dispatch = useAppDispatch();
  return () => {
    const url = externalLinks(page, false, referralParam(from));
    dispatch(openWebviewURL({ url, title, onClose: () => dispatch(refresh()) }));
  };
}
