/*
 * Lays out one feature of a plan as a row, with a square picture first and the title, the text and
 * any children stacked beside it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';

/**
 * `text` has to be passed but may be empty, and its line is then left out.
 */
type Props = { image: ImageName; imageSize: number; title: string; text: string; children?: ReactNode };

/** One thing that a plan brings, with its picture. */
export const FeatureRow = ({ image, imageSize, title, text, children }: Props) => (
  <View style={styles.row}>
    <Image name={image} width={imageSize} height={imageSize} />
    <View style={styles.texts}>
      <Text size={TextSize.BODY} weight={TextWeight.MEDIUM} lineHeight={22}>
        {title}
      </Text>
      {Boolean(text) && (
        <Text hasRichText lineHeight={20} color={colors.darkGrey}>
          {text}
        </Text>
      )}
      {children}
    </View>
  </View>
);

/**
 * `flex: 1` gives the texts the width that the picture leaves, so long ones wrap within the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S },
  texts: { flex: 1, gap: 2 },
});
