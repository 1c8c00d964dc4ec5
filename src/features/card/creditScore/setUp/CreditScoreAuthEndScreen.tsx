/*
 * Shows the closing page of the score set-up and asks the store for fresh data when the page gains
 * focus. The current score and its history are requested here, ahead of the button press, so they
 * can be loading while the user still reads.
 */
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { useOnFocus, useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';
import { PrimaryInvertedButton } from '@/ui/buttons/Button';
import { creditScoreCopy } from '../creditScoreCopy';
import { getCreditScoreHistory, getCurrentCreditScore } from '../creditScoreSlice';
import { Poster } from './Poster';

const copy = creditScoreCopy.CreditScoreAuthEndScreen;

/** Comes after the web page on which the score was set up, and leads to the score. */
export default function CreditScoreAuthEndScreen() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  // Two separate requests; neither waits for the other, and the button waits for neither.
  useOnFocus(() => {
    dispatch(getCurrentCreditScore.request());
    dispatch(getCreditScoreHistory.request());
  });
  const open = () => {
    logEventDeprecated(AnalyticEvents.CREDIT_SCORE_AUTH_END_CTA_PRESSED);
    navigation.navigate(Routes.PlusCreditScoreScreen);
  };
  // Poster uses each gauge's width as its React key, so the three widths must differ. It also
  // leaves out gauges that sit too low for the phone.
  return (
    <Poster
      header={copy.HEADER}
      lineHeight={85}
      bubbles={copy.CHAT_BUBBLES}
      gauges={[
        { width: 150, height: 130, top: 200, right: -24 },
        { width: 105, height: 90, top: 380, left: -16 },
        { width: 75, height: 70, top: 340, left: 180 },
      ]}
    >
      <PrimaryInvertedButton label={copy.CTA} onPress={open} />
    </Poster>
  );
}
