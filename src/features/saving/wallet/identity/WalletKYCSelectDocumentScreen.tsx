/*
 * Lists the kinds of identity document and opens the tips once one is pressed. The choice isn't
 * passed along the route but put in the store, where the camera screen reads it for its subtitle.
 * The rows are built from DwollaKycDocumentTypeNames, so a new kind is added there and needs no
 * change here.
 */
import { StyleSheet, View } from 'react-native';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { FormPage } from '../setUp/FormPage';
import { walletCopy } from '../walletCopy';
import { type DwollaKycDocumentType, DwollaKycDocumentTypeNames } from '../walletEnums';
import { setSelectedDwollaKycDocumentType } from '../walletSlice';

const copy = walletCopy.WalletKYCSelectDocumentScreen;

/** Which document is the photo going to be of? */
export default function WalletKYCSelectDocumentScreen() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const select = (type: DwollaKycDocumentType) => {
    // Stored before navigating; a dispatch is synchronous, so the screens that follow can find the
    // type on their first render.
    dispatch(setSelectedDwollaKycDocumentType(type));
    // Here sideways makes up all the parameters, while the camera screen spreads it in beside its
    // picture data.
    navigation.navigate(Routes.WalletKYCTipsScreen, sideways);
  };
  // Each type is the key of its row and so may occur only once in the list. The picture is the
  // same for every kind, which leaves the name to tell the rows apart.
  return (
    <FormPage hasCloseButton heading={copy.HEADER} subheading={copy.SUBHEADER}>
      <Header size={22} weight={HeaderWeight.BOLD} style={styles.heading}>
        {copy.SELECT}
      </Header>
      {DwollaKycDocumentTypeNames.map(({ type, name }) => (
        <Touchable key={type} accessibilityRole="button" onPress={() => select(type)} style={styles.row}>
          <View style={styles.picture}>
            <Image name={ImageName.UMBRELLA} width={25} height={25} />
          </View>
          <Text size={15} style={styles.name}>
            {name}
          </Text>
          <SVGComponent name={SVGName.CHEVRON} width={12} height={18} strokeWidth={1} />
        </Touchable>
      ))}
    </FormPage>
  );
}

/**
 * The name takes all the width that is left, which keeps the chevron at the right edge whatever
 * the length of the name. The picture of 25 is centred in a box of 40, with 7.5 free on each side.
 */
const styles = StyleSheet.create({
  heading: { marginBottom: Spacing.XS },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S, paddingVertical: Spacing.S },
  picture: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: rebrandColors.greenTint2,
  },
  name: { flex: 1 },
});
