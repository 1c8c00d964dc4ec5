/*
 * Supplies the headers of the saving hub for a wallet that is not known yet, for none and for an
 * existing one. The latter two also have a fixed form, a pressable row that hands its press to the
 * parent. The header for the unknown case requests the wallets itself, while those with a wallet
 * read the balance from the store and therefore agree on the amount.
 */
import { StyleSheet, View } from 'react-native';
import { savingsCopy } from '@/features/saving/savings/savingsCopy';
import { useFetch } from '@/state/fetches';
import { useAppSelector } from '@/state/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';
import { scaleWidth } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { WalletAmount } from '../WalletAmount';
import { getWallets, selectWalletBalance } from '../walletSlice';
import { LinkedBankDisconnectedBanner, WalletControls } from './WalletControls';

const Title = ({ children, size = 22 }: { children: string; size?: number }) => (
  <Header uppercase size={size} weight={HeaderWeight.BOLD} color={rebrandColors.white}>
    {children}
  </Header>
);

const Line = ({ children }: { children: string }) => (
  <Header uppercase centered size={64} lineHeight={68} weight={HeaderWeight.BOLD} color={rebrandColors.green}>
    {children}
  </Header>
);

/** Until it is known whether there is a wallet. The page says so if that can't be had. */
export function UnknownHubHeader() {
  // Only 'loading' counts as busy. When the fetch fails, the spinner and the busy mark go away
  // together and the title stays.
  const isLoading = useFetch([getWallets.request()]).state === 'loading';
  return (
    <View aria-busy={isLoading} style={styles.header}>
      <Title>{savingsCopy.TITLE}</Title>
      {isLoading && <LoadingSpinner style={styles.spinner} />}
    </View>
  );
}

export const NoWalletHubHeader = () => (
  <View style={styles.header}>
    <Title>{savingsCopy.TITLE}</Title>
    <Line>{savingsCopy.LINE_1}</Line>
    <Line>{savingsCopy.LINE_2}</Line>
  </View>
);

type FixedProps = { onPress: () => void };

export const NoWalletFixedHeader = ({ onPress }: FixedProps) => (
  <Touchable accessibilityRole="button" onPress={onPress} style={styles.fixed}>
    <Title>{savingsCopy.TITLE}</Title>
  </Touchable>
);

/**
 * The banner renders nothing while the account is linked. This header centres its children instead
 * of stretching them, which is why the banner has to bring its own width.
 */
export function WalletHubHeader() {
  const balance = useAppSelector(selectWalletBalance);
  return (
    <View style={styles.header}>
      <Title size={scaleWidth(18, 22)}>{savingsCopy.TOTAL_SAVE_BALANCE}</Title>
      <WalletAmount amount={balance} size={64} />
      <WalletControls />
      <LinkedBankDisconnectedBanner />
    </View>
  );
}

export function WalletFixedHeader({ onPress }: FixedProps) {
  const balance = useAppSelector(selectWalletBalance);
  // Title and amount share one size, so that they match within the row.
  const size = scaleWidth(17, 22);
  return (
    <Touchable accessibilityRole="button" onPress={onPress} style={styles.fixed}>
      <Title size={size}>{savingsCopy.TOTAL_SAVE_BALANCE}</Title>
      <WalletAmount amount={balance} size={size} />
    </Touchable>
  );
}

/**
 * `space-between` pushes the amount to the far side of the title; a title that stands alone, as
 * without a wallet, stays at the start.
 */
const styles = StyleSheet.create({
  spinner: { width: 100, height: 100, marginTop: Spacing.S },
  header: { alignItems: 'center' },
  fixed: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacing.S,
    paddingBottom: Spacing.XXS,
  },
});
