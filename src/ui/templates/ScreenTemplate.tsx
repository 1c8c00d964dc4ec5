/*
 * Stacks a header, a body and a fixed footer on a page of full height. Header and body each have
 * their own error boundary, so that a failure in one leaves the other in place; the footer belongs
 * to the body and fails with it. Both receive the same remaining props. Whether the body scrolls
 * also decides whether the fixed footer takes up room of its own or floats over the content.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { MeasureView } from '@/analytics/renderProfiler';
import { castShadow } from '@/ui/tokens/castShadow';
import { rebrandColors } from '@/ui/tokens/colors';
import { SafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { ErrorBoundary, ErrorBoundaryComponentKey } from './ErrorBoundary';
import { DeveloperGesture } from './featureComponents';
import { KeyboardAwareScrollView, type ScrollProps } from './KeyboardViews';
import { ScreenTemplateHeader, type ScreenTemplateHeaderProps } from './ScreenTemplateHeader';
import { TemplateTypes } from './templateTypes';

export { TemplateTypes };

/**
 * The header's `isTransparent` is left out here and comes back as `isTransparentNavbar`, which is
 * clearer on a whole page.
 */
export type ScreenTemplateProps = Omit<ScreenTemplateHeaderProps, 'isTransparent'> & {
  children?: ReactNode;
  isTransparentNavbar?: boolean;
  /** The body fills the page, the fixed footer floats over it. */
  noScrollView?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** Nothing on the page takes touches. */
  isDisabled?: boolean;
  /** Times how long the screen takes to show, and to be of use. */
  performanceMeasure?: { screenName?: string; interactive: boolean };
  /**
   * `contentContainerStyle` has a prop of its own, since `Body` sets it after spreading these and
   * would override it.
   */
  scrollViewProps?: Omit<ScrollProps, 'contentContainerStyle'>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Ends the content, at the bottom of the page at least. Only for a body that scrolls. */
  FlexFooter?: ReactNode;
  /** Stays at the bottom of the page. */
  FixedFooter?: ReactNode;
  fixedFooterShadow?: boolean;
  /** For either footer. */
  footerStyle?: StyleProp<ViewStyle>;
  /** Shows in the lower half of the page wherever the content leaves it free. */
  lowerBackgroundColor?: string;
};

/** The layout of most pages: a header, a body that scrolls, and a footer. */
export function ScreenTemplate({
  style,
  testID,
  isDisabled,
  performanceMeasure,
  lowerBackgroundColor,
  isTransparentNavbar,
  ...props
}: ScreenTemplateProps) {
  // The lower background comes first, so that header and body are painted over it.
  const page = (
    <DeveloperGesture>
      <View testID={testID} style={[styles.page, style, isDisabled && styles.disabled]}>
        {lowerBackgroundColor && (
          <View
            testID="lower-background-view"
            style={[styles.lowerBackground, { backgroundColor: lowerBackgroundColor }]}
          />
        )}
        <ErrorBoundary componentKey={ErrorBoundaryComponentKey.SCREEN_TEMPLATE_HEADER}>
          <ScreenTemplateHeader {...props} isTransparent={isTransparentNavbar} />
        </ErrorBoundary>
        <ErrorBoundary componentKey={ErrorBoundaryComponentKey.SCREEN_TEMPLATE_BODY}>
          <Body {...props} />
        </ErrorBoundary>
      </View>
    </DeveloperGesture>
  );

  // Without a screen name nothing is measured. A name that appears or vanishes later changes the
  // root of the tree, and React then mounts the whole page again, losing its state; it should be
  // settled from the first render.
  const { screenName, interactive = false } = performanceMeasure ?? {};
  if (!screenName) return page;
  return (
    <MeasureView screenName={screenName} interactive={interactive}>
      {page}
    </MeasureView>
  );
}

/**
 * A component of its own, so that what it throws while drawing arises beneath the error boundary,
 * which can't catch errors from the component that renders it.
 */
function Body({
  children,
  templateType,
  noScrollView,
  scrollViewProps,
  contentContainerStyle,
  FlexFooter,
  FixedFooter,
  fixedFooterShadow,
  footerStyle,
}: ScreenTemplateProps) {
  // Either the full-screen type or `noScrollView` is enough to stop the scrolling; the children
  // then stand in the page directly, and `FlexFooter` isn't drawn.
  const isScrolling = templateType !== TemplateTypes.FULLSCREEN && !noScrollView;
  // `scrollViewProps` come after `style`, so a style in them replaces `scroller`. With a
  // `FlexFooter`, the container grows to the height of the view and the children's wrapper takes
  // what is left: margins aside, in a view of 700 with a footer of 100, children of 300 get 600
  // and the footer ends at the bottom. Children of 900 push it down, and it scrolls with them.
  return (
    <>
      {isScrolling ? (
        <KeyboardAwareScrollView
          testID="keyboard-aware-scroll-view"
          style={styles.scroller}
          {...scrollViewProps}
          contentContainerStyle={[Boolean(FlexFooter) && styles.grow, contentContainerStyle]}
        >
          {FlexFooter ? (
            <>
              <View style={styles.grow}>{children}</View>
              <SafeArea style={[styles.flexFooter, footerStyle]}>{FlexFooter}</SafeArea>
            </>
          ) : (
            children
          )}
        </KeyboardAwareScrollView>
      ) : (
        children
      )}
      {FixedFooter && (
        <SafeArea
          edges={['bottom']}
          style={[
            styles.fixedFooter,
            !isScrolling && styles.floating,
            fixedFooterShadow && styles.raised,
            footerStyle,
          ]}
        >
          {FixedFooter}
        </SafeArea>
      )}
    </>
  );
}

/**
 * `scroller` takes the height that header and footer leave, so a footer in the flow never covers
 * the content. A `floating` one does, and content beneath it must leave room. `fixedFooter` has no
 * background of its own; that comes from `raised` or from `footerStyle`, which is applied last and
 * wins.
 */
const styles = StyleSheet.create({
  page: { height: '100%', backgroundColor: rebrandColors.white },
  disabled: { pointerEvents: 'none' },
  lowerBackground: { position: 'absolute', left: 0, right: 0, bottom: 0, height: '50%' },
  scroller: { flex: 1 },
  grow: { flexGrow: 1 },
  flexFooter: { marginTop: Spacing.L, paddingHorizontal: Spacing.S },
  fixedFooter: { width: '100%', paddingTop: Spacing.S, paddingHorizontal: Spacing.S },
  floating: { position: 'absolute', bottom: 0 },
  raised: {
    backgroundColor: rebrandColors.white,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    ...castShadow({ color: rebrandColors.black, x: 2, y: 2, opacity: 0.5, blur: 8 }, { elevation: 1 }),
  },
});
