/*
 * Lays out a set-up page on top of ScreenTemplate: centred heading, subheading, an optional
 * picture and then the content. Props that belong to the template pass straight through. The
 * heading size is settled once when the module loads: a width of 359 gives 38, while 360 gives the
 * normal page title size.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenTemplate, type ScreenTemplateProps } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { SCREEN_WIDTH } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { walletSetupStyles } from './walletSetupStyles';

/** The longest line of all headings fits the narrowest phone. */
const HEADING = SCREEN_WIDTH < 360 ? 38 : TextSize.PAGE_TITLE;

/**
 * Just these template props are open to callers. The container style isn't among them, and it is
 * set after the spread, so all pages share the same one.
 */
type Props = Pick<
  ScreenTemplateProps,
  'hasBackButton' | 'hasCloseButton' | 'onBack' | 'FixedFooter' | 'testID'
> & {
  heading: string;
  subheading: string;
  subheadingTestID?: string;
  /** Reaches from edge to edge, above the rest. */
  Picture?: ReactNode;
  /**
   * Sits in a container of its own, which gets an extra top margin only when there is a Picture.
   */
  children: ReactNode;
};

/** A page of the set-up on which something is filled in. */
export const FormPage = ({
  heading,
  subheading,
  subheadingTestID,
  Picture,
  children,
  ...template
}: Props) => (
  <ScreenTemplate {...template} contentContainerStyle={walletSetupStyles.pageContainer}>
    <Header centered size={HEADING} weight={HeaderWeight.BOLD} style={walletSetupStyles.header}>
      {heading}
    </Header>
    <Text
      centered
      lineHeight={20}
      color={rebrandColors.blackTint1}
      testID={subheadingTestID}
      style={walletSetupStyles.subHeader}
    >
      {subheading}
    </Text>
    {Picture && <View style={styles.picture}>{Picture}</View>}
    <View style={[walletSetupStyles.contentContainer, Boolean(Picture) && styles.caption]}>{children}</View>
  </ScreenTemplate>
);

/**
 * Both margins matter only with a picture: one sets it off from the subheading, the other sets the
 * content off from it.
 */
const styles = StyleSheet.create({ picture: { marginTop: Spacing.M }, caption: { marginTop: Spacing.S } });
