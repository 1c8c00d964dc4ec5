/*
 * Builds one step of a journey on top of `ScreenTemplate`: a heading with a line beneath it, or
 * `screenHeader` instead, then the children, then a button in the fixed footer. Only the heading
 * and the button are handled here; the remaining props travel on to the template in `page`. A
 * heading with its own line breaks is sized to the window's width, any other keeps the standard
 * size and wraps.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { fittingSize } from '@/ui/text/fittingSize';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { isSmallDevice, scaleHeight } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { ScreenTemplate, type ScreenTemplateProps } from './ScreenTemplate';

/**
 * Only these props of the template can be set from outside; its `style`, `title` and the others
 * are left out on purpose of the type.
 */
type Props = Pick<
  ScreenTemplateProps,
  | 'children'
  | 'FixedFooter'
  | 'hasBackButton'
  | 'onBack'
  | 'hasCloseButton'
  | 'onClose'
  | 'noScrollView'
  | 'scrollViewProps'
  | 'performanceMeasure'
> & {
  /**
   * A `\n` in it switches on the fitted size.
   */
  header?: string;
  subheader?: string;
  /** Stands in for the heading and what is under it. */
  screenHeader?: ReactNode;
  /** Brings the button, unless there is a `FixedFooter`. */
  onButtonPress?: () => void;
  buttonLabel?: string;
  buttonTestId?: string;
  /**
   * Disables the button alone. It is not passed on to `ScreenTemplate`, whose prop of the same
   * name blocks touches on the whole page.
   */
  isDisabled?: boolean;
  isLoading?: boolean;
};

/** A step of a journey: a large heading, the step itself, and one button to the next. */
export function OnboardingScreenTemplate({
  header,
  subheader,
  screenHeader,
  children,
  onButtonPress,
  buttonLabel,
  buttonTestId,
  isDisabled,
  isLoading,
  FixedFooter,
  noScrollView,
  hasBackButton = true,
  ...page
}: Props) {
  // The two `Spacing.S` taken off the width below are the horizontal padding of
  // `templateStyles.header`. Whoever changes one must change the other, or the lines are fitted to
  // the wrong width.
  const { width } = useWindowDimensions();
  // Where the lines are given, each stays one.
  const size = header?.includes('\n')
    ? fittingSize(header, TextSize.PAGE_TITLE, width - 2 * Spacing.S)
    : TextSize.PAGE_TITLE;
  // Without `onButtonPress` this is undefined, and if there is no `FixedFooter` either, the
  // template draws no footer at all.
  const button = onButtonPress && (
    <Button
      hasRichText
      label={buttonLabel}
      onPress={onButtonPress}
      disabled={isDisabled}
      isLoading={isLoading}
      testID={buttonTestId}
    />
  );

  // `noScrollView` was taken out of `page` because the footer needs it too, so it has to be handed
  // on by name. Without scrolling the footer floats over the body and loses its dividing line. A
  // `screenHeader` also drops the container's upper padding, and so sits directly against the
  // content.
  return (
    <ScreenTemplate
      {...page}
      hasBackButton={hasBackButton}
      noScrollView={noScrollView}
      FixedFooter={FixedFooter ?? button}
      footerStyle={[templateStyles.footer, { borderTopWidth: noScrollView ? 0 : 1 }]}
    >
      {screenHeader}
      <View style={[templateStyles.container, !screenHeader && templateStyles.containerPadding]}>
        {!screenHeader && (
          <>
            <Header
              centered
              uppercase
              size={size}
              lineHeight={48}
              weight={HeaderWeight.BOLD}
              style={templateStyles.header}
            >
              {header}
            </Header>
            <Text
              centered
              size={15}
              lineHeight={20}
              color={rebrandColors.grey}
              style={templateStyles.subheader}
            >
              {/* There, given lines would break a second time. */}
              {isSmallDevice ? subheader?.replaceAll('\n', ' ') : subheader}
            </Text>
          </>
        )}
        <View style={templateStyles.contentWrap}>{children}</View>
      </View>
    </ScreenTemplate>
  );
}

/** Also for screens that look like such a step, and are none. */
export const templateStyles = StyleSheet.create({
  footer: {
    backgroundColor: rebrandColors.white,
    borderColor: rebrandColors.border,
    paddingTop: isSmallDevice ? Spacing.S : Spacing.L,
  },
  container: { alignItems: 'center', minHeight: 400, backgroundColor: rebrandColors.white },
  containerPadding: { paddingTop: scaleHeight(16, 26) },
  header: { marginBottom: 8, paddingHorizontal: Spacing.S },
  subheader: { paddingHorizontal: Spacing.S },
  contentWrap: { width: '100%', paddingHorizontal: Spacing.S },
});
