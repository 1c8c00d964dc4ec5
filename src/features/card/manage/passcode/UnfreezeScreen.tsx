import { defrostCreditBuilderCard } from '@/features/card/state/cardActions';
import { CreditBuilderCardRequest } from '@/features/card/state/cardState';
import { useAppDispatch } from '@/state/hooks';
import { PasscodePage } from './PasscodePage';
import { passcodeCopy } from './passcodeCopy';

/** Anybody who has the phone may freeze the card; its holder alone thaws it. */
export default function UnfreezeScreen() {
  const dispatch = useAppDispatch();
  return (
    <PasscodePage
      subheading={passcodeCopy.TO_UNFREEZE_CARD}
      request={CreditBuilderCardRequest.FREEZE_DEFROST}
      onComplete={passcode => dispatch(defrostCreditBuilderCard.request({ passcode }))}
    />
  );
}
