/*
 * Supplies the views for the header of a budget, as a table from which one is picked by the
 * ItemView of a status item. They share one type of props and each reads the part it needs, so
 * whoever renders one needn't know which it is. Some only inform; others lead on, to the chat or
 * to setting a limit, and for the latter LimitButton decides whether there is anything to press.
 */
import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, useWindowDimensions, View } from 'react-native';
import { ChatFlowFeatures, ChatFlowMessageTypes } from '@/features/assistant/chat/chatFlows';
import { triggerChatFlowByMessageType } from '@/features/assistant/chat/state/actions';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { LineIcon, LineIconMargin, LineIconSize } from '@/ui/icons/LineIcon';
import { LineIconName } from '@/ui/icons/LineIconName';
import { Currency } from '@/ui/text/Currency';
import { fittingSize } from '@/ui/text/fittingSize';
import { getHeadingFontFamily, HeaderWeight, Header as Heading } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { Spacing } from '@/ui/tokens/spacing';
import { getLimitSetup } from '../budgetActions';
import { budgetCopy } from '../budgetCopy';
import { BudgetStage } from '../budgetEnums';
import { selectTargetAmount } from '../budgetSelectors';
import type { BudgetStatusItem } from '../budgetVisualConstants';

const copy = budgetCopy[BudgetStage.BREAKDOWN];

type ItemProps = Omit<BudgetStatusItem, 'ItemView'>;

/**
 * A line of callout text, in spite of its name. The true heading is imported as Heading to keep
 * the two apart.
 */
const Header = ({ children, style }: { children?: ReactNode; style?: StyleProp<TextStyle> }) => (
  <Text size={TextSize.CALLOUT} style={style}>
    {children}
  </Text>
);

/**
 * A missing amount is passed on to Currency as it is. Only BudgetWithTarget puts a 0 in its place,
 * as it has to compare the number.
 */
const CurrencyItem = ({ amount }: { amount?: number }) => (
  <Currency
    isSplitStyle
    amount={amount}
    size={TextSize.LARGE_TITLE}
    fractionalSize={TextSize.HEADLINE}
    currencyStyles={styles.large}
  />
);

const Pen = () => (
  <LineIcon name={LineIconName.EDIT_PEN} size={LineIconSize.MEDIUM} margin={LineIconMargin.NONE} />
);

const BudgetHeader = ({ amount, subheader }: ItemProps) => (
  <View style={styles.item}>
    <CurrencyItem amount={amount} />
    <Header>{subheader}</Header>
  </View>
);

const BudgetLocked = ({ header }: ItemProps) => (
  <View style={styles.item}>
    <LineIcon name={LineIconName.PADLOCK_LOCKED} size={LineIconSize.LARGE} />
    <Header>{header}</Header>
  </View>
);

/** Leads to a talk about what went wrong. */
function BudgetHeaderOverBudget({ header, subheader }: ItemProps) {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  // The width that the heading may fill: half the window, less M on both sides. With an M of 16,
  // say, a window of 400 would leave 168.
  const room = useWindowDimensions().width / 2 - 2 * Spacing.M;
  // The flow is requested before the screen changes, so the request has been dispatched by the
  // time the chat opens.
  const talk = () => {
    dispatch(
      triggerChatFlowByMessageType.request({
        feature: ChatFlowFeatures.BETA_BUDGET,
        messageType: ChatFlowMessageTypes.BETA_BUDGET_OVERBUDGET,
      }),
    );
    navigation.navigate(Routes.ChatScreen);
  };
  return (
    <Touchable accessibilityRole="button" onPress={talk} style={styles.item}>
      <Heading size={fittingSize(header ?? '', TextSize.LARGE_TITLE, room)} weight={HeaderWeight.BOLD}>
        {header}
      </Heading>
      <View style={styles.line}>
        <LineIcon
          name={LineIconName.CHAT_BUBBLE_FENU}
          size={LineIconSize.MEDIUM}
          margin={LineIconMargin.NONE}
        />
        <Header style={styles.beside}>{subheader}</Header>
      </View>
    </Touchable>
  );
}

/** What is left, or lacking, until the limit. */
function BudgetWithTarget({ amount = 0, header, ...item }: ItemProps) {
  // The limit itself is read from the store, whereas the amount of the item is the distance to it.
  // The sign of that amount picks the words: 25 gives LEFT_UNTIL, -5 gives OVER_LIMIT. With
  // hideCta the item's own header replaces words, limit and pen.
  const target = useAppSelector(selectTargetAmount);
  return (
    <LimitButton {...item}>
      <CurrencyItem amount={amount} />
      {item.hideCta ? (
        <Header>{header}</Header>
      ) : (
        <View style={styles.line}>
          <Header>{amount > 0 ? copy.LEFT_UNTIL : copy.OVER_LIMIT}</Header>
          <Currency amount={target} decimalDigits={0} size={TextSize.CALLOUT} />
          <Pen />
        </View>
      )}
    </LimitButton>
  );
}

/**
 * No limit is shown here, so the words are the item's header in both cases, and hideCta takes away
 * just the pen and the press.
 */
const BudgetSetTarget = ({ amount, header, ...item }: ItemProps) => (
  <LimitButton {...item}>
    <CurrencyItem amount={amount} />
    {item.hideCta ? (
      <Header>{header}</Header>
    ) : (
      <View style={styles.line}>
        <Header>{header}</Header>
        <Pen />
      </View>
    )}
  </LimitButton>
);

type ButtonProps = Pick<ItemProps, 'budgetType' | 'hideCta'> & { children: ReactNode };

/** Opens the page on which the limit is set. */
function LimitButton({ budgetType, hideCta, children }: ButtonProps) {
  // Stays above the early return, because hooks must run in the same order on each render, also
  // when hideCta changes in between.
  const dispatch = useAppDispatch();
  if (hideCta) return <View style={styles.item}>{children}</View>;
  return (
    <Touchable
      accessibilityRole="button"
      onPress={() => dispatch(getLimitSetup.request({ frequency: budgetType }))}
      style={styles.item}
    >
      {children}
    </Touchable>
  );
}

/**
 * The keys are the names of the components, by shorthand. Renaming a component renames its key as
 * well, which would then no longer match the ItemView of the status items.
 */
export const itemViews: Record<BudgetStatusItem['ItemView'], ComponentType<ItemProps>> = {
  BudgetHeader,
  BudgetLocked,
  BudgetHeaderOverBudget,
  BudgetWithTarget,
  BudgetSetTarget,
};

/**
 * Text in a row doesn't shrink by itself in React Native. Through beside a long subheader wraps
 * next to the chat icon instead of running out of the line.
 */
const styles = StyleSheet.create({
  item: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XXXS },
  beside: { flexShrink: 1 },
  large: { fontFamily: getHeadingFontFamily(HeaderWeight.BOLD) },
});
