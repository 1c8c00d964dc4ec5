import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SecondaryButton } from '@/ui/buttons/Button';
import {
  InterstitialIntroScreenTemplate,
  type PictureGroup,
} from '@/ui/templates/InterstitialIntroScreenTemplate';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { rebrandColors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';

type Props = {
  header: string;
  chatMessages: readonly string[];
  coins: PictureGroup[];
  /** The buttons. */
  children: ReactNode;
};

/** As far as the ground reaches up behind the last button, in points. */
const BEHIND_BUTTON = 20;

/** What a step of the set-up is for. */
export const StepIntro = ({ header, chatMessages, coins, children }: Props) => (
  <ScreenTemplate
    templateType={TemplateTypes.FULLSCREEN}
    hasCloseButton
    closeButtonSvgStyle={{ strokeColor: rebrandColors.white }}
    style={styles.page}
    FixedFooter={
      <>
        <Ground />
        {children}
      </>
    }
  >
    <InterstitialIntroScreenTemplate
      header={header}
      chatMessages={[...chatMessages]}
      positions={coins}
      style={styles.column}
    />
  </ScreenTemplate>
);

/** Hides the edges of coins that would peep out below the last button. */
function Ground() {
  const { bottom } = useSafeArea();
  return <View style={[styles.ground, { height: bottom + BEHIND_BUTTON }]} />;
}

export const StepButton = (props: ComponentProps<typeof SecondaryButton>) => (
  <SecondaryButton {...props} style={styles.button} textStyle={styles.label} />
);

/** Another way on. Coins lie behind it, not behind its words. */
export const StepSecondaryButton = (props: ComponentProps<typeof SecondaryButton>) => (
  <SecondaryButton {...props} style={styles.other} textStyle={styles.otherLabel} />
);

const styles = StyleSheet.create({
  page: { backgroundColor: rebrandColors.litLavendar },
  // On a small phone the buttons leave little room.
  column: { marginTop: scaleHeight(20, 150) },
  ground: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    backgroundColor: rebrandColors.litLavendar,
  },
  button: { paddingVertical: 25, borderRadius: 12, backgroundColor: rebrandColors.greenTint1 },
  label: { color: rebrandColors.black },
  other: { borderRadius: 12, backgroundColor: rebrandColors.litLavendar },
  otherLabel: { color: rebrandColors.white },
});
