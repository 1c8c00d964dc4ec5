/*
 * Draws the row that the lists of transactions share. The exported component decides whether the
 * row can be pressed and wraps it if so; the base picks the avatar and the row's styles; the title
 * part lays out texts, amount and percentage bar. Props pass down by rest spreads, each level
 * taking out what it uses itself, so a new prop reaches the title part unless a level above names
 * it.
 */
import type { ComponentProps, ReactElement } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { OnPressScale } from '@/ui/buttons/OnPressScale';
import { ListItem } from '@/ui/lists/ListItem';
import TransactionIcon, { ICON_SIZE, ProviderBadge } from '@/ui/pictures/TransactionIcon';
import { LoadingElement } from '@/ui/spinners/ChatTyping';
import { Currency } from '@/ui/text/Currency';
import { Text, TextSize } from '@/ui/text/Text';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { transactionsDrilldownCopy } from '../copy/transactionsCopy';
import { CategoryIcon } from './CategoryIcon';
import { TRANSACTION_LIST_ITEM_HEIGHT } from './listMetrics';
import { PercentageBar } from './PercentageBar';

export type TransactionListItemProps = {
  title: string;
  subtitle?: string;
  /** Money in is positive, and green. No sign is drawn. */
  amount?: number;
  icon?: string;
  /** A small badge of the bank. */
  providerIcon?: string;
  /** Drawn where there is no `icon`. */
  categoryId?: string;
  /**
   * Puts the typing animation in the avatar's place; texts and amount are drawn as usual.
   */
  isLoading?: boolean;
  /** Dimmed, and can't be pressed. */
  pending?: boolean;
  /** Of a total: drawn as a bar under the row. */
  percentage?: number;
  /**
   * Adds room below the row.
   */
  last?: boolean;
  onPress?: () => void;
  /**
   * Applied after the row's own styles, so a colour given here also replaces the green of money
   * in.
   */
  currencyStyles?: StyleProp<TextStyle>;
  wrapperStyles?: StyleProp<ViewStyle>;
  containerStyles?: StyleProp<ViewStyle>;
};

/** A row of any list of transactions, merchants or categories. */
export function TransactionListItem({ onPress, ...row }: TransactionListItemProps) {
  // A pending row loses its press even when `onPress` is given, and a row without a handler gets
  // no touchable around it, so it neither scales nor dims.
  if (row.pending || !onPress) return <TransactionListItemBase {...row} />;
  return (
    <OnPressScale TouchableElement={DimmingTouchable} onPress={onPress}>
      <TransactionListItemBase {...row} />
    </OnPressScale>
  );
}

/**
 * `activeOpacity` stands after the spread, so 0.5 holds whatever the wrapper passes.
 */
const DimmingTouchable = (props: ComponentProps<typeof TouchableOpacity>) => (
  <TouchableOpacity {...props} activeOpacity={0.5} />
);

function TransactionListItemBase({
  icon,
  providerIcon,
  categoryId,
  isLoading,
  wrapperStyles,
  containerStyles,
  ...row
}: Omit<TransactionListItemProps, 'onPress'>) {
  // Stays undefined when the row is not loading and has neither icon nor category; the list item
  // then gets no avatar. Loading goes before both, and an icon before the category.
  let avatar: ReactElement | undefined;
  if (isLoading) {
    avatar = (
      <View style={styles.loading}>
        <LoadingElement />
      </View>
    );
  } else if (icon) avatar = <TransactionIcon primarySrc={icon} secondarySrc={providerIcon} />;
  else if (categoryId) {
    // The category icon has no place for a second picture, unlike the transaction icon above, so
    // the bank's badge is added beside it in a shared view.
    avatar = (
      <View>
        <CategoryIcon categoryId={categoryId} />
        <ProviderBadge icon={providerIcon} />
      </View>
    );
  }

  // Later styles win, so `wrapperStyles` can replace the fixed height, the white background and
  // even the dimming.
  return (
    <ListItem
      Avatar={avatar}
      Left={<ListItemTitle {...row} />}
      wrapperStyles={[styles.row, row.last && styles.last, row.pending && styles.pending, wrapperStyles]}
      containerStyles={containerStyles}
    />
  );
}

/**
 * An absent amount becomes NaN in the comparison and so isn't green. A percentage of 0 draws no
 * bar; `Boolean` turns it into false, as a bare 0 outside a text would fail to render.
 */
const ListItemTitle = ({
  title,
  subtitle,
  amount,
  pending,
  percentage,
  currencyStyles,
}: Omit<TransactionListItemProps, 'onPress'>) => (
  <View>
    <View style={styles.line}>
      <ListItemTitleText title={title} subtitle={subtitle} />
      <View style={styles.amount}>
        <Currency
          isSplitStyle
          amount={amount}
          currencyStyles={[styles.currency, Number(amount) > 0 && styles.positiveAmount, currencyStyles]}
        />
        {pending && (
          <Text size={TextSize.FOOTNOTE} color={rebrandColors.grey}>
            {transactionsDrilldownCopy.PENDING}
          </Text>
        )}
      </View>
    </View>
    {Boolean(percentage) && <PercentageBar percentage={percentage!} />}
  </View>
);

/**
 * Both texts are cut to one line, and the labels give screen readers the full wording.
 */
const ListItemTitleText = ({ title, subtitle }: Pick<TransactionListItemProps, 'title' | 'subtitle'>) => (
  <View style={styles.texts}>
    <Text numberOfLines={1} accessibilityLabel={title} style={styles.title}>
      {title}
    </Text>
    {subtitle && (
      <Text
        numberOfLines={1}
        size={TextSize.FOOTNOTE}
        color={rebrandColors.grey}
        accessibilityLabel={subtitle}
      >
        {subtitle}
      </Text>
    )}
  </View>
);

/**
 * `texts` takes the free width and `amount` doesn't shrink, so a long title is cut before the
 * figure is. `loading` has the size of an icon, which keeps the texts in place when the avatar
 * arrives.
 */
const styles = StyleSheet.create({
  row: { height: TRANSACTION_LIST_ITEM_HEIGHT, backgroundColor: colors.white },
  last: { marginBottom: 18 },
  pending: { opacity: 0.5 },
  loading: { width: ICON_SIZE, height: ICON_SIZE },
  line: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
  title: { fontSize: TextSize.CALLOUT },
  amount: { flexShrink: 0, marginLeft: 5, alignItems: 'flex-end' },
  currency: { fontWeight: '500' },
  positiveAmount: { color: colors.greenText },
});
