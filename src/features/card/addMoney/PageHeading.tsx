/*
 * Draws a centred title in capitals and, where there is one, a smaller grey text below it.
 */
import { StyleSheet, View } from 'react-native';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { scaleWidth } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';

/**
 * Worked out once, when the module loads. It serves as both size and line height, which keeps the
 * lines of a long title close together.
 */
const SIZE = scaleWidth(38, 44);

/**
 * hasRichText applies to the text only, never to the title.
 */
type Props = { title: string; text?: string; hasRichText?: boolean };

/** How each of the card's pages begins. */
export function PageHeading({ title, text, hasRichText }: Props) {
  return (
    <View style={styles.heading}>
      <Header centered uppercase size={SIZE} lineHeight={SIZE} weight={HeaderWeight.BOLD}>
        {title}
      </Header>
      {text && (
        <Text centered size={15} lineHeight={20} color={rebrandColors.grey} hasRichText={hasRichText}>
          {text}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ heading: { gap: Spacing.XS, paddingVertical: Spacing.XS } });
