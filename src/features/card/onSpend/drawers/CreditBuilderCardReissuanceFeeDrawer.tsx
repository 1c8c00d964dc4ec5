/*
 * Tells the user what another replacement card costs before the old one is blocked. It needs one
 * of three reasons in its params, and leaves by itself without one. Waving it away is logged after
 * closing, through PictureDrawer. Continuing does not close it: the block page opens on top and
 * receives the reason.
 */
import { StyleSheet, View } from 'react-native';

import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { CreditBuilderCardCardState as CardState } from '@/features/card/state/cardEnums';
import { CardEvents } from '@/features/card/state/cardEvents';
import { selectCreditBuilderCardReplacementFees } from '@/features/card/state/cardSelectors';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Spacing } from '@/ui/tokens/spacing';
import { scaledValue } from '@/utils/scaledValue';
import { drawersCopy } from './drawersCopy';
import { PictureDrawer } from './PictureDrawer';

declare module '@/navigation/routes' {
  interface RouteParams {
    /** Why there is to be a new card. */
    CreditBuilderCardReissuanceFeeDrawer: { cardState: CardState };
  }
}

const copy = drawersCopy.CreditBuilderCardReissuanceFeeDrawer;
/**
 * Any other card state, such as active, is no reason to replace a card and counts as missing.
 */
const reasons: readonly CardState[] = [CardState.STOLEN, CardState.LOST, CardState.DAMAGED];

/** The free replacement has been used: another one costs. */
export default function CreditBuilderCardReissuanceFeeDrawer({
  navigation,
  route,
}: ScreenProps<'CreditBuilderCardReissuanceFeeDrawer'>) {
  const fees = useAppSelector(selectCreditBuilderCardReplacementFees);
  // Params are checked while running, since the declared type cannot stop a wrong value from
  // arriving. The find gives back the matching reason, or undefined.
  const cardState = reasons.find(reason => reason === route.params?.cardState);
  // Without a reason, the pages that follow would block the card for good as lost.
  useLeaveUnless(cardState);
  // Comes after the hooks, which must run on each render. Below it, cardState is known to be a
  // reason.
  if (!cardState) return null;

  // Just logs; PictureDrawer has closed the drawer by the time this runs.
  const goBack = () => {
    logEventDeprecated(CardEvents.CBC_REISSUANCE_FEE_DRAWER, { action: 'back' });
    logEventDeprecated(CardEvents.CBC_REISSUANCE_FEE_DRAWER_CLOSED);
  };
  const goOn = () => {
    // The drawer stays for whoever comes back; a second tap finds the next page in front.
    if (!navigation.isFocused()) return;
    // Logged at once on the press, as no closing comes first.
    logEventDeprecated(CardEvents.CBC_REISSUANCE_FEE_DRAWER, { action: 'continue' });
    logEventDeprecated(CardEvents.CBC_REISSUANCE_FEE_DRAWER_PRIMARY_BTN_TAPPED);
    navigation.navigate(Routes.CreditBuilderCardBlockCard, { ...sideways, cardState });
  };
  // The fee may be missing or no number yet: Number(undefined) is NaN, and NaN || 0 shows 0. The
  // child function ignores leave, because goOn keeps the drawer open.
  return (
    <PictureDrawer
      maxHeight={340}
      paddingTop={Spacing.M}
      header={copy.HEADER}
      description={copy.DESCRIPTION(Number(fees?.amount) || 0)}
      onDismiss={goBack}
      picture={
        <View style={styles.picture}>
          <Image name={ImageName.CARD} width={scaledValue(160)} height={scaledValue(126)} />
        </View>
      }
    >
      {() => <Button label={copy.CONTINUE} onPress={goOn} />}
    </PictureDrawer>
  );
}

const styles = StyleSheet.create({ picture: { position: 'absolute', top: -60, right: 12 } });
