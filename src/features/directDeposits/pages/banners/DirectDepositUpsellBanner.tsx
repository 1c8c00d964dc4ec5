/*
 * Advertises direct deposit in the shared DirectDepositBanner. The title is built once, when the
 * module loads, around the cash advance constant; the press is left to the page.
 */
import { DD_CASH_ADVANCE_TEMPTATION } from '@/features/directDeposits/state/directDepositConstants';
import { directDepositsCopy } from '@/features/directDeposits/state/directDepositsCopy';
import { DirectDepositBanner } from './DirectDepositBanner';

const { TITLE, DESCRIPTION } = directDepositsCopy.BANNER_SMALL_UPSELL;

const DirectDepositUpsellBanner = ({ onPress }: { onPress: () => void }) => (
  <DirectDepositBanner
    title={TITLE(DD_CASH_ADVANCE_TEMPTATION)}
    message={DESCRIPTION}
    extra={{ version: 'Upsell' }}
    onPress={onPress}
  />
);
export default DirectDepositUpsellBanner;
