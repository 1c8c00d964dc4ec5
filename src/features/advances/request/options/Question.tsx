import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { styles } from './questionStyles';

/** A heading of the page, with what there is to know below it. */
export const Question = ({ text, subtitle }: { text: string; subtitle?: string }) => (
  <>
    <Header
      weight={HeaderWeight.BOLD}
      size={TextSize.SMALL_TITLE}
      style={[styles.question, Boolean(subtitle) && styles.questionWithSubtitle]}
    >
      {text}
    </Header>
    {subtitle && (
      <Text
        size={TextSize.CALLOUT}
        lineHeight={20}
        color={rebrandColors.grey}
        style={styles.questionSubtitle}
      >
        {subtitle}
      </Text>
    )}
  </>
);
