import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import type { InteractiveMessageProps } from '@/features/assistant/chat/components/message/messageProps';
import type { INTERACTIVE_MESSAGE_TYPES } from '@/features/assistant/chat/messageClasses';
import { messageStyles } from '@/features/assistant/richChat/messages/messageStyles';
import { selectUserCurrencySymbol } from '@/features/profile/user/userSlice';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { AccessoryButton } from '@/ui/buttons/Button';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { Currency } from '@/ui/text/Currency';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { roundToIncrement } from '@/utils/numbers';
import { sendWeekendSpendingCategoryTargets } from '../budgetActions';
import { budgetCopy } from '../budgetCopy';
import { WeekendSpendingCategorySetupMessageMode } from '../budgetEnums';
import type { BudgetCategory } from '../budgetRecords';
import { selectIsLoading, selectWeekendSpendingCategoryMessageStates } from '../budgetSelectors';
import { CategorySlider, MOST } from './CategorySlider';

const copy = budgetCopy.WEEKEND_SPENDING.CATEGORY_SETUP_INTERACTIVE_MESSAGE;

type Props = InteractiveMessageProps<typeof INTERACTIVE_MESSAGE_TYPES.WEEKEND_SPENDING_CATEGORY_SETUP>;

const generateInitialValues = (categories: readonly BudgetCategory[]): Record<string, number> =>
  Object.fromEntries(categories.map(({ id, amount }) => [id, amount]));

/** Asks how much the weekend may cost, for each kind of spending. */
export default function WeekendSpendingCategorySetupInteractiveMessage({ uuid, jsonPayload }: Props) {
  const { categoryList, mode } = jsonPayload;
  const dispatch = useAppDispatch();
  const symbol = useAppSelector(selectUserCurrencySymbol);
  const isLoading = useAppSelector(selectIsLoading);
  const sent = useAppSelector(selectWeekendSpendingCategoryMessageStates)[uuid];
  const [categoryValues, setCategoryValues] = useState(
    () => sent?.categoryValues ?? generateInitialValues(categoryList),
  );
  const [isTouched, setIsTouched] = useState(Boolean(sent));
  const isInactive = mode === WeekendSpendingCategorySetupMessageMode.NEW && !isTouched;
  const isDisabled = sent?.isDisabled ?? false;

  const touch = (categoryId: string) => {
    logEventDeprecated(AnalyticEvents.WEEKEND_SPENDING_SETUP_SLIDER_PRESS, { messageUuid: uuid, categoryId });
    setIsTouched(true);
  };
  const onCategoryAmountChange = (categoryId: string, fraction: number) => {
    // Keys and screen readers move a slider without a touch.
    setIsTouched(true);
    setCategoryValues(values => ({
      ...values,
      [categoryId]: roundToIncrement(Math.abs(fraction * MOST), 5),
    }));
  };
  const onNextPress = () =>
    dispatch(sendWeekendSpendingCategoryTargets.request({ categoryValues, messageUuid: uuid, mode }));

  const total = Object.values(categoryValues).reduce((sum, amount) => sum + amount, 0);
  return (
    <View style={[messageStyles.row, styles.row]}>
      <View style={[messageStyles.card, styles.card]}>
        <Header size={TextSize.SMALL_TITLE} weight={HeaderWeight.BOLD} style={styles.title}>
          {copy.HEADER}
        </Header>
        {categoryList.map(({ id, name }, index) => (
          <View key={id} style={styles.category}>
            <View style={styles.line}>
              <Text size={TextSize.BODY} style={styles.name}>
                {name}
              </Text>
              {isInactive ? (
                <Text hasRichText size={24} weight={TextWeight.BOLD} color={rebrandColors.grey}>
                  {copy.INACTIVE}
                </Text>
              ) : (
                <Currency
                  showZeros
                  size={24}
                  decimalDigits={0}
                  amount={categoryValues[id]}
                  currencyStyles={styles.amount}
                />
              )}
            </View>
            <CategorySlider
              aria-label={name}
              position={index}
              value={(categoryValues[id] ?? 0) / MOST}
              isDisabled={isLoading || isDisabled}
              onPressIn={() => touch(id)}
              onChange={fraction => onCategoryAmountChange(id, fraction)}
            />
          </View>
        ))}
        <AccessoryButton
          label={copy.CTA}
          isLoading={isLoading}
          disabled={isDisabled || isInactive}
          onPress={onNextPress}
          style={styles.button}
        />
      </View>
      <View style={styles.badge}>
        <SVGComponent
          name="starBadge"
          width={70}
          height={70}
          fillColor={BADGE}
          strokeColor={BADGE}
          style={StyleSheet.absoluteFill}
        />
        <Text weight={TextWeight.BOLD} color={rebrandColors.white}>
          {copy.TOTAL_AMOUNT(total, symbol)}
        </Text>
        <Text uppercase size={10} weight={TextWeight.BOLD} color={rebrandColors.white}>
          {copy.TOTAL}
        </Text>
      </View>
    </View>
  );
}

const BADGE = '#FB79EE';

const styles = StyleSheet.create({
  row: { paddingTop: 25 },
  card: { padding: 16 },
  title: { marginRight: 70, marginBottom: 8 },
  category: { marginVertical: 10, gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  name: { flexShrink: 1 },
  amount: { fontWeight: 'bold' },
  button: { alignSelf: 'center', marginTop: 12 },
  badge: {
    position: 'absolute',
    top: 0,
    right: messageStyles.row.paddingRight + 10,
    width: 70,
    height: 70,
    alignItems: 'center',
    justifyContent: 'center',
    transform: [{ rotate: '7deg' }],
  },
});
