/*
 * Lays out the payment question for a card already on file: the card with a link to change it, a
 * possible expiry message, the installment choice and the button to go on. It holds no state and
 * sends no requests; the parent supplies the card, the opt-in value and the handlers. What it
 * works out itself is which message to show and whether the button is blocked.
 */
import { StyleSheet, View } from 'react-native';
import { PaymentMethodError } from '@/features/advances/payments/paymentEnums';
import type { CardDetails } from '@/features/advances/payments/paymentRecords';
import { PayoutType } from '@/features/advances/salaryAdvance/salaryAdvanceEnums';
import { LineIcon, LineIconMargin } from '@/ui/icons/LineIcon';
import { LineIconName } from '@/ui/icons/LineIconName';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { capitalizeFirstLetterOfWord } from '@/utils/text';
import { Question } from '../options/Question';
import { requestCopy } from '../requestCopy';
import { PartialRepayOptIn } from './PartialRepayOptIn';
import { ReviewDetailsButton } from './ReviewDetailsButton';
import { SecurityAndPrivacyLink } from './SecurityAndPrivacyLink';

const copy = requestCopy.SalaryAdvancePaymentOptionsScreen;

type Props = {
  /**
   * May be missing, in which case the label and the change link still show, without provider and
   * digits.
   */
  activeCard?: CardDetails;
  selectedPayoutType?: PayoutType;
  paymentMethodError?: string;
  testId: string;
  /**
   * An extra block from the parent, for instance after a request has succeeded; left out, it
   * counts as false.
   */
  isPrimaryCtaDisabled?: boolean;
  /**
   * The parent owns the choice because it has to go into the agreement when the button is pressed.
   */
  isOptedInToPartialRepay: boolean;
  setIsOptedInToPartialRepay: (isOptedIn: boolean) => void;
  onChangeCardPress: () => void;
  onReviewDetailsPress: () => void;
};

/** A card that is there already, and can be changed. */
export function ExistingCardDetails({
  activeCard,
  selectedPayoutType,
  paymentMethodError,
  testId,
  isPrimaryCtaDisabled,
  isOptedInToPartialRepay,
  setIsOptedInToPartialRepay,
  onChangeCardPress,
  onReviewDetailsPress,
}: Props) {
  // Express payout to the builder card changes the wording of the question and its subtitle,
  // nothing else here.
  const isBuilderExpress = selectedPayoutType === PayoutType.CREDIT_BUILDER_CARD_EXPRESS;
  // Without a payment method error there is no message. EXPIRED picks its own text, and any other
  // nonempty error falls to the text for a card that expires soon. Either message also reddens the
  // border and disables the button, so a card close to expiry has to be changed before going on.
  const error =
    paymentMethodError &&
    copy.EXISTING_PAYMENT_METHOD_ERRORS[
      paymentMethodError === PaymentMethodError.EXPIRED ? 'EXPIRED' : 'EXPIRES_SOON'
    ];
  // The button's label depends on the payout type alone, while its disabled state also counts the
  // card error and the parent's block. With a payout type chosen and an expired card, it therefore
  // reads as complete but can't be pressed.
  return (
    <View testID={testId}>
      <Question
        text={copy.QUESTION_3(isBuilderExpress)}
        subtitle={copy.QUESTION_3_SUBTITLE(isBuilderExpress)}
      />
      <View style={[styles.field, Boolean(error) && styles.wrong]}>
        <LineIcon name={LineIconName.CARD} margin={LineIconMargin.NONE} />
        <View style={styles.card}>
          <Text size={TextSize.FOOTNOTE} color={rebrandColors.grey}>
            {copy.LINKED_CARD.LABEL}
          </Text>
          {activeCard && (
            <Text size={TextSize.BODY}>
              {copy.LINKED_CARD.CARD_DETAILS(
                capitalizeFirstLetterOfWord(activeCard.provider),
                activeCard.last4Digits,
              )}
            </Text>
          )}
        </View>
        <Text
          accessibilityRole="link"
          weight={TextWeight.MEDIUM}
          color={rebrandColors.blue}
          onPress={onChangeCardPress}
        >
          {copy.CHANGE_CARD}
        </Text>
      </View>
      {error && (
        <Text size={TextSize.FOOTNOTE} color={rebrandColors.reallyRed} style={styles.error}>
          {error}
        </Text>
      )}
      <PartialRepayOptIn
        isOptedInToPartialRepay={isOptedInToPartialRepay}
        setIsOptedInToPartialRepay={setIsOptedInToPartialRepay}
      />
      <SecurityAndPrivacyLink />
      <ReviewDetailsButton
        isComplete={Boolean(selectedPayoutType)}
        disabled={!selectedPayoutType || Boolean(error) || Boolean(isPrimaryCtaDisabled)}
        onPress={onReviewDetailsPress}
      />
    </View>
  );
}

/**
 * The red border style holds just the colour, as it is laid over the field style and must come
 * after it.
 */
const styles = StyleSheet.create({
  field: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    padding: Spacing.S,
    borderWidth: 1,
    borderRadius: Radii.M,
    borderColor: rebrandColors.border,
    backgroundColor: rebrandColors.white,
  },
  wrong: { borderColor: rebrandColors.reallyRed },
  card: { flex: 1 },
  error: { marginTop: Spacing.XXXS },
});
