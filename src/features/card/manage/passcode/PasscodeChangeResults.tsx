/*
 * Shows how a passcode change ended, on one of two splash pages that share their layout and differ
 * in colour, picture and words. Each has a single way on: success goes to the spend screen,
 * failure to the screen that sends a new link.
 */
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { Button } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { SplashPage } from '@/ui/templates/SplashPage';
import { rebrandColors } from '@/ui/tokens/colors';
import { passcodeCopy as copy } from './passcodeCopy';

const places = [
  { x: 280, y: 50 },
  { x: -40, y: 120 },
  { x: 330, y: 300 },
  { x: -35, y: 480 },
  { x: 300, y: 560 },
  { x: 130, y: 650 },
];
/**
 * The line height of 98 is less than the type size of 116, which sets the four-line headings
 * tight. Spread first, so a prop written after it on a page wins.
 */
const look = { uppercase: true, size: 116, lineHeight: 98, places };

export function PasscodeChangeSuccessScreen() {
  const navigation = useStackNavigation();
  return (
    <SplashPage
      {...look}
      backgroundColor={rebrandColors.greenTint2}
      heading={copy.YOUR_CODE_RESET}
      picture={{ name: ImageName.THUMBS_UP, width: 106, height: 99 }}
      footerText={copy.CONGRATS}
    >
      <Button label={copy.TY_CTA} onPress={() => navigation.navigate(Routes.SpendScreen)} />
    </SplashPage>
  );
}

/**
 * Leads to a fresh link and not back to the entry, since typing again would send the same token.
 */
export function PasscodeChangeFailureScreen() {
  const navigation = useStackNavigation();
  return (
    <SplashPage
      {...look}
      backgroundColor={rebrandColors.redTint2}
      heading={copy.DIDNT_WORK}
      picture={{ name: ImageName.SKULL, width: 110, height: 110 }}
      footerText={copy.DIDNT_WORK_DESCRIPTION}
    >
      <Button
        label={copy.DIDNT_WORK_CTA}
        onPress={() => navigation.navigate(Routes.CreditBuilderCardPasscodeResetScreen)}
      />
    </SplashPage>
  );
}
