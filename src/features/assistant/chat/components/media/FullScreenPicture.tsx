/*
 * Makes its children a button that opens a picture in a modal over the whole screen. One flag
 * holds whether it is open: a press sets it, while a tap on the page, the close button and the
 * system's own request all clear it.
 */
import { Image } from 'expo-image';
import { type ReactNode, useState } from 'react';
import { Modal, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { TapAway } from '@/ui/drawers/TapAway';
import { LineIconName } from '@/ui/icons/LineIconName';
import { rebrandColors } from '@/ui/tokens/colors';

/**
 * `url` is used for the large picture only; the small one is whatever `children` draws.
 */
type Props = { url: string; description?: string; style?: StyleProp<ViewStyle>; children: ReactNode };

/** Its content opens the picture as large as the screen allows; a tap anywhere closes it. */
export function FullScreenPicture({ url, description, style, children }: Props) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  // `onRequestClose` is what Android's back button calls, so going back closes the picture too.
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={description ?? 'Picture'}
        onPress={() => setOpen(true)}
        style={style}
      >
        {children}
      </Pressable>
      <Modal visible={isOpen} transparent animationType="fade" statusBarTranslucent onRequestClose={close}>
        <TapAway onPress={close} style={styles.page}>
          <Image
            source={{ uri: url }}
            accessibilityLabel={description ?? ''}
            contentFit="contain"
            style={styles.fill}
          />
        </TapAway>
        <ActionButton
          isTopRight
          accessibilityLabel="Close"
          icon={{ name: LineIconName.CROSS, color: rebrandColors.white }}
          onPress={close}
        />
      </Modal>
    </>
  );
}

/**
 * The picture needs `flex` to have any height. `contain` then fits it into the page uncropped.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.92)' },
  fill: { flex: 1 },
});
