/*
 * Folds out a coloured panel with a small triangle on top. `alertVisible` alone drives the fold,
 * and no state is kept here. Inside stands either the caller's own content or a row of picture,
 * icon and text. `CheckBox` passes its alert props on to it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import type { SVGName } from '@/ui/icons/SVGName';
import { Fold } from '@/ui/lists/Fold';
import type { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';

export type CheckBoxAlertProps = {
  /**
   * Missing means closed.
   */
  alertVisible?: boolean;
  /** Stands in place of the picture, the icon and the text. */
  alertContent?: ReactNode;
  alertIcon?: ImageName;
  /**
   * The height stays at 48 and the picture is fitted inside without being stretched, so a wide one
   * needs more than the default of 32.
   */
  alertIconWidth?: number;
  /**
   * Does not replace `alertIcon`: with both given, both are drawn, the picture first.
   */
  alertSVG?: SVGName;
  alertSVGWidth?: number;
  alertSVGHeight?: number;
  alertSVGFillColor?: string;
  alertLabel?: string;
};

/** A panel that opens under a choice and points up at it. */
export function CheckBoxAlert({
  alertVisible = false,
  alertContent,
  alertIcon,
  alertIconWidth = 32,
  alertSVG,
  alertSVGWidth,
  alertSVGHeight,
  alertSVGFillColor,
  alertLabel,
}: CheckBoxAlertProps) {
  // Only a null or undefined `alertContent` brings in the picture, icon and text. With false the
  // panel stays empty, since `??` lets it through.
  return (
    <Fold isOpen={alertVisible} duration={AnimationDurations.normal}>
      <View style={styles.arrow} />
      <View style={styles.panel}>
        {alertContent ?? (
          <>
            {alertIcon && (
              <View style={styles.picture}>
                <Image name={alertIcon} width={alertIconWidth} height={48} resizeMode="contain" />
              </View>
            )}
            {alertSVG && (
              <SVGComponent
                name={alertSVG}
                width={alertSVGWidth}
                height={alertSVGHeight}
                fillColor={alertSVGFillColor}
                style={styles.picture}
              />
            )}
            <Text hasRichText size={TextSize.CALLOUT} lineHeight={20} style={styles.label}>
              {alertLabel}
            </Text>
          </>
        )}
      </View>
    </Fold>
  );
}

/**
 * The arrow is a box without a size, of which only the bottom border has a colour. Between the
 * clear side borders it becomes a triangle, 10 + 10 = 20 wide and 8 high, with its tip 24 + 10 =
 * 34 from the left. Its colour has to match the panel's background, or the two come apart.
 */
const styles = StyleSheet.create({
  arrow: {
    marginLeft: 24,
    width: 0,
    height: 0,
    borderLeftWidth: 10,
    borderRightWidth: 10,
    borderBottomWidth: 8,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: rebrandColors.blueTint3,
  },
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    borderRadius: 8,
    paddingHorizontal: 24,
    paddingVertical: 20,
    backgroundColor: rebrandColors.blueTint3,
  },
  picture: { marginRight: 18 },
  label: { flexShrink: 1 },
});
