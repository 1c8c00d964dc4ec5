import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import type { WebPageProps } from './webPage';

export const WebPage = ({ url, headers, script, onMessage, onProgress, onLoadEnd }: WebPageProps) => (
  <WebView
    source={{ uri: url, headers }}
    injectedJavaScript={script}
    injectedJavaScriptForMainFrameOnly
    onMessage={({ nativeEvent }) => onMessage({ data: nativeEvent.data, url: nativeEvent.url || undefined })}
    onLoadProgress={({ nativeEvent }) => onProgress(nativeEvent.progress)}
    onLoadEnd={onLoadEnd}
    originWhitelist={['*']}
    allowsInlineMediaPlayback
    bounces={false}
    overScrollMode="never"
    style={styles.page}
  />
);

const styles = StyleSheet.create({ page: { flex: 1 } });
