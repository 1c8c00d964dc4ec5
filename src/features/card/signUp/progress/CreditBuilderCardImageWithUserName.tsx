/*
 * Draws the card artwork at the size its caller gives and lays the user's first and last name over
 * it, as the store holds them.
 */
import { StyleSheet, View } from 'react-native';
import { selectUserData } from '@/features/profile/user/userSlice';
import { useAppSelector } from '@/state/hooks';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';

/** The plastic card, with its holder's name. */
export function CreditBuilderCardImageWithUserName({ width, height }: { width: number; height: number }) {
  const { firstName, lastName } = useAppSelector(selectUserData);
  return (
    <View style={{ width, height }}>
      <Image name={ImageName.CREDIT_BUILDER_CARD_LARGE_WITHOUT_USER_NAME} width={width} height={height} />
      <Text size={TextSize.FOOTNOTE} lineHeight={16} color={rebrandColors.white} style={styles.name}>
        {`${firstName} ${lastName}`}
      </Text>
    </View>
  );
}

/**
 * Absolute placing takes the name out of the layout, so it lies over the picture, measured from
 * the box's lower left corner, and can't grow beyond 60% of its width.
 */
const styles = StyleSheet.create({ name: { position: 'absolute', left: 16, bottom: 20, maxWidth: '60%' } });
