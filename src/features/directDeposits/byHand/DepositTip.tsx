/*
 * Draws a tinted row with a money bag picture and, beside it, the given text after it has gone
 * through unbroken.
 */
import { StyleSheet, View } from 'react-native';
import { unbroken } from '@/features/plus/upsells/unbroken';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Text } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';

/** What a larger deposit brings. */
export const DepositTip = ({ text }: { text: string }) => (
  <View style={styles.tip}>
    <Image name={ImageName.MONEY_BAG_ICON} width={40} height={40} />
    <Text hasRichText lineHeight={20} style={styles.text}>
      {unbroken(text)}
    </Text>
  </View>
);

/**
 * The text's flex of 1 takes the width left over by the picture, gap and padding, so long text
 * wraps within the row.
 */
const styles = StyleSheet.create({
  tip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    padding: Spacing.S,
    borderRadius: Radii.L,
    backgroundColor: colorRoles.background.lightWarning,
  },
  text: { flex: 1 },
});
