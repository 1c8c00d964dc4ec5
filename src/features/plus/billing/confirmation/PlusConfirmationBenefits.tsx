/*
 * Lists what the plan brings, each benefit behind a bullet and, where the copy supplies one,
 * followed by a warning in the critical colour. The flag goes straight to the copy function, so
 * which benefits carry a warning is settled there and not here.
 */
import { StyleSheet, View } from 'react-native';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { plusBillingCopy } from '../plusBillingCopy';

const { BULLET_ICON, SA_BENEFITS } = plusBillingCopy.PlusOnboardingConfirmSubscriptionScreen;

/** What the plan brings, and what still stands in the way of it. */
export const PlusConfirmationBenefits = ({
  showNonDebitCardWarning,
}: {
  showNonDebitCardWarning: boolean;
}) => {
  const benefits = SA_BENEFITS(showNonDebitCardWarning);
  // The label serves as the key, so no two benefits may have the same one.
  return (
    <View>
      {benefits.map((benefit, index) => (
        <TextWithWarningAndIcon
          key={benefit.label}
          icon={BULLET_ICON}
          {...benefit}
          isLast={index === benefits.length - 1}
        />
      ))}
    </View>
  );
};

type Props = { icon: string; label: string; warningLabel?: string; isLast?: boolean };

const line = { size: TextSize.CALLOUT, lineHeight: 24 };

/**
 * The warning is nested inside the label's text, so it runs on in the same paragraph. Rows except
 * the last get space below: of three benefits, the first two.
 */
const TextWithWarningAndIcon = ({ icon, label, warningLabel, isLast }: Props) => (
  <View style={[styles.row, !isLast && styles.spaced]}>
    <Text {...line}>{icon}</Text>
    <Text {...line} style={styles.label}>
      {label}
      {warningLabel && (
        <Text {...line} color={rebrandColors.textCritical}>
          {warningLabel}
        </Text>
      )}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.XXS },
  spaced: { marginBottom: Spacing.XXS },
  label: { flex: 1 },
});
