import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { sessionRecorder } from '@/platform/sessionRecorder';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { NAV_BAR_HEIGHT } from './measures';
import { BackNavButton, CloseNavButton, type NavIconStyle } from './NavButtons';
import { TemplateTypes } from './templateTypes';

export type ScreenTemplateHeaderProps = {
  title?: string;
  /** Stands in for a title, beside a button. */
  TitleComponent?: ReactNode;
  /** Keeps the title out of recordings of the session. */
  headerContainsSensitiveInformation?: boolean;
  /** Takes the back button's place. */
  Left?: ReactNode;
  /** Takes the close button's place. */
  Right?: ReactNode;
  hasBackButton?: boolean;
  /** Instead of going back one screen. */
  onBack?: () => void;
  backButtonSvgStyle?: NavIconStyle;
  backButtonTestID?: string;
  hasCloseButton?: boolean;
  /** Instead of returning to the first screen of the stack. */
  onClose?: () => void;
  closeButtonSvgStyle?: NavIconStyle;
  closeButtonTestID?: string;
  /** Stands under the bar, and doesn't scroll. */
  FixedHeader?: ReactNode;
  templateType?: TemplateTypes;
  isTransparent?: boolean;
  navbarWrapperStyle?: StyleProp<ViewStyle>;
  statusBarStyle?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  headerTitleStyle?: StyleProp<TextStyle>;
};

/** A bar with a title and ways out. Without any of them it takes no space. */
export function ScreenTemplateHeader(props: ScreenTemplateHeaderProps) {
  const { title, TitleComponent, Left, Right, hasBackButton, hasCloseButton, FixedHeader } = props;
  const { top } = useSafeArea();
  if (!(Left || Right || hasBackButton || hasCloseButton || FixedHeader || title)) return null;

  const isFloating = props.templateType === TemplateTypes.FULLSCREEN;
  const isTransparent = isFloating || props.isTransparent;
  const heading = title ? (
    <Header
      size={22}
      weight={HeaderWeight.BOLD}
      numberOfLines={1}
      style={[props.headerTitleStyle, styles.title]}
    >
      {title}
    </Header>
  ) : (
    TitleComponent
  );

  return (
    <>
      <View
        style={[{ height: NAV_BAR_HEIGHT + top }, isFloating && styles.floating, props.navbarWrapperStyle]}
      >
        <View
          style={[
            styles.statusBar,
            { height: top + CORNER },
            props.statusBarStyle,
            isTransparent && styles.transparent,
          ]}
        />
        <View style={[styles.bar, { top }, isTransparent && styles.transparent, props.headerStyle]}>
          {Left || (
            <BackNavButton
              isVisible={hasBackButton}
              onPress={props.onBack}
              svgStyle={props.backButtonSvgStyle}
              testID={props.backButtonTestID}
            />
          )}
          <View style={styles.middle}>
            {props.headerContainsSensitiveInformation ? (
              <sessionRecorder.SensitiveView>{heading}</sessionRecorder.SensitiveView>
            ) : (
              heading
            )}
          </View>
          {Right || (
            <CloseNavButton
              isVisible={hasCloseButton}
              onPress={props.onClose}
              svgStyle={props.closeButtonSvgStyle}
              testID={props.closeButtonTestID}
            />
          )}
        </View>
      </View>
      <View>{FixedHeader}</View>
    </>
  );
}

/** The bar's round corners, in which the band behind the status bar shows. */
const CORNER = 24;

const styles = StyleSheet.create({
  floating: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  statusBar: { backgroundColor: rebrandColors.blue },
  transparent: { backgroundColor: 'transparent' },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: NAV_BAR_HEIGHT,
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingHorizontal: Spacing.S,
    backgroundColor: rebrandColors.white,
    borderTopLeftRadius: CORNER,
    borderTopRightRadius: CORNER,
    zIndex: 1,
  },
  middle: { flexShrink: 1 },
  title: { maxWidth: 250 },
});
