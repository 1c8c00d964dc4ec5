/*
 * Draws the bank's end of a transfer: a picture in a rounded badge, the words above the name, and
 * the bank's name in start case, so "first bank" reads "First Bank account".
 */
import { StyleSheet, View } from 'react-native';
import { creditBuilderCardCopy as copy } from '@/features/card/state/creditBuilderCardCopy';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Text, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { toStartCase } from '@/utils/text';
import { topupStyles } from './topupStyles';

/**
 * Added after the name is put in start case, so it keeps its small first letter.
 */
const ACCOUNT = 'account';

/** The bank account from which a transfer comes. */
export const BankBlock = ({ bank = '' }: { bank?: string }) => (
  <View style={topupStyles.end}>
    <View aria-hidden style={[topupStyles.endPicture, styles.badge]}>
      <Image name={ImageName.WINGED_MONEY} width={35} height={35} />
    </View>
    <Text color={rebrandColors.grey}>{copy.FROM_YOUR}</Text>
    <Text centered weight={TextWeight.MEDIUM}>
      {`${toStartCase(bank)} ${ACCOUNT}`}
    </Text>
  </View>
);

/**
 * Applied after the shared endPicture style, so these values win where both set one. The radius is
 * half the width.
 */
const styles = StyleSheet.create({
  badge: {
    width: 44,
    alignItems: 'center',
    borderRadius: 22,
    backgroundColor: rebrandColors.greenTint3,
  },
});
