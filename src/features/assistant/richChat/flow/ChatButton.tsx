/*
 * Turns a press into a web page or a screen, and passes the node to go to back to the flow once
 * that has been completed. The page is preferred when a button has both. The press is logged in
 * any case, also when the button opens nothing.
 */
import { StyleSheet } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { findOpenRoute, navigatorNavigate, navigatorRemove } from '@/navigation/navigationService';
import { isRouteKey, type RouteName, Routes } from '@/navigation/routes';
import { openWebviewURL } from '@/notices/webview';
import { useAppDispatch } from '@/state/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { addQueryParamsToUrl } from '@/utils/webAddresses';
import type { RichChatButton } from './richChatFlow';

type Props = { button: RichChatButton; onActionCompleted: (toNode?: string | null) => void };

/** Opens a page or a screen, and lets the flow go on when that is done. */
export function ChatButton({ button, onActionCompleted }: Props) {
  const { text, webviewUrl, appRoute, onCompleteToNode } = button;
  const dispatch = useAppDispatch();

  const press = () => {
    // Belongs to this press alone, as does the function below: a second press can complete again.
    let isDone = false;
    // A screen may report twice, or when the user has long gone back: only itself is left, and the flow goes on once.
    const onComplete = () => {
      if (isDone) return;
      // Set before the screen is removed, so that a report caused by the removal is ignored too.
      isDone = true;
      // The function itself marks the screen that this press opened; another screen of the same
      // name holds a different one.
      const screen = findOpenRoute(({ params }) => params?.onComplete === onComplete);
      if (screen) navigatorRemove(screen.key);
      onActionCompleted(onCompleteToNode);
    };

    if (webviewUrl) {
      const url = addQueryParamsToUrl(webviewUrl, { app: true });
      // Without a node there is nowhere to go on to, so closing the page reports nothing.
      dispatch(openWebviewURL({ url, onClose: onCompleteToNode ? onComplete : undefined }));
    } else if (appRoute) {
      // A known key is looked up in the table; any other text is passed on as the route's name.
      navigatorNavigate((isRouteKey(appRoute) ? Routes[appRoute] : appRoute) as RouteName, { onComplete });
    }
    logEventDeprecated(AnalyticEvents.INSIGHTS_RICH_CHAT_BUTTON_PRESSED, { button });
  };

  return (
    <Touchable accessibilityRole="button" onPress={press} style={styles.button}>
      <Text centered size={TextSize.BODY} weight={TextWeight.BOLD} color={rebrandColors.blue}>
        {text}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { padding: 14, borderTopWidth: 1, borderTopColor: 'rgba(0, 0, 0, 0.2)' },
});
