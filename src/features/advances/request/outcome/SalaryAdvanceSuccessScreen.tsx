/*
 * Tells the user that the advance is coming, then replaces that greeting with a page of advice and
 * a single button. One boolean, flipped by a timer, decides which of the two is rendered, and
 * mounting also raises the shared confetti flag. The payout type chosen earlier picks both the
 * texts of the second page and the place its button leads to, so these must change together.
 * Amount and name come from the store, and the greeting copes with either being absent.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeOutRight } from 'react-native-reanimated';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { PayoutType } from '@/features/advances/salaryAdvance/salaryAdvanceEnums';
import {
  selectSelectedAmount,
  selectSelectedPayoutType,
} from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { selectUserFirstName } from '@/features/profile/user/userSlice';
import { type ScreenProps, useBlockedBack } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { setShouldFireConfetti } from '@/state/shared/actions';
import { ChatBubbles } from '@/ui/bubbles/ChatBubbles';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { scaledValue } from '@/utils/scaledValue';
import { requestCopy } from '../requestCopy';
import { LowdownPage } from './LowdownPage';
import { SalaryAdvanceHeader } from './SalaryAdvanceHeader';

const route = Routes.SalaryAdvanceSuccessScreen;
const copy = requestCopy[route];

/** The money is on its way: first the news, then what to do next. */
export default function SalaryAdvanceSuccessScreen({
  navigation,
}: ScreenProps<'SalaryAdvanceSuccessScreen'>) {
  const dispatch = useAppDispatch();
  const firstName = useAppSelector(selectUserFirstName);
  const payoutType = useAppSelector(selectSelectedPayoutType);
  // Goes from true to false once and never back: only the timer below sets it.
  const [isGreeting, setIsGreeting] = useState(true);
  // Behind it lies the page that has borrowed.
  useBlockedBack(true);
  // Starts the greeting's time on mount. The cleanup stops the timer if the screen goes first, so
  // no state is set after unmounting.
  useEffect(() => {
    dispatch(setShouldFireConfetti(true));
    const timer = setTimeout(() => setIsGreeting(false), AnimationDurations.shakerBreak);
    return () => clearTimeout(timer);
  }, [dispatch]);

  const isOnCard = payoutType === PayoutType.CREDIT_BUILDER_CARD_EXPRESS;
  // Both variants have the same three keys, so the page below needn't know which it got. Any
  // payout type other than builder express, an unset one included, takes DEFAULT.
  const { TITLE, CHAT_BUBBLES, CTA } = isOnCard ? copy.BUILDER_EXPRESS : copy.DEFAULT;
  const goOn = () => {
    logEventDeprecated(AnalyticEvents.SA_SUCCESS_BUDGET_SETUP_PRESSED);
    // Follows the same test as the texts: the builder card's button speaks of the spend tab, the
    // default one of the overview.
    const next = isOnCard ? Routes.SpendScreen : Routes.BudgetBreakdownScreen;
    navigation.navigate(next, sideways);
  };
  return (
    <ScreenTemplate
      noScrollView
      templateType={TemplateTypes.FULLSCREEN}
      performanceMeasure={{ screenName: route, interactive: true }}
      style={styles.page}
    >
      {isGreeting ? (
        <Greeting firstName={firstName} />
      ) : (
        <LowdownPage
          title={TITLE}
          messages={CHAT_BUBBLES(firstName)}
          label={CTA}
          duration={AnimationDurations.long}
          onPress={goOn}
        />
      )}
    </ScreenTemplate>
  );
}

/**
 * The animated view is the root here, so that its exit animation runs when the parent swaps this
 * component for the next page.
 */
function Greeting({ firstName }: { firstName?: string }) {
  const { top } = useSafeArea();
  const amount = useAppSelector(selectSelectedAmount);
  // With 100 the bubble starts "<user_currency>100 will be". With no amount it starts
  // "<user_currency> will be", and swapping the mark for "Your money" below gives a whole
  // sentence. The header stays blank unless both name and amount are there.
  const news = copy.CONFIRMATION_CHAT_BUBBLES(amount ?? '');
  return (
    <Animated.View
      exiting={FadeOutRight.duration(AnimationDurations.long)}
      style={[styles.greeting, { paddingTop: top + Spacing.XXL }]}
    >
      <SalaryAdvanceHeader>{firstName && amount ? copy.HEADER(firstName) : ''}</SalaryAdvanceHeader>
      <ChatBubbles
        animateBubbles
        messages={amount ? news : news.map(text => text.replace('<user_currency>', 'Your money'))}
      />
      <View style={styles.picture}>
        <Image name={ImageName.MOSH} width={scaledValue(227)} height={scaledValue(242)} />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: rebrandColors.blue },
  greeting: { flex: 1, gap: Spacing.M, padding: Spacing.S },
  picture: { alignSelf: 'flex-end', marginRight: -Spacing.L },
});
