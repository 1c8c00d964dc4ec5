/*
 * Lays out the card notices for the gallery: three fixed ones, each set in a PriorityNotice, then
 * CreditBuilderCardPriorityNotice, which gets no props and so finds out for itself what to show.
 */
import { Example } from '@/ui/gallery/Example';
import { CreditBuilderCardPriorityNotice } from '../notices/CreditBuilderCardPriorityNotice';
import { Activation, OnItsWay, PriorityNotice, SetPin } from '../notices/PriorityNotice';

/**
 * Given as the press handler of the examples, so that pressing them in the gallery sets nothing
 * off.
 */
const nothing = () => {};

export default function CardNotices() {
  return (
    <>
      <Example name="Activation" note="The plastic card should have arrived">
        <PriorityNotice>
          <Activation onPress={nothing} />
        </PriorityNotice>
      </Example>
      <Example name="OnItsWay" note="It is still on its way">
        <PriorityNotice>
          <OnItsWay />
        </PriorityNotice>
      </Example>
      <Example name="SetPin" note="It can’t pay in shops yet">
        <PriorityNotice>
          <SetPin onPress={nothing} />
        </PriorityNotice>
      </Example>
      <Example
        name="CreditBuilderCardPriorityNotice"
        note="The most pressing one of the user’s own card, if any"
      >
        <CreditBuilderCardPriorityNotice />
      </Example>
    </>
  );
}
