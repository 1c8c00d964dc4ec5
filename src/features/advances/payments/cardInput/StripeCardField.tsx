/*
 * Wraps the platform's card field with the app's usual look, the publishable key from the store
 * and the session recorder's SensitiveView. Card data goes from the field straight to onChange.
 * Callers get a handle of their own through the ref, whose methods pass each call on to the inner
 * field and log it.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { logEvent } from '@/analytics/analyticsLogging';
import { CardField, type CardFieldHandle, type CardTextStyle } from '@/platform/cardEntry';
import { sessionRecorder } from '@/platform/sessionRecorder';
import { useAppSelector } from '@/state/hooks';
import { selectStripePublicKey } from '@/state/shared/selectors';
import { TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { TestIds } from '@/utils/testIds';
import type { CardData } from '../paymentRecords';

export type StripeCardFieldProps = {
  onChange: (card: CardData) => void;
  onFocus?: () => void;
  /** Reports the number and the security code, too: only for cards that are encrypted on the device. */
  dangerouslyGetFullCardDetails?: boolean;
  /**
   * Laid over the usual style key by key: a caller that gives just a fontSize keeps the usual
   * colours.
   */
  textStyle?: Partial<CardTextStyle>;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<CardFieldHandle>;
};

const usualTextStyle: CardTextStyle = {
  placeholderColor: '#9E9E9E',
  textColor: rebrandColors.black,
  textErrorColor: rebrandColors.reallyRed,
  fontSize: TextSize.CALLOUT,
};

const { SensitiveView } = sessionRecorder;

/** Where cards are typed, everywhere in the app. It has to stay on the page until a link for the subscription is done. */
export function StripeCardField({
  onChange,
  onFocus,
  dangerouslyGetFullCardDetails,
  textStyle,
  style,
  ref,
}: StripeCardFieldProps) {
  const publishableKey = useAppSelector(selectStripePublicKey);
  const field = useRef<CardFieldHandle>(null);

  // Built once, which is enough because each method reads field.current when it is called and not
  // when it is made.
  useImperativeHandle(ref, () => {
    const forward = (method: keyof CardFieldHandle) => () => {
      // Without a mounted field the call does nothing, and nothing is logged either.
      if (!field.current) return;
      // The log entry follows the call, so a call that throws leaves none. It carries the method's
      // name and no card data.
      field.current[method]();
      logEvent({ component: TestIds.CARD_INPUT_FIELD, extra: { method } });
    };
    return { blur: forward('blur'), focus: forward('focus'), clear: forward('clear') };
  }, []);

  return (
    <SensitiveView>
      <CardField
        ref={field}
        publishableKey={publishableKey}
        onChange={onChange}
        onFocus={onFocus}
        withFullDetails={dangerouslyGetFullCardDetails}
        textStyle={{ ...usualTextStyle, ...textStyle }}
        style={[styles.field, style]}
        testID={TestIds.CARD_INPUT_FIELD}
      />
    </SensitiveView>
  );
}

/**
 * A default: the caller's style comes after it in the array and can replace the height.
 */
const styles = StyleSheet.create({ field: { height: 50 } });
