/*
 * Picks the title for the state of the payout and fits its size to the window. The optional text
 * below it is left out when undefined.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { directDepositScreensCopy } from '@/features/directDeposits/state/directDepositScreensCopy';
import { fittingSize } from '@/ui/text/fittingSize';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { isSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { headingSize, successLineHeight } from './earlyPayLayout';

const copy = directDepositScreensCopy.DirectDepositGetPaidEarlyScreen;

type Props = { hasSucceeded: boolean; name?: string | null; text?: string };

/** What there is to do, or the congratulation. On low phones it is one line. */
export function EarlyPayHeading({ hasSucceeded, name, text }: Props) {
  const { width } = useWindowDimensions();
  // The stored name may be null, but SUCCESS_HEADER is given undefined in its place.
  const title = hasSucceeded ? copy.SUCCESS_HEADER(name ?? undefined) : copy.HEADER;
  // Takes off the padding that styles.heading sets left and right, so the two have to change
  // together.
  const fitting = fittingSize(title, headingSize, width - 2 * Spacing.S);
  // On other phones the instruction keeps its full size and may wrap onto the second line that
  // numberOfLines allows.
  const size = hasSucceeded || isSmallDevice ? fitting : headingSize;
  return (
    <View style={styles.heading}>
      <Header
        centered
        uppercase
        numberOfLines={2}
        size={size}
        lineHeight={hasSucceeded ? successLineHeight(name ?? undefined) : size}
        weight={HeaderWeight.BOLD}
      >
        {title}
      </Header>
      {text && (
        <Text centered size={TextSize.BODY} lineHeight={24} style={styles.text}>
          {text}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: Spacing.S },
  text: { paddingHorizontal: Spacing.M },
});
