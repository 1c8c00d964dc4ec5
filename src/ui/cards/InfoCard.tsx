/*
 * Draws a coloured row with an icon, free content and, when it can be pressed, a chevron. The
 * Touchable is there in both cases and is disabled without `onPress`, which also keeps it from
 * giving way under a finger. A spacer then stands where the chevron would be and keeps the content
 * off the right edge.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Spacer } from '@/ui/tokens/Spacer';
import { sharedStyles } from '@/ui/tokens/sharedStyles';
import { TestIds } from '@/utils/testIds';

type Props = {
  Icon: ReactNode;
  /** The text. */
  children: ReactNode;
  backgroundColor: string;
  onPress?: () => void;
  /**
   * A lower limit only, so longer content still makes the card taller. Zero counts as not given.
   */
  minHeight?: number;
  /**
   * On unless the caller passes false.
   */
  hasBoxShadow?: boolean;
};

export function InfoCard({
  Icon,
  children,
  backgroundColor,
  onPress,
  minHeight,
  hasBoxShadow = true,
}: Props) {
  return (
    <Touchable
      accessibilityRole="button"
      testID={TestIds.INFO_CARD}
      disabled={!onPress}
      onPress={onPress}
      style={styles.pressable}
    >
      <View
        style={[
          styles.row,
          { backgroundColor },
          Boolean(minHeight) && { minHeight },
          hasBoxShadow && sharedStyles.shadow.cardShadow,
        ]}
      >
        <View style={styles.icon}>{Icon}</View>
        <View style={styles.text}>{children}</View>
        {onPress ? (
          <SVGComponent
            name={SVGName.CHEVRON}
            width={12}
            height={18}
            strokeWidth={1}
            style={styles.chevron}
          />
        ) : (
          <Spacer width={12} height={18} />
        )}
      </View>
    </Touchable>
  );
}

/**
 * The text takes the free width and also shrinks, so long content wraps instead of pushing out the
 * chevron, which keeps its size.
 */
const styles = StyleSheet.create({
  pressable: { borderRadius: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 16,
    paddingLeft: 16,
    borderRadius: 12,
  },
  icon: { marginLeft: 8, marginRight: 12 },
  text: { flexGrow: 1, flexShrink: 1 },
  chevron: { marginRight: 16, flexShrink: 0 },
});
