/*
 * Puts the form for the user's details into a page with back and close buttons. It is a default
 * export because the feature table imports it lazily.
 */
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Spacing } from '@/ui/tokens/spacing';
import { profileCopy } from '../profile/profileCopy';
import { EditUserDetails } from './EditUserDetails';

export default function EditUserScreen() {
  return (
    <ScreenTemplate
      hasBackButton
      hasCloseButton
      title={profileCopy.PROFILE_LABEL}
      contentContainerStyle={{ padding: Spacing.S, paddingBottom: Spacing.XL }}
    >
      <EditUserDetails />
    </ScreenTemplate>
  );
}
