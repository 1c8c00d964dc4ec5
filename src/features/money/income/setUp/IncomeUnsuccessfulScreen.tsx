/*
 * Tells the user, in white on navy with skulls scattered behind, that setting up the income
 * failed. The one button leads back to the income intro with the `sideways` options, so that the
 * user can start over.
 */
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { PrimaryInvertedButton } from '@/ui/buttons/Button';
import { screenPictures } from '@/ui/pictures/generated/pictureTable';
import { IconArrangement } from '@/ui/pictures/IconArrangement';
import { Image } from '@/ui/pictures/Image';
import { rebrandColors } from '@/ui/tokens/colors';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';
import { incomeCopy } from '../incomeCopy';
import { IncomeStage } from '../incomeEnums';
import { BigWordsPage } from './BigWordsPage';

const copy = incomeCopy[IncomeStage.INCOME_UNSUCCESS];

/**
 * Each skull is placed by one vertical and one horizontal edge. Negative offsets push it partly
 * out of sight: at `left: -107`, 73 of its 180 points remain.
 */
const skullPositions = [
  { top: scaleHeight(-110, -100), left: 10 },
  { top: scaleHeight(60, 150), right: -60 },
  { bottom: scaleHeight(260, 320), left: -107 },
  { bottom: scaleHeight(80, 200), left: 100 },
];

/**
 * Defined outside the screen, so that it stays the same component type from render to render and
 * is not mounted anew.
 */
const Skulls = () => (
  <Image source={screenPictures.darkSkulls} width={180} height={180} resizeMode="contain" />
);

/** The income could not be made. */
export default function IncomeUnsuccessfulScreen() {
  const navigation = useStackNavigation();
  return (
    <BigWordsPage
      backgroundColor={rebrandColors.naughtyNavy}
      color={rebrandColors.white}
      header={copy.HEADER}
      FixedFooter={
        <PrimaryInvertedButton
          label={copy.UNSUCCESS_BUTTON}
          onPress={() => navigation.navigate(Routes.IncomeIntroScreenNew, sideways)}
        />
      }
    >
      <IconArrangement Icon={Skulls} iconPositions={skullPositions} />
    </BigWordsPage>
  );
}
