/*
 * Shows the closing page of a document check that failed, with all wording taken from the shared
 * verification copy. It keeps no state and reads no route params. Its single button pops the stack
 * to the first screen, so the user leaves the whole flow and does not land on the introduction
 * again.
 */
import { AnimationDirection } from '@/config/enumerations';
import { InterstitialSupertype } from '@/features/assistant/richChat/InterstitialSupertype';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { rebrandColors } from '@/ui/tokens/colors';
import { verificationCopy } from '../verificationCopy';

const copy = verificationCopy.VerifyDocumentsFailureScreen;

export default function VerifyDocumentsFailureScreen({ navigation }: ScreenProps) {
  return (
    <InterstitialSupertype
      backgroundColor={rebrandColors.redTint3}
      image={{
        name: ImageName.BANANA_SKIN,
        width: 216,
        height: 148,
        animationDirection: AnimationDirection.RIGHT,
      }}
      headingLines={copy.HEADER}
      headingStyle={{ color: rebrandColors.textCritical }}
      headingFontSize={82}
      uniformHeadingScale
      chatFlow={copy.CHAT_BUBBLES}
      buttons={[{ label: copy.CONTINUE, onPress: () => navigation.popToTop() }]}
    />
  );
}
