/*
 * Tells the user that a plain top-up went through, on a splash page with one button to the spend
 * screen. It takes no params and reads nothing from the store, so it can be opened without any
 * preparation.
 */
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { Button } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { SplashPage } from '@/ui/templates/SplashPage';
import { rebrandColors } from '@/ui/tokens/colors';
import { topupCopy as copy } from './topupCopy';

/**
 * Defined outside the component, so that SplashPage gets the same array on each render.
 */
const places = [
  { x: 0, y: 0 },
  { x: 280, y: 50 },
  { x: 100, y: 180 },
  { x: -35, y: 280 },
  { x: 320, y: 230 },
  { x: -20, y: 580 },
  { x: 120, y: 650 },
  { x: 350, y: 600 },
];

/** The money is on its way to the card. */
export default function AddMoneySuccessScreen() {
  const navigation = useStackNavigation();
  return (
    <SplashPage
      backgroundColor={rebrandColors.greenTint3}
      heading={copy.YOUVE_GOT_MONEY}
      size={92}
      lineHeight={84}
      text={copy.SAME_AMOUNT}
      picture={{ name: ImageName.THUMBS_UP, width: 106, height: 99 }}
      places={places}
    >
      <Button label={copy.PLEASES} onPress={() => navigation.navigate(Routes.SpendScreen)} />
    </SplashPage>
  );
}
