/*
 * Shows the opening page of the score set-up, with two ways on: the main button opens the set-up
 * web page, the second opens a drawer that explains credit scores. Poster does the layout, and
 * this screen supplies texts, one gauge and the buttons.
 */
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { externalLinks, externalURL } from '@/notices/externalLinks';
import { openWebviewURL } from '@/notices/webview';
import { useAppDispatch } from '@/state/hooks';
import { PrimaryInvertedButton, SecondaryOutlinedButton } from '@/ui/buttons/Button';
import { creditScoreCopy } from '../creditScoreCopy';
import { Poster } from './Poster';

const copy = creditScoreCopy.CreditScoreAuthStartScreen;

/** Says what is about to happen, before the web page on which the score is set up. */
export default function CreditScoreAuthStartScreen() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  // The web page is opened through a dispatched action and not by navigating, so this screen
  // doesn't learn here whether it opened or how it ended.
  const setUp = () => {
    logEventDeprecated(AnalyticEvents.CREDIT_SCORE_AUTH_START_CTA_PRESSED);
    dispatch(openWebviewURL({ url: externalLinks(externalURL.CREDIT_SCORE_SETUP) }));
  };
  // The drawer is a route of its own, reached by navigation, and the set-up does not begin.
  const ask = () => {
    logEventDeprecated(AnalyticEvents.CREDIT_SCORE_AUTH_START_SECONDARY_CTA_PRESSED);
    navigation.navigate(Routes.CreditScoreEducationDrawer);
  };
  // Unlike the closing page, this one asks for a close button, so the user can leave without
  // setting anything up.
  return (
    <Poster
      header={copy.HEADER}
      lineHeight={82}
      bubbles={copy.CHAT_BUBBLES}
      gauges={[{ width: 150, height: 130, top: 90, right: 8 }]}
      hasCloseButton
    >
      <PrimaryInvertedButton label={copy.CTA} onPress={setUp} />
      <SecondaryOutlinedButton label={copy.CTA_SECONDARY} onPress={ask} />
    </Poster>
  );
}
