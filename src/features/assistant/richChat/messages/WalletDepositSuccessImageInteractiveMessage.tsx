/*
 * Fills the generic card with a cheer for saving, one picture chosen at random and four fixed
 * placings for it. Only the amount comes from the payload.
 */
import { useState } from 'react';
import type { InteractiveMessageProps } from '@/features/assistant/chat/components/message/messageProps';
import type { INTERACTIVE_MESSAGE_TYPES } from '@/features/assistant/chat/messageClasses';
import { pickOf } from '../chance';
import { GenericCardInteractiveMessage, type PngStyles } from './GenericCardInteractiveMessage';

const pngStyles: PngStyles = [
  { animationStyle: { top: 10, left: 20 }, imageStyle: { size: 90, isMirrored: true } },
  { animationStyle: { top: 135, left: 20 }, imageStyle: { size: 110, isMirrored: true } },
  { animationStyle: { top: 5, right: -10 }, imageStyle: { size: 100, isMirrored: true } },
  { animationStyle: { top: 120, right: 10 }, imageStyle: { size: 120, isMirrored: true } },
];

type Props = InteractiveMessageProps<typeof INTERACTIVE_MESSAGE_TYPES.WALLET_DEPOSIT_SUCCESS_IMAGE>;

/** Cheers for money that was put aside. */
export default function WalletDepositSuccessImageInteractiveMessage({ jsonPayload }: Props) {
  // Without an amount the text has no figure. With 20 it becomes I JUST HUSTLED <user_currency>20,
  // whose tag ends up on screen as a currency sign; messages.test.tsx looks for the dollar.
  const { transactionAmount } = jsonPayload;
  // Chosen in the state's initialiser, so re-renders keep the picture. A pick in the body could
  // swap it on each render.
  const [imageName] = useState(() => pickOf(['flyinMoney', 'padlockPig', 'lifesaverCheese'] as const));
  return (
    <GenericCardInteractiveMessage
      topText="Saving with Fenu"
      middleText={transactionAmount ? `I JUST HUSTLED <user_currency>${transactionAmount}` : 'I JUST SAVED'}
      bottomText="#SavingsSideHustle"
      imageName={imageName}
      pngStyles={pngStyles}
    />
  );
}
