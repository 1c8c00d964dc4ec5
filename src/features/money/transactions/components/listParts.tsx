/*
 * Supplies the building blocks of transaction lists: day headers with or without a total, spacers,
 * a wrapper for loading and an empty state. Header, strip and footer take their heights from the
 * shared metrics, so a list that reckons with those constants agrees with what is drawn. The
 * header with a total is the plain header with its right side filled in. None of the parts keeps
 * state; what they show comes from their props.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Animated } from '@/ui/animation/css';
import { Moving } from '@/ui/animation/Moving';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { DashboardSpinner } from '@/ui/spinners/DashboardSpinner';
import { Currency } from '@/ui/text/Currency';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { SafeArea } from '@/ui/tokens/SafeArea';
import {
  TRANSACTION_LIST_HEADER_HEIGHT,
  TRANSACTION_LIST_HEADER_MARGIN_HEIGHT,
  TRANSACTION_LIST_SECTION_FOOTER_HEIGHT,
} from './listMetrics';

export const EmptyFooter = () => <View style={dashboardStyles.sectionFooter} />;
export const TransactionListSectionFooter = () => <View style={dashboardStyles.sectionFooter} />;

/** Between a header and the list, and above each day. */
export const HeaderPadding = () => <View style={styles.strip} />;

type HeaderProps = {
  title: string;
  /**
   * Called as a plain function, not mounted as a component. The header with a total passes a new
   * function at each render, which as a component type would be mounted afresh every time. Hooks
   * don't belong in it.
   */
  Right?: () => ReactNode;
  /** Leaves out the strip above it. */
  notSticky?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * With its strip a header takes 10 + 75 = 85 points, with notSticky just 75.
 */
export const TransactionListHeader = ({ title, Right, notSticky, style }: HeaderProps) => (
  <>
    {!notSticky && <HeaderPadding />}
    <View style={[styles.header, style]}>
      <Text accessibilityRole="header">{title}</Text>
      {Right && <View style={styles.right}>{Right()}</View>}
    </View>
  </>
);

/** Money in is green and has a sign, money out has neither. */
export const TransactionListHeaderWithTotal = ({
  total,
  ...header
}: Omit<HeaderProps, 'Right'> & { total?: number }) => (
  <TransactionListHeader
    {...header}
    Right={
      total
        ? () => (
            <Currency
              isSplitStyle
              amount={total}
              prefix={amount => (amount > 0 ? '+' : '')}
              size={TextSize.BODY}
              fractionalSize={TextSize.BODY}
              currencyStyles={[styles.total, total > 0 && styles.income]}
            />
          )
        : undefined
    }
  />
);

/** Dims what it holds while it loads anew. */
export const DrilldownWrapper = ({ isLoading, children }: PropsWithChildren<{ isLoading: boolean }>) => (
  <View style={dashboardStyles.container}>
    <DashboardSpinner isLoading={isLoading} />
    <Animated.View
      style={[
        dashboardStyles.container,
        { opacity: 1, transitionProperty: 'opacity', transitionDuration: AnimationDurations.normal },
        isLoading && dashboardStyles.loading,
      ]}
    >
      <FadeInUp>{children}</FadeInUp>
      <SafeArea edges={['bottom']} />
    </Animated.View>
  </View>
);

/**
 * The flex of the container is repeated at each level, here too; without it a list inside would
 * have no height to fill.
 */
const FadeInUp = ({ children }: PropsWithChildren) => (
  <Moving
    motion="fadeInUp"
    duration={AnimationDurations.standard}
    delay={AnimationDurations.long}
    style={dashboardStyles.container}
  >
    {children}
  </Moving>
);

type EmptyStateProps = {
  text: string;
  title?: string;
  imageSource?: ImageSourcePropType;
  leftAlign?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/**
 * Without an image of its own it shows the magnifying glass. Left alignment needs the full width
 * as well, because the centring parent would otherwise shrink the text's box and place it in the
 * middle.
 */
export const EmptyStateView = ({ text, title, imageSource, leftAlign, style, testID }: EmptyStateProps) => (
  <View testID={testID} style={[styles.empty, style]}>
    <Image
      {...(imageSource ? { source: imageSource } : { name: ImageName.MAGNIFYING_GLASS })}
      width={55}
      height={55}
    />
    {title && (
      <Text
        size={TextSize.HEADLINE}
        weight={TextWeight.BOLD}
        color={colors.blue}
        style={leftAlign && styles.leftAligned}
      >
        {title}
      </Text>
    )}
    <Text centered={!leftAlign} color={rebrandColors.grey} style={leftAlign && styles.leftAligned}>
      {text}
    </Text>
  </View>
);

const dashboardStyles = StyleSheet.create({
  container: { flex: 1 },
  loading: { opacity: 0.4 },
  sectionFooter: { height: TRANSACTION_LIST_SECTION_FOOTER_HEIGHT },
});

const styles = StyleSheet.create({
  strip: { height: TRANSACTION_LIST_HEADER_MARGIN_HEIGHT, backgroundColor: colors.background },
  header: {
    height: TRANSACTION_LIST_HEADER_HEIGHT,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colors.white,
    borderTopLeftRadius: 6,
    borderTopRightRadius: 6,
  },
  right: { marginLeft: 'auto' },
  total: { fontWeight: '500' },
  income: { color: colors.greenText },
  empty: { alignItems: 'center', padding: 24, gap: 12 },
  leftAligned: { width: '100%', textAlign: 'left' },
});
