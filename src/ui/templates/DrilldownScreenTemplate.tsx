/*
 * Lays out an amount with its title on a coloured ground and puts the details in a white panel
 * beneath. The ground colour is settled first, and the colour of title, amount and subtitle is
 * worked out from it. The title bar is a child of `ScreenTemplate`, not that template's own
 * header, so it moves with the rest while the footer stays. The window's width decides how far the
 * icons keep from the edges.
 */
import { type ReactNode, useCallback } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import type { SVGName } from '@/ui/icons/SVGName';
import { IconArrangement } from '@/ui/pictures/IconArrangement';
import { Currency } from '@/ui/text/Currency';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { calculateContrastingColor, isHexColor } from '@/ui/tokens/colorUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { CategoryIcon } from './featureComponents';
import { ScreenTemplate } from './ScreenTemplate';
import { ScreenTemplateHeader } from './ScreenTemplateHeader';

type Props = {
  title?: string;
  /**
   * Goes to `Currency` as it comes, also when undefined.
   */
  total?: number;
  subtitle?: string;
  /** Chooses the icons, before `svgName` does. */
  categoryId?: string;
  svgName?: SVGName;
  /**
   * Used only if it is a hex colour; anything else gives `trustyBlue`.
   */
  headerColor?: string;
  onBack?: () => void;
  /** Stands under the amount, and scrolls with it. */
  FixedHeader?: ReactNode;
  children?: ReactNode;
  FixedFooter?: ReactNode;
  /** Brings a button, unless there is a `FixedFooter`. */
  onButtonPress?: () => void;
  buttonLabel?: string;
};

/** What lies behind a sum: the amount on a coloured ground, its parts below, all scrolling together. */
export function DrilldownScreenTemplate({
  title,
  total,
  subtitle,
  categoryId,
  svgName,
  headerColor,
  onBack,
  FixedHeader,
  children,
  FixedFooter,
  onButtonPress,
  buttonLabel,
}: Props) {
  // Categories bring their colours from the server.
  const backgroundColor = isHexColor(headerColor) ? headerColor : rebrandColors.trustyBlue;
  // Derived from the checked colour, not from `headerColor`, so that the words also stand out
  // against the fallback.
  const color = calculateContrastingColor(backgroundColor);

  // The hook draws the page again when the window changes, for instance on rotation, and the icons
  // are placed anew.
  const { width } = useWindowDimensions();

  // An empty `categoryId` counts as none, and with neither prop there is no icon. The callback
  // keeps its identity until one of them changes: as a component type, a new function on each
  // render would make React mount the icons again.
  const icon = useCallback(() => {
    if (categoryId) return <CategoryIcon categoryId={categoryId} size={ICON_SIZE} disableBubble />;
    return svgName && <SVGComponent name={svgName} width={ICON_SIZE} height={ICON_SIZE} />;
  }, [categoryId, svgName]);

  // Because of `??`, only a null or undefined `FixedFooter` lets the button in; `false` leaves the
  // page without a footer.
  return (
    <ScreenTemplate
      lowerBackgroundColor={rebrandColors.white}
      footerStyle={styles.footer}
      FixedFooter={FixedFooter ?? (onButtonPress && <Button label={buttonLabel} onPress={onButtonPress} />)}
    >
      <ScreenTemplateHeader
        title={title}
        hasBackButton
        onBack={onBack}
        backButtonSvgStyle={{ fillColor: rebrandColors.trustyBlue }}
        headerStyle={[styles.bar, { backgroundColor }]}
        headerTitleStyle={[styles.title, { color }]}
      />
      <View style={{ backgroundColor }}>
        <View style={styles.header}>
          <IconArrangement Icon={icon} iconPositions={positionsIn(width)} />
          <Currency
            amount={total}
            isSplitStyle
            size={TextSize.PAGE_TITLE}
            fractionalSize={TextSize.HEADLINE}
            currencyStyles={{ color, fontWeight: '700' }}
          />
          {subtitle && (
            <Text size={TextSize.BODY} color={color} style={styles.subtitle}>
              {subtitle}
            </Text>
          )}
          {FixedHeader}
        </View>
        <View style={styles.panel}>{children}</View>
      </View>
    </ScreenTemplate>
  );
}

/**
 * Used for drawing the icons and for placing them, so both stay in step.
 */
const ICON_SIZE = 54;
/** Title and amount have the middle for themselves. */
const ROOM_FOR_WORDS = 250 + 2 * Spacing.XXXS;

/** Near the edges, on narrow screens partly beyond them. */
function positionsIn(width: number) {
  // Half of the width left beside the words, less one icon. With 140 to spare this is 70 - 54 =
  // 16, which the limits below cut to 10 on the left and 15 on the right. With 100 to spare it is
  // -4, and the icons hang 4 over the edge.
  const aside = (width - ROOM_FOR_WORDS) / 2 - ICON_SIZE;
  return [
    { top: 30, left: Math.min(aside, 10) },
    { top: -40, right: Math.min(aside, 15) },
    { bottom: -25, right: Math.min(aside, 15) },
  ];
}

/**
 * The panel's round upper corners show the coloured view around it, so that view must keep its
 * background.
 */
const styles = StyleSheet.create({
  footer: { backgroundColor: rebrandColors.white },
  bar: { paddingTop: 20 },
  title: { textTransform: 'uppercase' },
  header: { minHeight: 90, alignItems: 'center' },
  subtitle: { marginVertical: Spacing.XS },
  panel: {
    backgroundColor: rebrandColors.white,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    padding: Spacing.S,
    paddingTop: 0,
  },
});
