/*
 * Draws the two ends of a top-up side by side, with a chevron between them. The source decides
 * whether the card or the bank is read from the store for the left end, while the right end is the
 * same for both.
 */
import { View } from 'react-native';
import { PaymentCardProvider } from '@/config/enumerations';
import { CreditBuilderCardTopupSource } from '@/features/card/state/cardEnums';
import {
  selectCreditBuilderCardTopupBank,
  selectCreditBuilderCardTopupCard,
} from '@/features/card/state/cardSelectors';
import { useAppSelector } from '@/state/hooks';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { BankBlock } from './BankBlock';
import { CardBlock } from './CardBlock';
import { topupStyles } from './topupStyles';

const SECURITY_DEPOSIT = 'Security deposit';

type Props = { source: CreditBuilderCardTopupSource; onChangeCard?: () => void };

/** Where the money comes from, as far as that is known, and the card's deposit to which it goes. */
export function TransferEnds({ source, onChangeCard }: Props) {
  const card = useAppSelector(selectCreditBuilderCardTopupCard);
  const bank = useAppSelector(selectCreditBuilderCardTopupBank);
  // Stays empty while the chosen card or bank isn't in the store, and the chevron then goes too,
  // so it never points from nothing. A provider "visa" with the digits "4242" gives "visa *4242",
  // which CardBlock puts in start case. Only a card can be changed from here, as the bank's block
  // takes no handler.
  const from =
    source === CreditBuilderCardTopupSource.CARD
      ? card && (
          <CardBlock
            provider={card.provider}
            direction="from"
            label={`${card.provider ?? ''} *${card.last4Digits ?? ''}`}
            onChangeCard={onChangeCard}
          />
        )
      : bank && <BankBlock bank={bank.bank} />;
  return (
    <View style={topupStyles.ends}>
      {from && (
        <>
          {from}
          <SVGComponent name={SVGName.CHEVRON} width={10} height={16} style={topupStyles.chevron} />
        </>
      )}
      <CardBlock provider={PaymentCardProvider.CREDIT_BUILDER} direction="to" label={SECURITY_DEPOSIT} />
    </View>
  );
}
