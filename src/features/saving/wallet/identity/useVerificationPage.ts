import { externalLinks, externalURL } from '@/notices/externalLinks';
import { openWebviewURL } from '@/notices/webview';
import { useAppDispatch } from '@/state/hooks';

/** Opens the web page that takes an identity document, too. */
export function useVerificationPage() {
  const dispatch = useAppDispatch();
  return () => {
    dispatch(openWebviewURL({ url: externalLinks(externalURL.DWOLLA_KYC) }));
  };
}
