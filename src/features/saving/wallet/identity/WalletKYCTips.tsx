/*
 * Turns each photo tip in the wallet copy into a row with a thumbs-up beside the text. The text
 * doubles as the key, so no two tips may be equal. The rows come back as a bare array without a
 * container, so the space between them is each row's own vertical padding.
 */
import { StyleSheet, View } from 'react-native';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Text, TextSize } from '@/ui/text/Text';
import { Spacing } from '@/ui/tokens/spacing';
import { walletCopy } from '../walletCopy';

/** What a good photo of a document looks like. */
export const WalletKYCTips = () =>
  walletCopy.KYC_PHOTO_TIPS.map(tip => (
    <View key={tip} style={styles.row}>
      <Image name={ImageName.THUMBS_UP} width={32} height={32} />
      <Text size={TextSize.BODY} lineHeight={20} style={styles.text}>
        {tip}
      </Text>
    </View>
  ));

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS, paddingVertical: 10 },
  text: { flex: 1 },
});
