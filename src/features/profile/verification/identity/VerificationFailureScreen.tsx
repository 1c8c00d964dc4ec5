/*
 * Ends a failed verification with a chat-like page whose single button returns to the first page
 * of the stack. Whether the user has the Plus subscription changes the wording alone. On leaving,
 * the page sets the card's `personal_details_kyc` request state back to `none`.
 */
import { AnimationDirection } from '@/config/enumerations';
import { selectHasPlusSubscription } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { InterstitialSupertype } from '@/features/assistant/richChat/InterstitialSupertype';
import { setCreditBuilderCardRequestState } from '@/features/card/state/cardActions';
import { type ScreenProps, useOnLeave } from '@/navigation/navigationHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { colorRoles } from '@/ui/tokens/colors';
import { verificationCopy } from '../verificationCopy';

const copy = verificationCopy.VerificationFailureScreen;

/** Nobody may try without end. */
export default function VerificationFailureScreen({ navigation }: ScreenProps) {
  const dispatch = useAppDispatch();
  // Picks the last chat bubble and the button's label; the other bubbles and the button's action
  // are the same for both.
  const hasPlus = useAppSelector(selectHasPlusSubscription);
  // The card's sign-up can be begun anew.
  useOnLeave(() =>
    dispatch(setCreditBuilderCardRequestState({ key: 'personal_details_kyc', value: 'none' })),
  );
  return (
    <InterstitialSupertype
      backgroundColor={colorRoles.background.lightNegative}
      image={{
        name: ImageName.BANANA_SKIN,
        width: 216,
        height: 148,
        animationDirection: AnimationDirection.RIGHT,
      }}
      headingLines={copy.HEADER}
      headingStyle={{ color: colorRoles.content.negative }}
      headingFontSize={82}
      uniformHeadingScale
      chatFlow={[...copy.CHAT_BUBBLES, hasPlus ? copy.PLUS_LAST_CHAT_BUBBLE : copy.FREE_LAST_CHAT_BUBBLE]}
      buttons={[
        {
          label: hasPlus ? copy.BACK_TO_PLUS : copy.BACK_TO_FREE,
          // The request state is not reset here but in the leave hook, so that the reset does not
          // depend on this button being the way out.
          onPress: () => navigation.popToTop(),
        },
      ]}
    />
  );
}
