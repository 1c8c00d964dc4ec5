import { useEffect, useRef, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import type { WebPageProps } from './webPage';
import { websiteData } from './websiteData.native';

/** What pages are made of. The phone opens the rest: an e-mail, a call, another app. */
const opensInside = ['http://*', 'https://*', 'about:*', 'blob:*', 'data:*'];

export const WebPage = ({ url, headers, script, onMessage, onProgress, onLoadEnd }: WebPageProps) => {
  const isReady = useOwnCookies(headers);
  const page = useRef('');
  const follow = ({ nativeEvent }: { nativeEvent: { url: string } }) => {
    page.current = nativeEvent.url;
  };
  if (!isReady) return null;
  return (
    <WebView
      source={{ uri: url, headers }}
      injectedJavaScript={script}
      injectedJavaScriptForMainFrameOnly
      onLoadStart={follow}
      onMessage={({ nativeEvent: { data, url: sender } }) =>
        onMessage({
          data,
          url: (Platform.OS === 'android' ? pageOf(sender, page.current) : sender) || undefined,
        })
      }
      onLoadProgress={({ nativeEvent }) => onProgress(nativeEvent.progress)}
      onLoadEnd={event => {
        follow(event);
        onLoadEnd();
      }}
      originWhitelist={opensInside}
      allowsInlineMediaPlayback
      bounces={false}
      overScrollMode="never"
      style={styles.page}
    />
  );
};

const siteOf = (address: string) => {
  if (!URL.canParse(address)) return undefined;
  const { protocol, host } = new URL(address);
  return host && `${protocol}//${host}`;
};

/** Android names only the site that a message comes from. Where it isn't the page's, a frame in the page has spoken. */
const pageOf = (sender: string, page: string) =>
  siteOf(sender) && siteOf(sender) === siteOf(page) ? page : undefined;

/** Cookies of an earlier visit would be sent in place of those that the app gives along, with a session long over. */
function useOwnCookies(headers: WebPageProps['headers']) {
  const [isReady, setReady] = useState(!headers?.Cookie);
  useEffect(() => {
    if (isReady) return;
    const proceed = () => setReady(true);
    websiteData.clearCookies().then(proceed, proceed);
  }, [isReady]);
  return isReady;
}

const styles = StyleSheet.create({ page: { flex: 1 } });
