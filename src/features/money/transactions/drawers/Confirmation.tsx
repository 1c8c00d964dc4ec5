/*
 * Covers its parent with a question about a changed category: the old and the new one side by
 * side, and two buttons that answer for all transactions or for one. The panel is rendered whether
 * hidden or not, and a transition on its transform slides it in from the right. It keeps no state
 * and dispatches nothing itself; the answer goes to the parent through onConfirm, and the back
 * button reports through onClose.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Animated } from '@/ui/animation/css';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { BackNavButton } from '@/ui/templates/NavButtons';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { SafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { categoryCopy } from '../copy/transactionsCopy';
import type { Transaction, TransactionCategory } from '../transactionRecords';
import { BaseCategoryNew } from './CategoryCell';

type Props = {
  /**
   * A hidden panel is still mounted off to the side, so moving it isn't enough: touches are shut
   * off too, and iOS and Android each need their own prop to keep screen readers out.
   */
  hidden: boolean;
  transaction: Transaction;
  /**
   * Can be absent, since the panel is mounted before it is shown. The text then gets an empty
   * name, and spreading undefined adds no props to the second cell.
   */
  category?: TransactionCategory;
  onClose: () => void;
  /**
   * Gets true for all transactions and false for this one. The panel doesn't hide itself
   * afterwards; the parent has to change hidden.
   */
  onConfirm: (applyToAll: boolean) => void;
};

/** Asks whether the new category is for this transaction only. */
export function Confirmation({ hidden, transaction, category, onClose, onConfirm }: Props) {
  // The hidden offset follows the window: at a width of 390 the panel travels from translateX 390
  // to 0.
  const { width } = useWindowDimensions();
  return (
    <Animated.View
      pointerEvents={hidden ? 'none' : 'auto'}
      aria-hidden={hidden}
      accessibilityElementsHidden={hidden}
      importantForAccessibility={hidden ? 'no-hide-descendants' : 'auto'}
      style={[
        styles.cover,
        {
          transform: [{ translateX: hidden ? width : 0 }],
          transitionProperty: 'transform',
          transitionDuration: AnimationDurations.short,
        },
      ]}
    >
      <View style={styles.heading}>
        <View style={styles.back}>
          <BackNavButton isVisible onPress={onClose} />
        </View>
        <Header uppercase centered size={TextSize.HEADLINE} weight={HeaderWeight.BOLD}>
          {categoryCopy.CONFIRM_TITLE}
        </Header>
      </View>
      <View style={styles.middle}>
        <Text centered size={TextSize.BODY} lineHeight={22}>
          {categoryCopy.CONFIRM_TEXT(transaction.description, category?.name ?? '')}
        </Text>
        <View style={styles.change}>
          <BaseCategoryNew {...transaction.category} active disabled />
          <SVGComponent name={SVGName.CHEVRON} width={31} height={18} fillColor={rebrandColors.black} />
          <BaseCategoryNew {...category} disabled />
        </View>
      </View>
      <SafeArea edges={['bottom']} style={styles.buttons}>
        <Button label={categoryCopy.ALL_TRANSACTIONS} onPress={() => onConfirm(true)} />
        <SecondaryButton label={categoryCopy.ONE_TRANSACTION} onPress={() => onConfirm(false)} />
      </SafeArea>
    </Animated.View>
  );
}

/**
 * The back button is positioned absolutely so that it takes no room from the centred title, and
 * its zIndex keeps it above that title.
 */
const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: rebrandColors.white, paddingHorizontal: Spacing.S },
  heading: { minHeight: 44, justifyContent: 'center' },
  back: { position: 'absolute', left: 0, zIndex: 1 },
  middle: { flex: 1, justifyContent: 'center', gap: Spacing.M },
  change: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacing.S },
  buttons: { gap: Spacing.XXS },
});
