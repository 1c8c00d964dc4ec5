import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import type { WebPageProps } from './webPage';
import { websiteData } from './websiteData.native';

/** What pages are made of. The phone opens the rest: an e-mail, a call, another app. */
const opensInside = ['http://*', 'https://*', 'about:*', 'blob:*', 'data:*'];

export const WebPage = ({ url, headers, script, onMessage, onProgress, onLoadEnd }: WebPageProps) => {
  const isReady = useOwnCookies(headers);
  if (!isReady) return null;
  return (
    <WebView
      source={{ uri: url, headers }}
      injectedJavaScript={script}
      injectedJavaScriptForMainFrameOnly
      onMessage={({ nativeEvent }) =>
        onMessage({ data: nativeEvent.data, url: nativeEvent.url || undefined })
      }
      onLoadProgress={({ nativeEvent }) => onProgress(nativeEvent.progress)}
      onLoadEnd={onLoadEnd}
      originWhitelist={opensInside}
      allowsInlineMediaPlayback
      bounces={false}
      overScrollMode="never"
      style={styles.page}
    />
  );
};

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
