/*
 * Shows the drawer that asks for confirmation before a log-out. The button calls the callback
 * passed in the route's parameters, and closing the drawer pops it off the navigator. Without a
 * callback nothing is drawn.
 */
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { navigatorPop } from '@/navigation/navigationService';
import { Button } from '@/ui/buttons/Button';
import { DrawerWrapper } from '@/ui/drawers/DrawerWrapper';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { SafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import copy from './logoutDrawerCopy';

declare module '@/navigation/routes' {
  interface RouteParams {
    /**
     * Optional, so the component has to cope with being opened without it.
     */
    LogoutDrawer: { onLogoutPress?: () => void };
  }
}

/** Asks once more. Logging out is the work of whoever opened the drawer, and restarts the app. */
export default function LogoutDrawer({ route }: ScreenProps<'LogoutDrawer'>) {
  const onLogoutPress = route.params?.onLogoutPress;
  // Has to stay above the early return: React needs the same hooks to run in the same order on
  // each render.
  useLeaveUnless(onLogoutPress);
  // From here on the callback is known to exist, so the button can take it directly.
  if (!onLogoutPress) return null;
  return (
    <DrawerWrapper maxHeight={350} onClose={navigatorPop}>
      <SafeArea edges={['bottom']} style={styles.content}>
        <Text centered weight={TextWeight.BOLD} size={TextSize.LARGE_TITLE}>
          {copy.HEADER}
        </Text>
        <Text weight={TextWeight.BOLD} size={TextSize.HEADLINE}>
          {copy.SUBHEADER}
        </Text>
        <Text size={TextSize.BODY} lineHeight={21}>
          {copy.CONTENT}
        </Text>
        <Button label={copy.CTA} onPress={onLogoutPress} />
      </SafeArea>
    </DrawerWrapper>
  );
}

const styles = StyleSheet.create({ content: { gap: Spacing.S } });
