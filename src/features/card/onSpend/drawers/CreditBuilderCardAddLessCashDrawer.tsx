/*
 * Asks somebody who is about to leave over the amount whether to go on after all. Both buttons and
 * waving the drawer away pass through PictureDrawer, which closes first and then runs one action.
 * Staying is merely tracked, since the page beneath is already the right one; leaving also goes
 * back to the first page of the stack.
 */
import { StyleSheet, View } from 'react-native';
import { FlowType } from '@/config/enumerations';
import { useCBCFlowTrackingEvent } from '@/features/card/state/cardHooks';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { scaledValue } from '@/utils/scaledValue';
import { drawersCopy } from './drawersCopy';
import { PictureDrawer } from './PictureDrawer';

const copy = drawersCopy.CreditBuilderCardAddLessCashDrawer;

/**
 * Negative tops lift the coins above the drawer's upper edge, around the shaker. The name is also
 * the React key, so no picture may appear twice in this list.
 */
const coins = [
  { name: ImageName.COIN_RIGHT_TILT, side: 34, style: { top: -150, right: 170 } },
  { name: ImageName.COIN_FLOATING, side: 30, style: { top: -96, right: 196 } },
  { name: ImageName.COIN_RIGHT_UP_TILT, side: 28, style: { top: -184, right: 120 } },
  { name: ImageName.COIN_LEFT_TILT, side: 32, style: { top: -40, right: 176 } },
];

/** Talks somebody out of leaving the sign-up over the amount: staying is what waving the drawer away means. */
export default function CreditBuilderCardAddLessCashDrawer() {
  const navigation = useStackNavigation();
  const track = useCBCFlowTrackingEvent(FlowType.EVENT);
  // Serves both the second button and onDismiss, so the two are tracked alike.
  const stay = () => track('cbc_add_less_cash_drawer_agree');
  // popToTop drops all pages of the sign-up at once, and not just the drawer.
  const leaveSignUp = () => {
    track('cbc_add_less_cash_drawer_not_now');
    navigation.popToTop();
  };
  // The first button leaves and the second stays: the copy's EXIT and BACK are about the sign-up,
  // not about the drawer.
  return (
    <PictureDrawer
      maxHeight={440}
      header={copy.HEADER}
      description={copy.DESCRIPTION}
      onDismiss={stay}
      picture={
        <>
          <View style={styles.shaker}>
            <Image name={ImageName.COIN_SHAKER} width={scaledValue(180)} height={scaledValue(280)} />
          </View>
          {coins.map(({ name, side, style }) => (
            <View key={name} style={[styles.coin, style]}>
              <Image name={name} width={side} height={side} />
            </View>
          ))}
        </>
      }
    >
      {leave => (
        <>
          <Button label={copy.EXIT} onPress={() => leave(leaveSignUp)} />
          <SecondaryButton label={copy.BACK} onPress={() => leave(stay)} />
        </>
      )}
    </PictureDrawer>
  );
}

const styles = StyleSheet.create({
  shaker: { position: 'absolute', top: -110, right: 0 },
  coin: { position: 'absolute' },
});
