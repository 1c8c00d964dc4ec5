import { useState } from 'react';
import {
  Text as PlainText,
  Platform,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { selectUserCurrencySymbol } from '@/features/profile/user/userSlice';
import { useAppSelector } from '@/state/hooks';
import { noBrowserOutline } from '@/ui/fields/fieldStyles';
import { useTypedAmount } from '@/ui/fields/useTypedAmount';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { getHeadingFontFamily, Header, HeaderWeight } from '@/ui/text/Header';
import { getFontFamily, Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { useNewest, useOnOpen } from '@/utils/hooks';
import { budgetCopy } from '../budgetCopy';
import { BudgetStage } from '../budgetEnums';
import { TargetButton } from './TargetButton';
import { useHeldSteps } from './useHeldSteps';
import { usePeriodIncome } from './usePeriodIncome';

const STEP = 10;

type Props = {
  /** In units of the currency. */
  target: number;
  updateTarget: (target: number) => void;
  hideIncome?: boolean;
  /** The number can't be changed. */
  hideButtons?: boolean;
  buttonStyles?: StyleProp<ViewStyle>;
  textInputStyles?: StyleProp<TextStyle>;
  /** For a dark ground. */
  inverseColor?: boolean;
};

/** What the user wants to spend: typed, or stepped, faster and faster while a button is held. */
export function TargetSetter(props: Props) {
  const { target, updateTarget, hideIncome, hideButtons, buttonStyles, textInputStyles, inverseColor } =
    props;
  const symbol = useAppSelector(selectUserCurrencySymbol);
  const income = usePeriodIncome();
  const [leftFromIncome, setLeftFromIncome] = useState((income ?? 0) - target);

  // A held button steps on from where the last step has led, whether or not that has been drawn yet.
  const newest = useNewest(target);
  // The host learns once what it begins with.
  useOnOpen(() => updateTarget(target));

  const stepBy = (step: number) => {
    const value = Math.max(newest.current + step, 0);
    const change = value - newest.current;
    if (!change) return false;
    newest.current = value;
    updateTarget(value);
    setLeftFromIncome(left => left - change);
    logEventDeprecated(AnalyticEvents.BUDGET_TARGET_ADJUST, { increment: step > 0, value });
    return true;
  };
  const minus = useHeldSteps(() => stepBy(-STEP));
  const plus = useHeldSteps(() => stepBy(STEP));

  const { text, type } = useTypedAmount(target, amount => updateTarget(amount || 0));
  // The buttons stand beside it on narrow phones.
  const numberStyle = [styles.number, { fontSize: 65 * Math.min(1, 6 / (text.length || 1)) }];
  return (
    <View>
      <View style={styles.row}>
        {!hideButtons && (
          <TargetButton
            {...minus}
            name={SVGName.MINUS_CIRCLE}
            inverseColor={inverseColor}
            style={[styles.button, styles.minus, buttonStyles]}
          />
        )}
        <Header
          weight={HeaderWeight.BOLD}
          size={TextSize.PAGE_TITLE}
          style={[styles.symbol, textInputStyles]}
        >
          {symbol}
        </Header>
        <View>
          {/* An input can't grow with its text in a browser: this copy gives it its width. */}
          <PlainText aria-hidden allowFontScaling={false} style={[numberStyle, styles.measure]}>
            {text || '0'}
          </PlainText>
          <TextInput
            aria-label="Target"
            value={text}
            onChangeText={type}
            onSubmitEditing={() => setLeftFromIncome((income ?? 0) - target)}
            editable={!hideButtons}
            selectTextOnFocus={!hideButtons}
            keyboardType="number-pad"
            returnKeyType="done"
            textContentType="none"
            autoComplete="off"
            placeholder="0"
            allowFontScaling={false}
            style={[StyleSheet.absoluteFill, numberStyle, textInputStyles, noBrowserOutline]}
          />
        </View>
        {!hideButtons && (
          <TargetButton
            {...plus}
            name={SVGName.PLUS_CIRCLE}
            inverseColor={inverseColor}
            style={[styles.button, styles.plus, buttonStyles]}
          />
        )}
      </View>
      {!hideIncome && income !== undefined && (
        <View style={styles.income}>
          <SVGComponent
            name={leftFromIncome < 0 ? SVGName.PRAY : SVGName.THUMBS_UP}
            width={34}
            height={32}
            style={styles.icon}
          />
          <Text size={TextSize.BODY} color={rebrandColors.blackTint1}>
            {budgetCopy[BudgetStage.TARGET_SETTING].LEFT_FROM_PAYCHECK(symbol, leftFromIncome)}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    width: '100%',
    height: 64,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  button: { position: 'absolute', marginHorizontal: 16 },
  minus: { left: 0 },
  plus: { right: 0 },
  symbol: { marginRight: 5 },
  number: {
    fontFamily:
      Platform.OS === 'android' ? getFontFamily(TextWeight.MEDIUM) : getHeadingFontFamily(HeaderWeight.BOLD),
    lineHeight: 72,
    paddingVertical: 0,
    textAlign: 'center',
    color: rebrandColors.black,
  },
  // Room for the cursor behind the last digit
  measure: { opacity: 0, paddingHorizontal: 2 },
  income: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginTop: 24 },
  icon: { marginRight: 12 },
});
