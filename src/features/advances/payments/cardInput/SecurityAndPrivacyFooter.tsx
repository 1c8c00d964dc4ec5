/*
 * Shows a few reassuring lines that together form a single link. A press anywhere on them logs an
 * event and then dispatches the opening of the privacy page in a webview. The coloured words mark
 * the link for the eye but have no press handler of their own.
 */
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import type { RouteName } from '@/navigation/routes';
import { externalLinks, externalURL } from '@/notices/externalLinks';
import { openWebviewURL } from '@/notices/webview';
import { useAppDispatch } from '@/state/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';

/**
 * The escape is the variation selector that asks for the emoji form of the sign before it; it is
 * invisible when typed directly and easily lost. The space that ends SECURITY_AND_PRIVACY_MESSAGE
 * separates it from the link text nested behind it.
 */
const copy = {
  NO_PREPAID_CARDS: '⛔\uFE0F No prepaid cards',
  MAIN_MESSAGE: '🔒  Your safety is serious stuff.',
  SECURITY_AND_PRIVACY_MESSAGE: 'Learn about your ',
  SECURITY_AND_PRIVACY_LINK: 'security and privacy',
};

type Props = {
  noPrepaidHint?: boolean;
  /** The page that shows it. */
  screenReference?: RouteName;
};

/** Reassures whoever is about to type a card, and leads to the page about privacy. */
export function SecurityAndPrivacyFooter({ noPrepaidHint, screenReference = '' as RouteName }: Props) {
  const dispatch = useAppDispatch();
  const open = () => {
    // The page name goes to the log alone and has no influence on what is opened.
    logEventDeprecated(AnalyticEvents.TAPPED_SECURITY_AND_PRIVACY, { pageName: screenReference });
    dispatch(openWebviewURL({ url: externalLinks(externalURL.PRIVACY) }));
  };
  return (
    <Touchable accessibilityRole="link" onPress={open}>
      {noPrepaidHint && (
        <Text centered size={TextSize.FOOTNOTE}>
          {copy.NO_PREPAID_CARDS}
        </Text>
      )}
      <Text centered size={TextSize.FOOTNOTE}>
        {copy.MAIN_MESSAGE}
      </Text>
      <Text centered size={TextSize.FOOTNOTE}>
        {copy.SECURITY_AND_PRIVACY_MESSAGE}
        <Text size={TextSize.FOOTNOTE} color={rebrandColors.blue}>
          {copy.SECURITY_AND_PRIVACY_LINK}
        </Text>
      </Text>
    </Touchable>
  );
}
