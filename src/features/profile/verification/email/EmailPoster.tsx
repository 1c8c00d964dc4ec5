/*
 * Lays out a full-screen page with a large title, a description, pictures and a footer button,
 * which fade in in two steps. It holds no state: the texts, the pictures and the button come from
 * the caller, and the button brings its own action.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Moving } from '@/ui/animation/Moving';
import { ScreenEmojis } from '@/ui/pictures/ScreenEmojis';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';

/**
 * The title fades from 200 to 800; the description and the button follow together from 1200 to
 * 1800, which leaves a pause of 400 for reading the title.
 */
const FADE = 600;
const TITLE_AT = 200;
const REST_AT = 1200;

type Props = {
  title: string;
  description: string;
  pictures: ComponentProps<typeof ScreenEmojis>;
  /**
   * Passed without an animation of its own, since the footer wraps it in the fade.
   */
  button: ReactNode;
};

/** A page that says one thing, large, among pictures that bounce in. */
export const EmailPoster = ({ title, description, pictures, button }: Props) => (
  <ScreenTemplate
    templateType={TemplateTypes.FULLSCREEN}
    FixedFooter={
      <Moving motion="fadeIn" delay={REST_AT} duration={FADE}>
        {button}
      </Moving>
    }
  >
    <View style={styles.page}>
      <ScreenEmojis {...pictures} />
      <Moving motion="fadeIn" delay={TITLE_AT} duration={FADE}>
        <Header
          centered
          uppercase
          adjustsFontSizeToFit
          numberOfLines={3}
          weight={HeaderWeight.BLACK}
          size={scaleHeight(65, 92)}
          lineHeight={scaleHeight(65, 88)}
          color={rebrandColors.black}
        >
          {title}
        </Header>
      </Moving>
      <Moving motion="fadeIn" delay={REST_AT} duration={FADE}>
        <Text centered size={TextSize.BODY} lineHeight={20} color={rebrandColors.black}>
          {description}
        </Text>
      </Moving>
    </View>
  </ScreenTemplate>
);

/**
 * Callers place pictures partly beyond the edges, with negative offsets for example; `overflow:
 * 'hidden'` cuts them off at the page.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    gap: Spacing.S,
    padding: Spacing.M,
    overflow: 'hidden',
    backgroundColor: rebrandColors.blueTint2,
  },
});
