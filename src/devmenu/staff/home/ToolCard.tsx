/*
 * Draws one entry of the menu as a card, with its texts on the left and a picture on the right. It
 * holds no state: the whole card takes the tap, and the caller decides what follows.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '@/ui/cards/Card';
import type { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';

type Props = { title: string; description: string; image: ImageName; onPress: () => void };

export const ToolCard = ({ title, description, image, onPress }: Props) => (
  <Card onPress={onPress} style={styles.card}>
    <View style={styles.texts}>
      <Text size={18} weight={TextWeight.SEMIBOLD}>
        {title}
      </Text>
      <Text size={TextSize.CALLOUT} lineHeight={18} color={colorRoles.content.secondary}>
        {description}
      </Text>
    </View>
    <Image name={image} width={96} height={96} />
  </Card>
);

/**
 * The fixed height keeps the cards alike however long their texts are, and flex: 1 gives the texts
 * the width that the picture leaves.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'flex-end', gap: Spacing.S, height: 150, padding: Spacing.S },
  texts: { flex: 1, gap: Spacing.XXXS },
});
