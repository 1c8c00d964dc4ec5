/*
 * Fetches the roundup, plays it and sees to it that leaving is reported once. The store supplies
 * the sections and the loading flag; from these the page picks between spinner, empty notice,
 * error and story. The story reports its position for the progress bar, and its end goes through
 * complete. The cross and the end both use leaveFor, the phone's own back goes straight to
 * sayGoodbye, and the hasLeft ref keeps these ways from reporting twice.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { ChatFlowFeatures, ChatFlowMessageTypes } from '@/features/assistant/chat/chatFlows';
import { triggerChatFlowByMessageType } from '@/features/assistant/chat/state/actions';
import { selectIsRoundupLoading, selectRoundupData } from '@/features/assistant/insights/insightSelectors';
import { getRoundup, removeRoundup, setIsInRoundupFlow } from '@/features/assistant/insights/insightsSlice';
import { type ScreenProps, useOnLeave } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Animated } from '@/ui/animation/css';
import { ErrorBlock } from '@/ui/notices/ErrorBlock';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { sharedStrings } from '@/utils/copy';
import { useOnOpen, useOnUnmount } from '@/utils/hooks';
import { BudgetRoundup } from './BudgetRoundup';
import { Progress } from './Progress';

/** Whoever waits for longer may leave, in milliseconds. */
const PATIENCE = AnimationDurations.shakerBreak;

/**
 * Without startsChatFlow, leaving does start the chat flow; it has to be switched off with false.
 */
type Exit = { completed: boolean; startsChatFlow?: boolean };

/** The story of the budget that has ended last. */
export default function BudgetRoundupScreen({ navigation }: ScreenProps<'BudgetRoundupScreen'>) {
  const dispatch = useAppDispatch();
  const sections = useAppSelector(selectRoundupData);
  const isLoading = useAppSelector(selectIsRoundupLoading);
  const hasProgress = useIsInMultivariateTest(
    MultivariateTests.ROUNDUP_PROGRESS_TEST,
    MultivariateTestBucket.B_SIDE,
  );
  const [activeSection, setActiveSection] = useState(0);
  const [isImpatient, setIsImpatient] = useState(false);
  // Starts true so that the first picture is the loader, before the effect has read the loading
  // flag.
  const [hasLoader, setHasLoader] = useState(true);
  // Remembers that loading has been seen at least once. Without it, the moment before the first
  // request would look like a failure.
  const [hasAsked, setHasAsked] = useState(false);
  useEffect(() => {
    setHasLoader(isLoading);
    if (isLoading) setHasAsked(true);
  }, [isLoading]);

  // What was there when the page opened is told.
  useOnOpen(() => {
    dispatch(setIsInRoundupFlow(true));
    // An empty list is asked for again, just like a missing one.
    if (!sections?.length) dispatch(getRoundup.request());
  });
  // Dispatches the removal of the roundup too, so that a finished story is not left behind for the
  // next visit.
  useOnUnmount(() => {
    dispatch(setIsInRoundupFlow(false));
    dispatch(removeRoundup());
  });
  useEffect(() => {
    const patience = setTimeout(() => setIsImpatient(true), PATIENCE);
    return () => clearTimeout(patience);
  }, []);

  const hasLeft = useRef(false);
  const sayGoodbye = ({ completed, startsChatFlow = true }: Exit) => {
    // Set here as well as in leaveFor, because the phone's back reaches this method directly.
    hasLeft.current = true;
    logEventDeprecated(AnalyticEvents.BUDGET_ROUNDUP_QUIT, { completed });
    // Quitting is logged in either case; just the chat flow is optional.
    if (!startsChatFlow) return;
    const feature = ChatFlowFeatures.BETA_BUDGET;
    const messageType = ChatFlowMessageTypes.BUDGET_ROUNDUP_FINISH;
    dispatch(triggerChatFlowByMessageType.request({ feature, messageType }));
  };
  const leaveFor = (route: 'ChatScreen' | 'BudgetBreakdownScreen', exit: Exit) => {
    if (hasLeft.current) return;
    // Must come before navigate: should the leave callback run during navigation, it would
    // otherwise report a finished story with completed false. The later call to sayGoodbye does
    // not look at the flag, so the true exit is still told.
    hasLeft.current = true;
    navigation.navigate(route);
    sayGoodbye(exit);
  };
  // The phone's own back is a way out like the cross.
  useOnLeave(() => !hasLeft.current && sayGoodbye({ completed: false }));

  const complete = () => {
    // One section with showActions is enough to end on the breakdown and start the chat flow. With
    // none, the user returns to the chat and no flow starts.
    const hasActions = Boolean(sections?.some(({ data }) => data.showActions));
    leaveFor(hasActions ? Routes.BudgetBreakdownScreen : Routes.ChatScreen, {
      completed: true,
      startsChatFlow: hasActions,
    });
  };

  // Missing sections give undefined === 0, which is false, so "not there yet" is kept apart from
  // "fetched, but empty".
  const isEmpty = sections?.length === 0;
  // A retry sets the loading flag again, which takes the error away until the answer is in.
  const hasFailed = hasAsked && !isLoading && !sections;
  // The cross is held back during a short load: it comes with the sections, even an empty list,
  // with a failure, or when patience has run out.
  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      hasCloseButton={isImpatient || hasFailed || sections !== undefined}
      onClose={() => leaveFor(Routes.ChatScreen, { completed: false })}
      closeButtonSvgStyle={{ backgroundColor: rebrandColors.white }}
      navbarWrapperStyle={styles.header}
      style={styles.page}
    >
      {isEmpty && !isLoading && (
        <View style={styles.middle}>
          <Header uppercase centered size={44} weight={HeaderWeight.BLACK} color={rebrandColors.white}>
            Nothing to rewind yet
          </Header>
          <Text centered size={TextSize.BODY} lineHeight={24} color={rebrandColors.white}>
            A story takes one whole budget, from payday to payday.
          </Text>
        </View>
      )}
      {hasFailed && (
        <View style={styles.middle}>
          <ErrorBlock msg={sharedStrings.NOT_FETCHED} onPress={() => dispatch(getRoundup.request())} />
        </View>
      )}
      {sections && !isEmpty && (
        <BudgetRoundup data={sections} onNext={setActiveSection} onComplete={complete} />
      )}
      <Animated.View style={[styles.middle, styles.loader, { opacity: hasLoader ? 1 : 0 }]}>
        {hasLoader && <LoadingSpinner style={styles.spinner} />}
      </Animated.View>
      {hasProgress && <Progress data={sections} activeSection={activeSection} />}
    </ScreenTemplate>
  );
}

/**
 * The loader has the colour of the page and is drawn after the story, so it hides it until it
 * fades. It lets touches through, as it stays mounted at opacity 0.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: rebrandColors.hotViolet },
  header: { opacity: 0.7 },
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    gap: 12,
  },
  loader: {
    backgroundColor: rebrandColors.hotViolet,
    pointerEvents: 'none',
    transitionProperty: 'opacity',
    transitionDuration: AnimationDurations.normal,
  } as object,
  spinner: { width: 100, height: 100 },
});
