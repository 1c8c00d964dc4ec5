/*
 * Shows a full-page notice that the app is too old. The update button opens the store address held
 * in the state, and the close button goes back to the page before. If the address can't be opened,
 * the failure is swallowed and the notice stays as it is, so the user can still close it or try
 * again.
 */
import { Linking } from 'react-native';
import { InterstitialSupertype } from '@/features/assistant/richChat/InterstitialSupertype';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { useAppSelector } from '@/state/hooks';
import { selectStoreUrl } from '@/state/shared/selectors';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { rebrandColors } from '@/ui/tokens/colors';

/** Stands for every route that this version of the app does not have, and leads to a newer one. */
export default function Unknown() {
  const navigation = useStackNavigation();
  const storeUrl = useAppSelector(selectStoreUrl);
  return (
    <InterstitialSupertype
      backgroundColor={rebrandColors.purpleTint1}
      image={{ name: ImageName.ROCKET_SHIP, width: 244, height: 210 }}
      headingLines={["It's", 'Giving...', 'Old']}
      headingFontSize={120}
      chatFlow={[
        "Damn, I've got some stuff to show you",
        'First, you need to update the app though',
        'Hurry back, pls',
      ]}
      buttons={[{ label: 'Update', onPress: () => void Linking.openURL(storeUrl).catch(() => {}) }]}
      onClosePress={() => navigation.goBack()}
      closeButtonStyle={{ strokeColor: rebrandColors.white }}
    />
  );
}
