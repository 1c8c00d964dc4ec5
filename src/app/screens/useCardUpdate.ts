import { useEffect, useState } from 'react';
import type { WebReferral } from '@/config/enumerations';
import { externalLinks, type externalURL } from '@/notices/externalLinks';
import { openWebviewURL } from '@/notices/webview';
import { useAppDispatch } from '@/state/hooks';
import type { AnyAction } from '@/state/reducer';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { referralParam } from '@/utils/referral';

type CardUpdate = {
  page: (typeof externalURL)[keyof typeof externalURL];
  from: WebReferral;
  title: string;
  /** Asks how things stand once the user is back. */
  refresh: () => AnyAction;
  /** Nothing is owed any more, as far as is known. */
  isSettled: boolean;
};

/** Leads to the page of the web app where a card is changed. Whoever has paid there has nothing more to do here. */
export function useCardUpdate({ page, from, title, refresh, isSettled }: CardUpdate) {
  const dispatch = useAppDispatch();
  const finish = useFinishDrawer();
  const [hasReturned, setHasReturned] = useState(false);
  useEffect(() => {
    if (hasReturned && isSettled) finish();
  }, [hasReturned, isSettled, finish]);
  return () => {
    const url = externalLinks(page, false, referralParam(from));
    const onClose = () => {
      dispatch(refresh());
      setHasReturned(true);
    };
    dispatch(openWebviewURL({ url, title, onClose }));
  };
}
