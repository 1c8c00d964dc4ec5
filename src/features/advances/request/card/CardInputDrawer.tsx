/*
 * Shows a drawer in which a debit card is typed, and hands the typed card to a callback from the
 * route parameters. Reports from the card field land in local state, which decides whether the
 * confirm button can be pressed. Nothing is linked or stored here: the drawer passes the card on
 * and shows the shared advance loading state while work is under way.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { DrawerCardField } from '@/features/advances/payments/cardLinkDrawer/DrawerCardField';
import type { CardData } from '@/features/advances/payments/paymentRecords';
import { selectSalaryAdvanceIsLoading } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { DrawerWrapper, type DrawerWrapperRef } from '@/ui/drawers/DrawerWrapper';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { Spacing } from '@/ui/tokens/spacing';

/**
 * Declaration merging adds this drawer's parameters to the app-wide route map, which is what gives
 * the screen props below their type.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    CardInputDrawer: { onAddCardPress?: (card: CardData) => void; buttonLabel?: string };
  }
}

export const cardInputDrawerCopy = {
  HEADER: 'Change debit card',
  TEXT: 'This card will be used to receive funds\n and repayment. Must be debit.',
} as const;

/**
 * Events from this drawer share one shape, and the caller passes the completeness because state
 * may lag behind the newest report.
 */
const log = (event: string, inputComplete: boolean) =>
  logEventDeprecated(event, { pageName: Routes.CardInputDrawer, inputComplete });

/** A debit card to type. Whoever opened the drawer says what becomes of it. */
export default function CardInputDrawer({ route }: ScreenProps<'CardInputDrawer'>) {
  // Both parameters are optional, and so is the whole object. The confirm button appears only if a
  // callback and a nonempty label are both given.
  const { onAddCardPress, buttonLabel } = route.params ?? {};
  const drawer = useRef<DrawerWrapperRef>(null);
  const isLoading = useAppSelector(selectSalaryAdvanceIsLoading);
  // Undefined until the field sends its first report; a report may also describe a half-typed
  // card, hence the separate completeness check.
  const [card, setCard] = useState<CardData>();
  const inputComplete = Boolean(card?.complete);
  // The press is logged even while an advance is loading, but the drawer then stays open, so it
  // can't be closed by the cross in the middle of a request.
  const close = () => {
    log(AnalyticEvents.CARD_INPUT_DRAWER_CLOSE_PRESS, inputComplete);
    if (!isLoading) drawer.current?.triggerAnimateClose();
  };
  // Confirming doesn't close the drawer; that is left to whoever supplied the callback.
  const add = () => {
    log(AnalyticEvents.CARD_INPUT_DRAWER_CONFIRM_PRESS, inputComplete);
    if (card) onAddCardPress?.(card);
  };
  // The hook inside onClose is called during render, so no early return may be put before this
  // one.
  return (
    <DrawerWrapper
      ref={drawer}
      disableHandle
      withKeyboardAvoidingView
      testID="card_input_drawer"
      maxHeight={315}
      onClose={useFinishDrawer()}
    >
      <Touchable
        testID="close_button"
        accessibilityRole="button"
        accessibilityLabel="Close"
        onPress={close}
        style={styles.close}
      >
        <SVGComponent name={SVGName.CROSS} width={36} height={36} />
      </Touchable>
      <Text centered weight={TextWeight.BOLD} size={TextSize.HEADLINE}>
        {cardInputDrawerCopy.HEADER}
      </Text>
      <Text centered lineHeight={20} style={styles.text}>
        {cardInputDrawerCopy.TEXT}
      </Text>
      <DrawerCardField
        changeCard={report => {
          // Completeness is read from the report itself, since the value from state still belongs
          // to the previous render.
          log(AnalyticEvents.CARD_DETAILS_INPUT_CHANGE, Boolean(report.complete));
          setCard(report);
        }}
        onFocus={() => log(AnalyticEvents.CARD_DETAILS_FOCUS, inputComplete)}
      />
      {onAddCardPress && buttonLabel && (
        <View style={styles.button}>
          <Button
            testID="add_card_button"
            label={buttonLabel}
            isLoading={isLoading}
            disabled={isLoading || !inputComplete}
            onPress={add}
          />
        </View>
      )}
    </DrawerWrapper>
  );
}

const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end' },
  text: { marginVertical: Spacing.XS },
  button: { marginTop: Spacing.S },
});
