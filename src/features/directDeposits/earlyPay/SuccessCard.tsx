/*
 * Shows the amount paid out as one large button. The link at its foot is only text and an arrow:
 * the press belongs to the whole card, and the parent decides where it leads.
 */
import { StyleSheet, View } from 'react-native';
import { directDepositsCopy } from '@/features/directDeposits/state/directDepositsCopy';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { trimmedCentsToDollarsString } from '@/utils/money';

/**
 * HEADER is a function that is given the formatted amount: 12345 cents goes in as 123.45, and no
 * symbol is added here, unlike on DraggableCard. Its result is rendered with hasRichText.
 */
const { HEADER, ACCESSIBILITY_LABEL } = directDepositsCopy.GET_PAID_EARLY_SUCCESS_CARD;
const VIEW_DEPOSIT = 'View deposit';

/** What has come, in cents, and the way to it. */
export const SuccessCard = ({ value, onPress }: { value: number; onPress: () => void }) => (
  <Touchable
    accessibilityRole="button"
    accessibilityHint={ACCESSIBILITY_LABEL}
    testID="success-card"
    onPress={onPress}
    style={styles.card}
  >
    <Header
      hasRichText
      uppercase
      size={TextSize.LARGE_TITLE}
      lineHeight={TextSize.LARGE_TITLE}
      weight={HeaderWeight.BOLD}
      color={rebrandColors.white}
    >
      {HEADER(trimmedCentsToDollarsString(value))}
    </Header>
    <View style={styles.link}>
      <Text color={rebrandColors.white}>{VIEW_DEPOSIT}</Text>
      <SVGComponent name={SVGName.ARROW_SKETCH} width={20} height={30} fillColor={rebrandColors.white} />
    </View>
  </Touchable>
);

/**
 * The single corner's radius wins over the general one, so three corners are rounded by 20 and the
 * lower left one stays square.
 */
const styles = StyleSheet.create({
  card: {
    gap: Spacing.XXS,
    marginTop: 34,
    marginHorizontal: Spacing.XL,
    padding: Spacing.M,
    borderRadius: 20,
    borderBottomLeftRadius: 0,
    backgroundColor: rebrandColors.litLavendar,
  },
  link: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
});
