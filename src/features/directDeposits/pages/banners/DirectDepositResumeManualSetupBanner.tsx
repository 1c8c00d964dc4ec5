/*
 * Offers to take up a manual set-up again, with fixed words in the shared DirectDepositBanner; the
 * version in extra tells it apart in the log.
 */
import { directDepositsCopy } from '@/features/directDeposits/state/directDepositsCopy';
import { DirectDepositBanner } from './DirectDepositBanner';

const { TITLE, DESCRIPTION } = directDepositsCopy.BANNER_SMALL_RESUME_UPSELL;

const DirectDepositResumeManualSetupBanner = ({ onPress }: { onPress: () => void }) => (
  <DirectDepositBanner
    title={TITLE}
    message={DESCRIPTION}
    extra={{ version: 'ResumeManualSetup' }}
    onPress={onPress}
  />
);
export default DirectDepositResumeManualSetupBanner;
