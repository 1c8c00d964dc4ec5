/*
 * Wraps a month calendar in a drawer and hands the confirmed day to its caller. The caller
 * supplies the range, the marked dates and the callbacks, and nothing about the choice is stored
 * here. Confirming just calls onConfirmPress; the drawer itself is closed through its ref. One
 * flag decides both whether the legend for the money bags is shown and how tall the drawer may
 * grow.
 */
import { type ComponentProps, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/buttons/Touchable';
import { CalendarPicker } from '@/ui/choices/CalendarPicker';
import { DrawerWrapper, type DrawerWrapperRef } from '@/ui/drawers/DrawerWrapper';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { plusBillingCopy } from '../plusBillingCopy';
import { IncomeMarkedCalendarDay } from './IncomeMarkedCalendarDay';

const { CTA, PREDICTED_KEY } = plusBillingCopy.CALENDAR_WITH_INCOME;
/**
 * Upper limits for the drawer, not fixed heights. The second is 40 points higher, which leaves
 * room for the legend row with its icon of 26 points and its top margin.
 */
const HEIGHT = 580;
const HEIGHT_WITH_KEY = 620;

type Props = {
  title: string;
  subtitle?: string;
  /** Explains the money bags. */
  hasPredictedBillingOrIncomeDates: boolean;
  /**
   * Picked from the picker's own props, so that a change of their types there is noticed here by
   * the compiler.
   */
  calendarProps: Pick<ComponentProps<typeof CalendarPicker>, 'dates' | 'defaultDate' | 'maxDate' | 'minDate'>;
  onConfirmPress: (day: string) => void;
  buttonLabel?: string;
  /**
   * While true, the picker's button gets isLoading and disabled together. While false, the spread
   * adds nothing and buttonProps isn't passed at all.
   */
  isLoading?: boolean;
  /** Once the drawer has slid away. */
  onClosePress: () => void;
  /** Only marked days can be chosen. */
  disabledByDefault?: boolean;
  /**
   * Hands undefined to the picker as its dayComponent. The marked dates still reach it, but
   * IncomeMarkedCalendarDay and its money bag are then out of play.
   */
  noCustomDayComponent?: boolean;
};

/** A drawer with a month to choose a day from, on which the days stand out when pay is expected. */
export function CalendarWithIncomeMarkedDates({
  title,
  subtitle,
  hasPredictedBillingOrIncomeDates: hasKey,
  calendarProps,
  onConfirmPress,
  buttonLabel = CTA,
  isLoading = false,
  onClosePress,
  disabledByDefault,
  noCustomDayComponent,
}: Props) {
  // Lets the cross start the closing animation instead of calling onClosePress at once. The ref is
  // null until the drawer is mounted, hence the optional call.
  const drawer = useRef<DrawerWrapperRef>(null);
  return (
    <DrawerWrapper ref={drawer} maxHeight={hasKey ? HEIGHT_WITH_KEY : HEIGHT} onClose={onClosePress}>
      <View style={styles.titleRow}>
        <Header
          centered
          uppercase
          testID="title"
          weight={HeaderWeight.BOLD}
          size={TextSize.LARGE_TITLE}
          lineHeight={32}
          style={styles.title}
        >
          {title}
        </Header>
        <Touchable
          accessibilityRole="button"
          accessibilityLabel="Close"
          onPress={() => drawer.current?.triggerAnimateClose()}
          style={styles.cross}
        >
          <SVGComponent name={SVGName.CROSS} width={35} height={35} />
        </Touchable>
      </View>
      {Boolean(subtitle) && (
        <Text centered testID="subtitle" lineHeight={20}>
          {subtitle}
        </Text>
      )}
      {hasKey && (
        <View testID="income_date_hint" style={styles.key}>
          <SVGComponent name={SVGName.MONEY_BAG_BLUE} width={20} height={26} />
          <Text color={rebrandColors.grey}>{PREDICTED_KEY}</Text>
        </View>
      )}
      <CalendarPicker
        {...calendarProps}
        dayComponent={noCustomDayComponent ? undefined : IncomeMarkedCalendarDay}
        disabledByDefault={disabledByDefault}
        onConfirmPress={onConfirmPress}
        buttonLabel={buttonLabel}
        {...(isLoading && { buttonProps: { isLoading, disabled: true } })}
      />
    </DrawerWrapper>
  );
}

/**
 * The cross lies over the title row absolutely, 35 points wide, so it takes no room of its own
 * there. The title's margin of 44 points on both sides keeps the words centred and clear of it.
 */
const styles = StyleSheet.create({
  titleRow: { justifyContent: 'center', minHeight: 44 },
  title: { marginHorizontal: 44 },
  cross: { position: 'absolute', top: 4, right: 0 },
  key: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.XXS,
    marginTop: Spacing.XXS,
  },
});
