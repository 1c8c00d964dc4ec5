/*
 * Lets the assistant ask about missing pay, with an animated opening above an inline chat. The
 * `isAsked` param governs it all: without it the page draws nothing and sends the user to the
 * budget breakdown, and with it, leaving the page records that the question was closed. A reply
 * from the chat either ends the whole flow or folds the opening away, to give the chat the room.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { InlineChatMessages } from '@/features/assistant/chat/components/list/InlineChatMessages';
import { DeadPig } from '@/features/assistant/richChat/illustrations/DeadPig';
import { setHasClosedUnmatchedIncome } from '@/features/money/budget/budgetActions';
import { budgetCopy } from '@/features/money/budget/budgetCopy';
import { type ScreenProps, useOnLeave } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { NAVIGATION_HEIGHT } from '@/ui/templates/measures';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { heightOf } from '@/utils/heightOf';
import { useOnOpen } from '@/utils/hooks';
import { scaledValue } from '@/utils/scaledValue';

declare module '@/navigation/routes' {
  interface RouteParams {
    /** Whether the budget has just told the assistant what it is about. */
    IncomeUnmatchedScreen: { isAsked: boolean };
  }
}

/** The assistant asks about pay that did not come. */
export default function IncomeUnmatchedScreen({ navigation, route }: ScreenProps<'IncomeUnmatchedScreen'>) {
  // Params may be absent, for instance when a link opened the page, and that counts as not asked.
  const isAsked = Boolean(route.params?.isAsked);
  const dispatch = useAppDispatch();
  const { top } = useSafeArea();
  const [hasReplied, setHasReplied] = useState(false);
  // Measured by the layout of the opening, and 0 until then. A height of 300 becomes a top margin
  // of -300 after a reply, which moves the chat up by just the space the opening took.
  const [height, setHeight] = useState(0);
  // Whoever comes by a link finds the question on the budget, if there is one.
  useOnOpen(() => {
    if (!isAsked) navigation.navigate(Routes.BudgetBreakdownScreen);
  });
  // The budget asks no more by itself.
  useOnLeave(() => {
    // Only a question that was really shown may be marked as closed; the visit that is merely sent
    // on to the budget must not silence it.
    if (isAsked) dispatch(setHasClosedUnmatchedIncome());
  });
  // Stays below the hooks, because React needs them called in the same order in every render.
  if (!isAsked) return null;

  // A reply given as a button goes back to the first screen of the stack. Any other reply keeps
  // the user here and hides the opening, which stays mounted but is also hidden from screen
  // readers.
  const answer = (isButton?: boolean) => {
    if (isButton) navigation.popToTop();
    else setHasReplied(true);
  };
  return (
    <ScreenTemplate templateType={TemplateTypes.FULLSCREEN} hasCloseButton>
      <View style={[styles.page, { paddingTop: NAVIGATION_HEIGHT + top }]}>
        <Animated.View
          aria-hidden={hasReplied}
          onLayout={heightOf(setHeight)}
          style={[styles.top, hasReplied && { marginTop: -height, opacity: 0 }]}
        >
          <Opening />
        </Animated.View>
        <InlineChatMessages onQuickReplyPress={answer} style={styles.chat} />
      </View>
    </ScreenTemplate>
  );
}

/** A pig falls from the sky, and the question slides in beside it. */
function Opening() {
  const { width } = useWindowDimensions();
  // Nothing in this component changes the value. It is handed to the pig, and the title moves only
  // as the value does, which keeps the two in step.
  const arrival = useSharedValue(0);
  // At 0 the title lies one full window width to the left, and at 1 it is in place. On a window
  // 400 wide, a value of 0.5 gives (0.5 - 1) * 400 = -200.
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: (arrival.value - 1) * width }] }));
  return (
    <>
      <DeadPig width={200} initialScaleValue={arrival} shadowAsset={ImageName.PIG_SHADOW} />
      <Animated.View style={slide}>
        <Header
          uppercase
          size={scaledValue(64)}
          lineHeight={scaledValue(56)}
          weight={HeaderWeight.BLACK}
          style={styles.title}
        >
          {budgetCopy.INCOME_UNMATCHED_TITLE}
        </Header>
      </Animated.View>
    </>
  );
}

/**
 * The page clips what the opening moves out of it. The transition on `top` animates both the
 * margin and the opacity when a reply changes them; the cast keeps these transition properties out
 * of the style type check.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  top: {
    transitionProperty: ['marginTop', 'opacity'],
    transitionDuration: AnimationDurations.normal,
  } as object,
  title: { marginHorizontal: 16, paddingTop: 12 },
  chat: { flex: 1 },
});
