import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Spacing } from '@/ui/tokens/spacing';
import { ProfileContents } from './ProfileContents';
import { profileCopy } from './profileCopy';

/** Who the user is to Fenu, and all that they can settle. */
export default function ProfileSettingsModal() {
  return (
    <ScreenTemplate
      hasCloseButton
      headerContainsSensitiveInformation
      title={profileCopy.TITLE.toUpperCase()}
      contentContainerStyle={{ padding: Spacing.S, paddingBottom: Spacing.XL, gap: Spacing.S }}
    >
      <ProfileContents />
    </ScreenTemplate>
  );
}
