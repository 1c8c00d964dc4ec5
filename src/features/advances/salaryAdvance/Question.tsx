/*
 * Draws a collapsible card whose head, a chat icon beside the question, is the fixed part, while
 * the answer is the part that folds. No open or closed state is kept here: both parts go to the
 * card, and onPress goes along as its press callback.
 */
import { StyleSheet, View } from 'react-native';
import { CollapsibleItem } from '@/ui/cards/CollapsibleItem';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';

/**
 * Without onPress the card gets no callback.
 */
type Props = { question: string; answer: string; onPress?: () => void };

/** A question that unfolds its answer. */
export const Question = ({ question, answer, onPress }: Props) => (
  <CollapsibleItem
    onPressCallback={onPress}
    nonCollapsibleContentStyle={styles.top}
    NonCollapsibleContent={
      <View style={styles.head}>
        <SVGComponent name={SVGName.CHAT_BUBBLE_TYPING_OUTLINE} width={24} height={24} />
        <Text size={TextSize.BODY} weight={TextWeight.MEDIUM} style={styles.question}>
          {question}
        </Text>
      </View>
    }
  >
    <Text lineHeight={20} color={rebrandColors.textSubdued} style={styles.answer}>
      {answer}
    </Text>
  </CollapsibleItem>
);

/**
 * The question may shrink within the row, so that a long one wraps beside the icon instead of
 * running past the edge.
 */
const styles = StyleSheet.create({
  top: { alignItems: 'center' },
  head: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  question: { flexShrink: 1 },
  answer: { paddingBottom: Spacing.S },
});
