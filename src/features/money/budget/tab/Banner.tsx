/*
 * Draws a banner from the backend as a pressable card that can be dismissed, and can lead the user
 * to a chat page without a press. A press follows the first destination the banner's fields allow,
 * while useUnmatchedIncome supplies the inline chat route and also runs it when the screen gains
 * focus. Dismissal takes two presses in ClearControl, then folds the card through local state and
 * logs the event afterwards.
 */
import { useFocusEffect } from '@react-navigation/native';
import { memo, useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { sendMessage } from '@/features/assistant/chat/state/actions';
import { sendMessageAndSwitchTab } from '@/features/assistant/discover/discoverSlice';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { isRouteKey, Routes } from '@/navigation/routes';
import { openWebviewURL } from '@/notices/webview';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Clip } from '@/ui/animation/Clip';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Fold } from '@/ui/lists/Fold';
import { ImageRemote } from '@/ui/pictures/ImageLocal';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { budgetCopy } from '../budgetCopy';
import { BudgetStage } from '../budgetEnums';
import type { BudgetBanner } from '../budgetRecords';
import { selectHasClosedUnmatchedIncome } from '../budgetSelectors';

const { short, normal, buttonToggle } = AnimationDurations;

/** What the backend has to say about the budget, and where that leads. */
export const Banner = memo(function Banner({ banner }: { banner: BudgetBanner }) {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const { copy, iconUrl, color, url, appRoute, botRequestBody: text, postback, inlineChat } = banner;
  const openUnmatchedIncome = useUnmatchedIncome(banner);
  // Lasts as long as this instance. The screen keys Banner by its reference or copy, so a
  // different banner starts unfolded.
  const [isCleared, setIsCleared] = useState(false);

  const open = () => {
    logEventDeprecated(AnalyticEvents.BETA_BUDGET_OPEN_BANNER, { banner });
    // The order decides when several fields are set: a banner with both a url and a postback opens
    // the web page and sends nothing. With no match the press is still logged but leads nowhere,
    // and isRouteKey keeps an unknown appRoute from reaching navigate.
    if (url) dispatch(openWebviewURL({ url }));
    else if (inlineChat && text && postback) openUnmatchedIncome();
    else if (text && postback) dispatch(sendMessageAndSwitchTab({ text, postback }));
    else if (isRouteKey(appRoute)) navigation.navigate(Routes[appRoute]);
  };
  const clear = () => {
    setIsCleared(true);
    const { closeBannerReference: source } = banner;
    // Waits as long as the fold takes, so the log call comes when the card has closed. Nothing
    // cancels the timer on unmount, so the event is still logged if the user leaves meanwhile.
    setTimeout(() => logEventDeprecated(AnalyticEvents.BETA_BUDGET_CLEAR_BANNER, { source, banner }), short);
  };

  return (
    <Fold isOpen={!isCleared} duration={short}>
      <View aria-hidden={isCleared} style={styles.place}>
        <Touchable
          accessibilityRole="button"
          disabled={isCleared}
          onPress={open}
          style={[styles.banner, { backgroundColor: color }]}
        >
          <ImageRemote src={iconUrl} resizeMode="contain" style={styles.picture} />
          <Text size={TextSize.BODY} style={styles.copy}>
            {copy}
          </Text>
        </Touchable>
        {banner.dismissable && <ClearControl onClear={clear} />}
      </View>
    </Fold>
  );
});

/** Pay that did not come is asked about at once, until the user has closed that page. */
function useUnmatchedIncome({ inlineChat, botRequestBody: text, postback }: BudgetBanner) {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const hasClosed = useAppSelector(selectHasClosedUnmatchedIncome);
  // Memoised because the focus effect depends on it: a new function on every render would run that
  // effect again and send the message again.
  const open = useCallback(() => {
    // The hook runs for every banner, so this check keeps those without inline chat from opening
    // the page on focus.
    if (!inlineChat || !text || !postback) return;
    dispatch(sendMessage.request({ text, postback }));
    navigation.navigate(Routes.IncomeUnmatchedScreen, { isAsked: true });
  }, [inlineChat, text, postback, dispatch, navigation]);
  // Runs on each focus, and again while focused if hasClosed or open changes. Once hasClosed is
  // true it does nothing, and the page opens by a press alone.
  useFocusEffect(
    useCallback(() => {
      if (!hasClosed) open();
    }, [hasClosed, open]),
  );
  return open;
}

/** A cross that asks once more. */
function ClearControl({ onClear }: { onClear: () => void }) {
  const [isAsking, setIsAsking] = useState(false);
  // The question lapses after buttonToggle and the cross returns. The cleanup drops the timer when
  // the control unmounts, so it does not fire after that.
  useEffect(() => {
    if (!isAsking) return;
    const timer = setTimeout(() => setIsAsking(false), buttonToggle);
    return () => clearTimeout(timer);
  }, [isAsking]);

  return isAsking ? (
    <Clip motion={appearing.slowly} style={styles.corner}>
      <Touchable accessibilityRole="button" reach={8} onPress={onClear} style={styles.clear}>
        <Text size={TextSize.FOOTNOTE} weight={TextWeight.SEMIBOLD}>
          {budgetCopy[BudgetStage.SURVEY].CLEAR}
        </Text>
      </Touchable>
    </Clip>
  ) : (
    <Clip motion={appearing.quickly} style={styles.corner}>
      <Touchable accessibilityRole="button" aria-label="Clear" reach={14} onPress={() => setIsAsking(true)}>
        <SVGComponent name={SVGName.CROSS} width={16} height={16} />
      </Touchable>
    </Clip>
  );
}

const fadeIn = { from: { opacity: 0 }, to: { opacity: 1 } };
const appearing = {
  quickly: { keyframes: fadeIn, duration: short },
  slowly: { keyframes: fadeIn, duration: normal },
};

/**
 * The corner is placed against the outer view, beside the banner's Touchable and not inside it, so
 * a press on the cross does not also open the banner.
 */
const styles = StyleSheet.create({
  place: { marginTop: Spacing.M },
  banner: {
    minHeight: 100,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    padding: Spacing.S,
    paddingRight: Spacing.L,
    borderRadius: Radii.L,
  },
  picture: { width: 44, height: 44 },
  copy: { flex: 1 },
  corner: { position: 'absolute', top: Spacing.XXS, right: Spacing.XXS },
  clear: {
    paddingVertical: Spacing.XXXS,
    paddingHorizontal: Spacing.XXS,
    borderRadius: 20,
    backgroundColor: rebrandColors.white,
  },
});
