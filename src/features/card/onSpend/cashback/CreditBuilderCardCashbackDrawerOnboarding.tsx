/*
 * The cashback drawer for people without the card, with one button in place of the month's
 * figures. Both ways of closing it log the same event and differ in the action that goes with it.
 */
import { FlowType } from '@/config/enumerations';
import { useCBCFlowTrackingEvent } from '@/features/card/state/cardHooks';
import { Button } from '@/ui/buttons/Button';
import { PictureDrawer } from '../drawers/PictureDrawer';
import { cashbackCopy } from './cashbackCopy';
import { HeartAndSparkles } from './HeartAndSparkles';

const copy = cashbackCopy.CASHBACK_ONBOARDING;

/** The same, told to somebody who doesn't have the card yet. */
export default function CreditBuilderCardCashbackDrawerOnboarding() {
  const track = useCBCFlowTrackingEvent(FlowType.EVENT);
  // Returns a function and logs nothing yet. The button hands that function to leave instead of
  // calling it.
  const closing = (action: string) => () => track('cbc_cashback_info_drawer_closed', { action });
  return (
    <PictureDrawer
      isDark
      maxHeight={370}
      header={copy.TITLE}
      headerSize={44}
      description={copy.DESCRIPTION}
      descriptionSize={14}
      picture={<HeartAndSparkles top={-45} />}
      onDismiss={closing('clicked away')}
    >
      {leave => <Button label={copy.MOVE_MORE_CASH} onPress={() => leave(closing('clicked CTA'))} />}
    </PictureDrawer>
  );
}
