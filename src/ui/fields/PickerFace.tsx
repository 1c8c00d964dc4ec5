/*
 * Gives the static parts of a picker's look: styles for box and text, a chevron and a small label.
 * Nothing here keeps state or answers a press; PickerField takes only the chevron from it.
 */
import { Platform, StyleSheet, View } from 'react-native';
import { controlPictures } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/tokens/colors';

/** For rows that look like a picker and show something that isn't chosen from a list. */
export const { pickerContainerStyles, pickerTextStyles } = StyleSheet.create({
  pickerContainerStyles: {
    height: 66,
    flexGrow: 1,
    width: '100%',
    borderWidth: 1,
    borderColor: colors.border,
    paddingLeft: 11,
    paddingTop: 20,
  },
  pickerTextStyles: { fontSize: 17, color: colors.black, fontWeight: '500' },
});

/**
 * The picture is 12 wide in a column of 24, which leaves 6 free on either side.
 */
export function PickerIcon() {
  return (
    <View style={styles.icon}>
      <Image source={controlPictures.chevronDownBlack} width={12} height={6} />
    </View>
  );
}

/**
 * Lies over its parent without taking room, so the parent must leave space at the top, as the
 * padding of 20 in pickerContainerStyles does.
 */
export function PickerLabel({ label }: { label: string }) {
  return (
    <View style={styles.label}>
      <Text size={13} color={colors.grey}>
        {label}
      </Text>
    </View>
  );
}

const labelOffset = Platform.OS === 'android' ? 11 : 13;

const styles = StyleSheet.create({
  icon: { width: 24, alignItems: 'center', justifyContent: 'center', borderLeftWidth: 0 },
  label: { position: 'absolute', top: labelOffset, left: labelOffset },
});
