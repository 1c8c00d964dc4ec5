/*
 * Shows the section of the legal page that offers automatic payments, with a checkbox for the
 * choice and a link that opens stories explaining it. It keeps no state: the parent owns the
 * choice, passes it in and is told of each press.
 */
import { StyleSheet } from 'react-native';
import { autoPaymentsStories } from '@/features/card/manage/statements/autopaymentTiles';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { Touchable } from '@/ui/buttons/Touchable';
import { CheckBox } from '@/ui/choices/CheckBox';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { LegalsSection } from './LegalsSection';
import { orderCopy } from './orderCopy';

const copy = orderCopy.CreditBuilderCardOnboardingLegalsScreen.MONTHLY_STATEMENT;

/**
 * The flag is negative while the checkbox asks positively, so it is turned round on the way in:
 * isAutopaymentDisabled false shows a ticked box. The callback's type has no argument for a new
 * value, so the parent has to flip its own flag.
 */
type Props = { isAutopaymentDisabled: boolean; onCheckboxPress: () => void };

/** Whether the deposit pays the statements by itself. */
export function AutoPayments({ isAutopaymentDisabled, onCheckboxPress }: Props) {
  // Needed for the stories link alone; ticking the box leads nowhere.
  const navigation = useStackNavigation();
  return (
    <LegalsSection header={copy.HEADER}>
      <Text lineHeight={20}>{copy.DESCRIPTION}</Text>
      <CheckBox
        isBoxed
        isChecked={!isAutopaymentDisabled}
        label={copy.YES_TO_CAREFREE}
        labelSize={TextSize.BODY}
        subLabel={copy.EASIEST_WAY}
        onPress={onCheckboxPress}
      />
      <Touchable
        accessibilityRole="link"
        reach={12}
        onPress={() => navigation.navigate(Routes.FenuStoriesModal, { fenuStories: autoPaymentsStories })}
        style={styles.more}
      >
        <Text color={rebrandColors.blue}>{copy.TELL_ME_MORE}</Text>
        <SVGComponent
          name={SVGName.ARROW_THICK}
          width={18}
          height={12}
          fillColor={rebrandColors.blue}
          strokeColor={rebrandColors.blue}
        />
      </Touchable>
    </LegalsSection>
  );
}

/**
 * Aligning to the start keeps the link as wide as its text and arrow. Stretched over the whole
 * row, it would also take taps on the empty space beside them.
 */
const styles = StyleSheet.create({
  more: { alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center', gap: Spacing.XXS },
});
