/*
 * Lays out a full-screen page with very large words, an optional smaller line, and buttons in the
 * footer. The children come before the words in the tree, so the words are drawn over them, and
 * whatever reaches past the page is cut off.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { scaledValue } from '@/utils/scaledValue';

type Props = {
  backgroundColor: string;
  /** Of the words. */
  color?: string;
  header: string;
  subheader?: string;
  /** Lies behind the words. */
  children: ReactNode;
  /** The buttons. */
  FixedFooter: ReactNode;
};

/** A few words that fill the page. */
export const BigWordsPage = (props: Props) => {
  // Black applies only when no colour is given. The same colour serves the header and the
  // subheader.
  const { backgroundColor, color = rebrandColors.black, header, subheader } = props;
  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      hasCloseButton
      closeButtonSvgStyle={{ backgroundColor: rebrandColors.white }}
      style={{ backgroundColor, overflow: 'hidden' }}
      FixedFooter={props.FixedFooter}
    >
      {props.children}
      <View style={styles.words}>
        <Header
          size={scaledValue(110)}
          lineHeight={scaledValue(93)}
          weight={HeaderWeight.BLACK}
          color={color}
          style={{ paddingTop: scaledValue(20) }}
        >
          {header}
        </Header>
        {subheader && (
          <Text size={TextSize.BODY} lineHeight={20} color={color}>
            {subheader}
          </Text>
        )}
      </View>
    </ScreenTemplate>
  );
};

/**
 * The words fill the free height and lie over the children, so they let touches through with
 * pointerEvents. Without that they would catch presses meant for what is behind them.
 */
const styles = StyleSheet.create({
  words: {
    flex: 1,
    gap: Spacing.XS,
    justifyContent: 'center',
    marginHorizontal: scaledValue(32),
    // The buttons float over the page.
    marginBottom: scaleHeight(170, 200),
    pointerEvents: 'none',
  },
});
