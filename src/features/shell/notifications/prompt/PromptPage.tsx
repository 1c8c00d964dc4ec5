import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import type { NotificationTemplateVars } from '@/features/profile/user/notificationTemplate';
import { Button, PrimaryInvertedButton, SecondaryButton } from '@/ui/buttons/Button';
import { FenuLogo, LOGO_HEIGHT } from '@/ui/pictures/FenuLogo';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';
import { calculateContrastingColor, isHexColor } from '@/ui/tokens/colorUtils';
import { SafeArea, useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { TestIds } from '@/utils/testIds';
import { NOTIFICATION_STRINGS } from './notificationTemplate';

export type DesignProps = {
  vars: NotificationTemplateVars;
  onAllow: () => void;
  onRefuse: () => void;
  /** In place of "Not now". */
  refuseCopy?: string;
};

type Props = {
  backgroundColour?: string;
  /** Lies still behind what scrolls. */
  behind?: ReactNode;
  hasLogo?: boolean;
  children: ReactNode;
  footer: ReactNode;
};

/** What the designs share: a page that scrolls only if it has to, over the two buttons. */
export function PromptPage({
  backgroundColour = rebrandColors.white,
  behind,
  hasLogo,
  children,
  footer,
}: Props) {
  return (
    <ScreenTemplate
      noScrollView
      testID={TestIds.NOTIFICATION_MODAL_SCREEN}
      style={{ backgroundColor: backgroundColour }}
    >
      {behind}
      {hasLogo && <FenuLogo invertedColors={isDark(backgroundColour)} />}
      <ScrollView style={styles.body} contentContainerStyle={styles.content} alwaysBounceVertical={false}>
        {children}
      </ScrollView>
      <SafeArea edges={['bottom']} style={styles.footer}>
        {footer}
      </SafeArea>
    </ScreenTemplate>
  );
}

/** The logo and the usual button have the brand's blue, which the page may have too. */
const isDark = (colour?: string) =>
  isHexColor(colour) && calculateContrastingColor(colour) === rebrandColors.white;

/** "Allow", in the words of the design, and "Not now". */
export function Answers({ vars: { ctaCopy, backgroundColour }, onAllow, onRefuse, refuseCopy }: DesignProps) {
  const isInverted = isDark(backgroundColour);
  const Allow = isInverted ? PrimaryInvertedButton : Button;
  return (
    <>
      <Allow label={ctaCopy || NOTIFICATION_STRINGS.ALLOW} onPress={onAllow} />
      <RefuseButton
        label={refuseCopy}
        onPress={onRefuse}
        color={isInverted ? rebrandColors.white : undefined}
      />
    </>
  );
}

type RefuseProps = { label?: string; onPress: () => void; color?: string };

export const RefuseButton = ({ label = NOTIFICATION_STRINGS.NOT_NOW, onPress, color }: RefuseProps) => (
  <SecondaryButton
    label={label}
    testID={TestIds.NOTIFICATIONS_NO_BUTTON}
    onPress={onPress}
    textStyle={color && { color }}
  />
);

/** The widest of the heading face's capitals side by side, measured against the type size. */
const LETTER_WIDTH = 0.54;

/** Breaks a text where its two lines come out most alike. */
function inTwoLines(text: string): string[] {
  const words = text.split(/\s+/);
  const breaks = words.map((_, at) => [words.slice(0, at).join(' '), words.slice(at).join(' ')]);
  const longest = (lines: string[]) => Math.max(...lines.map(line => line.length));
  return breaks.reduce((best, lines) => (longest(lines) < longest(best) ? lines : best));
}

type HeadlineProps = { size: number; lineHeight: number; color?: string; children?: string };

/** The headline in two lines of capitals, as large as the screen has room for. */
export function Headline({ size, lineHeight, color, children }: HeadlineProps) {
  const { width, height } = useWindowDimensions();
  const lines = inTwoLines(children ?? '').filter(Boolean);
  const room = (width - 2 * Spacing.S) / (LETTER_WIDTH * Math.max(...lines.map(line => line.length), 1));
  const fitting = Math.floor(Math.min(size, room, height / 7));
  return (
    <Header
      uppercase
      centered
      weight={HeaderWeight.BLACK}
      size={fitting}
      lineHeight={Math.round((fitting * lineHeight) / size)}
      color={color}
      numberOfLines={2}
      adjustsFontSizeToFit
    >
      {lines.join('\n')}
    </Header>
  );
}

type SubHeadlineProps = Pick<HeadlineProps, 'color' | 'children'> & { marginTop?: number };

export const SubHeadline = ({ color, marginTop, children }: SubHeadlineProps) => (
  <Header
    uppercase
    centered
    weight={HeaderWeight.BOLD}
    size={40}
    lineHeight={40}
    color={color}
    style={{ marginTop }}
  >
    {children}
  </Header>
);

/** Where the page begins below the logo. */
export const useTopUnderLogo = () => useSafeArea().top + Spacing.S + LOGO_HEIGHT + Spacing.S;

const styles = StyleSheet.create({
  body: { flex: 1 },
  content: { flexGrow: 1 },
  footer: { paddingHorizontal: Spacing.S, paddingTop: Spacing.XXS },
});
