/*
 * Shows the card with the legal pages and, for some users, the switch that masks amounts of money.
 * The pages open through the webview hook, while the switch writes to the shared state, from which
 * its own position is read back.
 */
import { FeatureFlag } from '@/config/features';
import { externalLinks, externalURL } from '@/notices/externalLinks';
import { useOnWebviewLinkPress } from '@/notices/useOnWebviewLinkPress';
import { useIsInFeatureFlag } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { setIsCurrencyMasked } from '@/state/shared/actions';
import { selectIsCurrencyMasked } from '@/state/shared/selectors';
import { Toggler } from '@/ui/choices/Toggler';
import { Spacing } from '@/ui/tokens/spacing';
import { sharedStrings } from '@/utils/copy';
import { ProfileLink } from './ProfileLink';
import { profileCopy } from './profileCopy';
import { SettingsCard } from './SettingsCard';

export function Links() {
  const dispatch = useAppDispatch();
  const openPage = useOnWebviewLinkPress();
  const canMask = useIsInFeatureFlag(FeatureFlag.MASK_CURRENCY);
  // A value not yet set counts as unmasked, so the switch has a definite position and a press
  // turns it into true.
  const isMasked = Boolean(useAppSelector(selectIsCurrencyMasked));
  // Without the feature flag the switch is there only while the mask is on: turning it off makes
  // the row itself disappear.
  return (
    <SettingsCard header={profileCopy.LINKS}>
      <ProfileLink label={profileCopy.TERMS_LABEL} onPress={openPage(externalLinks(externalURL.TERMS))} />
      <ProfileLink label={profileCopy.PRIVACY_LABEL} onPress={openPage(externalLinks(externalURL.PRIVACY))} />
      {/* Whoever has masked their money can always bring it back. */}
      {(canMask || isMasked) && (
        <Toggler
          label={sharedStrings.MASK_CURRENCY}
          value={isMasked}
          onValueChange={() => dispatch(setIsCurrencyMasked(!isMasked))}
          style={{ borderWidth: 0, minHeight: 64, paddingHorizontal: Spacing.S }}
        />
      )}
    </SettingsCard>
  );
}
