/*
 * Celebrates a deposit with its amount, chat bubbles and confetti, and ends in a button that pops
 * back to the first screen of the stack. Everything depends on the amount in the route: without
 * one, or with zero, no confetti is asked for and nothing is drawn. The confetti isn't rendered
 * here but switched on through the store.
 */
import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { selectUserFirstName } from '@/features/profile/user/userSlice';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { setShouldFireConfetti } from '@/state/shared/actions';
import { ChatBubbles } from '@/ui/bubbles/ChatBubbles';
import { Button } from '@/ui/buttons/Button';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { walletCopy } from '../walletCopy';

/**
 * Merges this screen's parameters into the shared route types, which is what gives ScreenProps
 * below its typed amount.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    /** What was deposited. */
    WalletInaugurationSuccessScreen: { amount: number };
  }
}

const copy = walletCopy.WalletInaugurationSuccessScreen;
/** Of the heading's font, as a part of its size; "YOU JUST" is its widest line. */
const LINE_WIDTH = 4.2;

/** Cheers for the first money that was put aside. */
export default function WalletInaugurationSuccessScreen({
  navigation,
  route,
}: ScreenProps<'WalletInaugurationSuccessScreen'>) {
  // Read with optional chaining, because the screen can be reached without parameters even though
  // the type promises them.
  const amount = route.params?.amount;
  useLeaveUnless(amount);
  const dispatch = useAppDispatch();
  const firstName = useAppSelector(selectUserFirstName);
  const { width } = useWindowDimensions();
  // The effect depends on whether there is an amount, not on which one, so a change from 20 to 50
  // doesn't ask for confetti a second time.
  const isReal = Boolean(amount);
  useEffect(() => {
    if (isReal) dispatch(setShouldFireConfetti(true));
  }, [isReal, dispatch]);
  // Has to stay below the hooks, as React needs the same hooks in the same order on every render.
  if (!amount) return null;

  // Takes the smaller of what the height and the width allow. With 336 left between the margins,
  // the width allows 336 / 4.2 = 80; if scaleHeight gives 84, the heading gets size 80 and a line
  // height of 72.
  const size = Math.min(scaleHeight(60, 84), (width - 2 * Spacing.M) / LINE_WIDTH);
  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      style={styles.page}
      FixedFooter={<Button label={copy.BUTTON} onPress={() => navigation.popToTop()} style={styles.button} />}
    >
      <View style={styles.content}>
        <Image name={ImageName.UGLY_PIG} width={160} height={143} />
        <Header
          centered
          hasRichText
          size={size}
          lineHeight={size * 0.9}
          weight={HeaderWeight.BLACK}
          color={rebrandColors.white}
          style={styles.heading}
        >
          {copy.HEADER(amount)}
        </Header>
        <ChatBubbles messages={copy.CHAT_BUBBLE_STRINGS(firstName)} />
      </View>
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: rebrandColors.blue },
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Spacing.S,
    paddingBottom: 100,
  },
  heading: { marginTop: -20, marginBottom: Spacing.M },
  button: { backgroundColor: rebrandColors.black },
});
