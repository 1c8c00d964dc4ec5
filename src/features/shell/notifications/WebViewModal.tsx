import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { buildAuthCookie } from '@/api/headers';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { navigatorNavigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { isBackendHostUrl, isReconnectUrl } from '@/notices/externalLinks';
import {
  isInHeaderWhitelist,
  selectNoHeaderUrls,
  selectURL,
  type WebViewOpenPayload,
} from '@/notices/webview';
import { WebPage } from '@/platform/webPage';
import { getVersionNumber } from '@/state/deviceInformation';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { setStatusBarType } from '@/state/shared/actions';
import { apiAuthTokenSelector } from '@/state/shared/selectors';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { rebrandColors } from '@/ui/tokens/colors';
import { sharedStrings } from '@/utils/copy';
import { useOnChange } from '@/utils/hooks';
import { memoHelper } from '@/utils/memoHelper';
import { stripFenuTitle } from '@/utils/text';
import { handlePageMessage, pageScript } from './pageMessages';

declare module '@/navigation/routes' {
  interface RouteParams {
    WebViewModal: Omit<WebViewOpenPayload, 'url'>;
  }
}

type Props = ScreenProps<'WebViewModal'>;

/** Shows a page from the web, and lets the backend's own pages lead on into the app. */
function WebViewModal({ navigation, route: { params } }: Props) {
  const url = useAppSelector(selectURL);
  const token = useAppSelector(apiAuthTokenSelector);
  const [title, setTitle] = useState<string>();
  const [progress, setProgress] = useState(0);
  const hasClosed = useRef(false);
  const onClose = params?.onClose;
  useLeaveUnless(url);

  const close = useCallback(() => {
    // A second tap, while the screen slides away, must not take the one below it too.
    if (hasClosed.current) return;
    hasClosed.current = true;
    onClose?.();
    navigation.goBack();
  }, [navigation, onClose]);

  useOnChange(() => {
    if (!isReconnectUrl(url)) return;
    close();
    navigatorNavigate(Routes.AccountsScreen);
  }, [url]);

  // What comes after the first page finds its way without a bar.
  const proceed = (value: number) => setProgress(current => (current < 1 ? value : current));
  const finish = () => setProgress(1);

  return (
    <Template url={url} title={title} progress={progress} onClose={close}>
      <View style={styles.page}>
        <WebPage
          url={url}
          headers={
            isBackendHostUrl(url)
              ? { Cookie: token ? buildAuthCookie(token) : '', 'App-Version': getVersionNumber() }
              : undefined
          }
          script={pageScript}
          onMessage={message =>
            handlePageMessage(message, {
              navigation,
              setTitle: value => setTitle(params?.title ?? stripFenuTitle(value)),
              finish,
              close,
            })
          }
          onProgress={proceed}
          onLoadEnd={finish}
        />
        {progress < 1 && (
          <View style={styles.loader}>
            <LoadingSpinner style={styles.spinner} />
          </View>
        )}
      </View>
    </Template>
  );
}

export default memoHelper(WebViewModal);

type FrameProps = { url: string; title?: string; progress: number; onClose: () => void; children: ReactNode };

/** A bar with a way out around most pages. Those that the backend names fill the screen, and close themselves. */
function Template({ url, title, progress, onClose, children }: FrameProps) {
  const noHeaderUrls = useAppSelector(selectNoHeaderUrls);
  const isFullScreen = !url || isInHeaderWhitelist(url, noHeaderUrls);
  const dispatch = useAppDispatch();

  // biome-ignore lint/correctness/useExhaustiveDependencies: each page sets it anew.
  useEffect(() => {
    // After the change of the route, which hides the status bar.
    const timer = setTimeout(() =>
      dispatch(setStatusBarType(isFullScreen ? 'dark-content' : 'light-content')),
    );
    return () => clearTimeout(timer);
  }, [dispatch, isFullScreen, url]);

  if (isFullScreen)
    return <ScreenTemplate templateType={TemplateTypes.FULLSCREEN}>{children}</ScreenTemplate>;
  return (
    <ScreenTemplate
      noScrollView
      hasCloseButton
      onClose={onClose}
      title={title || sharedStrings.LOADING}
      FixedHeader={
        progress < 1 ? (
          <View style={styles.track}>
            <View style={[styles.bar, { width: `${progress * 100}%` }]} />
          </View>
        ) : (
          <View style={styles.line} />
        )
      }
    >
      {children}
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  loader: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  spinner: { width: 50, height: 50 },
  track: { height: 2.5, backgroundColor: rebrandColors.trustyBlue },
  bar: { height: 1.5, backgroundColor: rebrandColors.blue },
  line: { height: 1, backgroundColor: rebrandColors.border },
});
