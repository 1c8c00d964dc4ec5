/*
 * Lays out a page with a back button, a centred header and subheader, the page's own content
 * beneath them and a fixed footer. The footer is whatever the caller passes as `FixedFooter`, or
 * else a button made from the button props. Its look depends on the height of the window and on
 * `noScrollView`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';

/**
 * The window has to be higher than this: at 760 the footer gets no extra padding, at 761 it does.
 */
const TALL_SCREEN = 760;

type Props = {
  header: string;
  subheader: string;
  children: ReactNode;
  onButtonPress?: () => void;
  buttonLabel?: string;
  isDisabled?: boolean;
  isLoading?: boolean;
  /** Takes the button's place. */
  FixedFooter?: ReactNode;
  /** Instead of going back one screen. */
  onBack?: () => void;
  noScrollView?: boolean;
};

/** The layout of the pages on which somebody says who they are. */
export function KYCScreenTemplate({
  header,
  subheader,
  children,
  onButtonPress,
  buttonLabel = '',
  isDisabled,
  isLoading,
  FixedFooter,
  onBack,
  noScrollView,
}: Props) {
  const { height } = useWindowDimensions();
  // Without `onButtonPress` there is no button, even if a label is given.
  const button = onButtonPress && (
    <Button label={buttonLabel} disabled={isDisabled} isLoading={isLoading} onPress={onButtonPress} />
  );
  return (
    <ScreenTemplate
      hasBackButton
      onBack={onBack}
      noScrollView={noScrollView}
      footerStyle={[
        styles.footer,
        noScrollView && styles.borderless,
        height > TALL_SCREEN && styles.tallFooter,
      ]}
      FixedFooter={FixedFooter || button}
    >
      <View style={styles.content}>
        <Header centered uppercase weight={HeaderWeight.BOLD} size={44} lineHeight={48}>
          {header}
        </Header>
        <Text centered size={15} lineHeight={20} color={rebrandColors.grey}>
          {subheader}
        </Text>
        <View style={styles.body}>{children}</View>
      </View>
    </ScreenTemplate>
  );
}

/**
 * The order in `footerStyle` matters, as later styles win: `borderless` has to follow `footer` for
 * its width of 0 to replace the hairline.
 */
const styles = StyleSheet.create({
  content: { minHeight: 400, alignItems: 'center', gap: Spacing.XXS, padding: Spacing.S },
  body: { alignSelf: 'stretch', marginTop: Spacing.M },
  footer: {
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: rebrandColors.border,
    backgroundColor: rebrandColors.white,
  },
  borderless: { borderTopWidth: 0 },
  tallFooter: { paddingTop: Spacing.M },
});
