/*
 * Sets out a full-screen page with a header, chat messages and pictures of coins, and keeps
 * whatever buttons it is given in the fixed footer. StepIntro joins the three lists of coin places
 * to their pictures and sizes and hands the result to the inner template. StepButton gives a
 * secondary button the look that goes with the page, from the same style sheet.
 */
import { type ComponentProps, type ReactNode, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { SecondaryButton } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import type { IconPosition } from '@/ui/pictures/IconArrangement';
import { InterstitialIntroScreenTemplate } from '@/ui/templates/InterstitialIntroScreenTemplate';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { rebrandColors } from '@/ui/tokens/colors';

type Props = {
  header: string;
  /**
   * Read-only, so a constant list fits. The template gets a fresh copy, and nothing it does to
   * that can reach the caller's list.
   */
  chatMessages: readonly string[];
  /** Where each kind of coin lies on the page. */
  coins: Record<'left' | 'right' | 'floating', IconPosition[]>;
  /** The buttons. */
  children: ReactNode;
};

/** What a step of the set-up is for. */
export function StepIntro({ header, chatMessages, coins, children }: Props) {
  // The list is rebuilt when the coins object is a new one, even if its contents are equal. A
  // caller that writes the object inline loses the memo.
  const positions = useMemo(
    () => [
      { icon: ImageName.COIN_LEFT_TILT, width: 88, height: 88, positions: coins.left },
      { icon: ImageName.COIN_RIGHT_TILT, width: 93, height: 93, positions: coins.right },
      { icon: ImageName.COIN_FLOATING, width: 100, height: 100, positions: coins.floating },
    ],
    [coins],
  );
  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      hasCloseButton
      closeButtonSvgStyle={{ strokeColor: rebrandColors.white }}
      style={styles.page}
      FixedFooter={children}
    >
      <InterstitialIntroScreenTemplate
        header={header}
        chatMessages={[...chatMessages]}
        positions={positions}
      />
    </ScreenTemplate>
  );
}

/**
 * The fixed styles come after the spread, so a style or textStyle from the caller is overridden.
 */
export const StepButton = (props: ComponentProps<typeof SecondaryButton>) => (
  <SecondaryButton {...props} style={styles.button} textStyle={styles.label} />
);

const styles = StyleSheet.create({
  page: { backgroundColor: rebrandColors.litLavendar },
  button: { paddingVertical: 25, borderRadius: 12, backgroundColor: rebrandColors.greenTint1 },
  label: { color: rebrandColors.black },
});
