/*
 * Fills the space of an empty transaction list. For accounts other than the credit-builder card it
 * is one plain sentence. For that card it is either an invitation to add the card to the phone's
 * wallet or, where that can't be done, a hint to start spending. The store decides between them,
 * and the three looks share one centred block.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { creditBuilderCardGetNativeWalletStatus } from '@/features/card/state/cardActions';
import {
  selectCanUseAddToWalletFeature,
  selectCreditBuilderCardAddedToNativeWallet,
  selectDeviceHasNativeWallet,
  selectIsLoadingDeviceHasNativeWallet,
  selectIsLoadingGetNativeWalletStatus,
  selectIsViewingCreditBuilderCard,
} from '@/features/card/state/cardSelectors';
import { platformUtils } from '@/state/deviceInformation';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { RootState } from '@/state/rootState';
import { Touchable } from '@/ui/buttons/Touchable';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { transactionsDrilldownCopy as copy } from '../copy/transactionsCopy';

type Props = { onAddToWalletPress?: () => void };

/**
 * Four conditions must hold together: iOS, the feature open to the user, a wallet on the device
 * and the card not in it yet. Boolean makes a missing answer about the wallet count as no.
 */
const selectCanAddToWallet = (state: RootState) =>
  platformUtils.isIOS() &&
  selectCanUseAddToWalletFeature(state) &&
  Boolean(selectDeviceHasNativeWallet(state)) &&
  !selectCreditBuilderCardAddedToNativeWallet(state);

/** What stands where an account's transactions will: for the credit-builder card, how to have some. */
export function TransactionsEmptyState({ onAddToWalletPress }: Props) {
  const isViewingCard = useAppSelector(selectIsViewingCreditBuilderCard);
  const canAddToWallet = useAppSelector(selectCanAddToWallet);
  if (!isViewingCard) return <Block>{copy.NO_TRANSACTIONS_TO_SHOW}</Block>;
  if (canAddToWallet) return <AddToWallet onPress={onAddToWalletPress} />;
  return (
    <Block picture={<Image name={ImageName.FLOATING_CARD} width={46} height={48} />}>
      {copy.NO_TRANSACTIONS_CBC}
    </Block>
  );
}

/**
 * Either of two requests under way turns the picture into a spinner and disables the link, so a
 * second press can't send the request again meanwhile.
 */
function AddToWallet({ onPress }: { onPress?: () => void }) {
  const dispatch = useAppDispatch();
  const isChecking = useAppSelector(selectIsLoadingDeviceHasNativeWallet);
  const isAsking = useAppSelector(selectIsLoadingGetNativeWalletStatus);
  const isLoading = isChecking || isAsking;
  // The caller's callback is optional and runs first, then the wallet status is asked for. What
  // follows from the answer is not handled in this component.
  const add = () => {
    onPress?.();
    dispatch(creditBuilderCardGetNativeWalletStatus.request());
  };
  return (
    <Block
      picture={
        isLoading ? (
          <LoadingSpinner style={styles.wallet} />
        ) : (
          <Image name={ImageName.NATIVE_WALLET} width={46} height={54} />
        )
      }
      link={
        <Touchable accessibilityRole="link" reach={12} disabled={isLoading} onPress={add}>
          <Text centered color={isLoading ? rebrandColors.grey : rebrandColors.blue}>
            {copy.ADD_TO_MOBILE_WALLET_LINK}
          </Text>
        </Touchable>
      }
    >
      {copy.ADD_TO_MOBILE_WALLET}
    </Block>
  );
}

type BlockProps = { picture?: ReactNode; link?: ReactNode; children: string };

/**
 * The link stands above the text because the two read as one sentence: "Add your card to your
 * mobile wallet", "to start spending".
 */
const Block = ({ picture, link, children }: BlockProps) => (
  <View style={styles.block}>
    {picture}
    <View>
      {link}
      <Text centered color={rebrandColors.grey}>
        {children}
      </Text>
    </View>
  </View>
);

/**
 * The spinner has the 46 by 54 of the wallet picture it replaces, so nothing below it moves when
 * loading starts or ends.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: Spacing.XS, paddingVertical: Spacing.S },
  wallet: { width: 46, height: 54 },
});
