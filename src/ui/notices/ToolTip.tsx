/*
 * Draws a full-width box with a picture, the caller's content and an optional close button, plus a
 * small pointer at its top edge. The pointer is a rotated square in the box's own colour, so the
 * two read as one shape. Whether the box is shown is up to the parent; pressing the cross merely
 * calls onClose.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import type { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Box } from '@/ui/tokens/Box';
import { colorRoles } from '@/ui/tokens/colors';

const testIds = { CLOSE_BUTTON: 'close_button' } as const;

type Props = {
  icon: ImageName;
  /**
   * Colours the box and the pointer together. Setting a background through style instead would
   * reach the box alone.
   */
  backgroundColor?: string;
  /** With it, there is a cross that calls it. */
  onClose?: () => void;
  /** From the left edge to the pointer; without it, the pointer stands in the middle. */
  arrowLeft?: number;
  iconWidth?: number;
  iconHeight?: number;
  closeIconColor?: string;
  /** Further inputs of the outer box. */
  style?: Partial<ComponentProps<typeof Box>>;
  children?: ReactNode;
  testID?: string;
};

/** A box that points up at what it explains. */
export function ToolTip({
  icon,
  backgroundColor = colorRoles.background.primary,
  onClose,
  arrowLeft,
  iconWidth = 45,
  iconHeight = 50,
  closeIconColor,
  style,
  children,
  testID,
}: Props) {
  // The style props are spread last and so override the fixed ones above them. The pointer's place
  // is tested against undefined, not for truth, so that an arrowLeft of 0 still means the left
  // edge.
  return (
    <Box
      width="100%"
      direction="row"
      alignItems="center"
      justifyContent="space-between"
      pl="XS"
      py="XS"
      borderRadius="L"
      backgroundColor={backgroundColor}
      testID={testID}
      {...style}
    >
      <View
        style={[
          styles.pointer,
          { backgroundColor },
          arrowLeft === undefined ? styles.middle : { left: arrowLeft },
        ]}
      />
      <Image name={icon} width={iconWidth} height={iconHeight} />
      <Box ml="XXS" grow={1} shrink={1}>
        {children}
      </Box>
      {onClose && (
        <Touchable
          testID={testIds.CLOSE_BUTTON}
          accessibilityRole="button"
          aria-label="Close"
          onPress={onClose}
          style={styles.close}
        >
          <SVGComponent name={SVGName.CROSS} width={36} height={36} strokeColor={closeIconColor} />
        </Touchable>
      )}
    </Box>
  );
}

/**
 * The square of 16 is raised by 8, half its side, so its centre lies on the box's top edge. Turned
 * by 45 degrees it reaches about 11 above that edge, and its lower half merges with the box.
 */
const styles = StyleSheet.create({
  pointer: { position: 'absolute', top: -8, width: 16, height: 16, transform: [{ rotate: '45deg' }] },
  middle: { right: '50%' },
  close: { paddingRight: 8, paddingLeft: 4, minHeight: 44, justifyContent: 'center' },
});
