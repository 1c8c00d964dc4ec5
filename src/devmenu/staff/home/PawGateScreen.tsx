/*
 * Shows the tools as cards, in two lists with the card for the session's recording between them. A
 * tap goes through open, which decides between the tool and the registration of an admin. While an
 * admin is known, the testing users are requested here, ahead of the pages that use them.
 */
import { useEffect, useState } from 'react';
import { getSessionUrl } from '@/analytics/sessionRecording';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { clipboard } from '@/platform/clipboard';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useOnChange, useOnOpen } from '@/utils/hooks';
import { quietly } from '@/utils/quietly';
import { getTestingUsers } from '../../pawGateActions';
import { selectAdminUserEmail } from '../../pawGateSlice';
import { MenuPage } from '../MenuPage';
import { pawGateCopy as copy } from '../pawGateCopy';
import { ToolCard } from './ToolCard';
import { type Tool, toolsAfterRecording, toolsBeforeRecording } from './tools';

/** What staff try the app with. */
export default function PawGateScreen() {
  const dispatch = useAppDispatch();
  const { navigate } = useStackNavigation();
  const adminEmail = useAppSelector(selectAdminUserEmail);

  // The pages behind the cards show them, and offer more to some roles.
  useOnChange(() => {
    if (adminEmail) dispatch(getTestingUsers.request({ email: adminEmail }));
  }, [adminEmail]);

  // Without an admin, a tool that needs one leads to the registration instead, with the wanted
  // route passed along as redirectTo. The other tools open directly.
  const open = ({ route, needsAdmin }: Tool) =>
    needsAdmin && !adminEmail
      ? navigate(Routes.RegisterDeviceScreen, { redirectTo: route, ...sideways })
      : navigate(route, sideways);
  const toCard = (tool: Tool) => <ToolCard key={tool.route} {...tool} onPress={() => open(tool)} />;
  return (
    <MenuPage title={copy.TITLE} hasBackButton={false} hasCloseButton>
      {toolsBeforeRecording.map(toCard)}
      <Recording />
      {toolsAfterRecording.map(toCard)}
    </MenuPage>
  );
}

/** Copies the address at which this session can be watched. */
function Recording() {
  // Empty until the address arrives. Until then the card says that there is none, and a tap does
  // nothing.
  const [url, setUrl] = useState('');
  const [isCopied, setIsCopied] = useState(false);
  // The void drops the promise, so the callback returns nothing to the hook.
  useOnOpen(() => void getSessionUrl().then(setUrl));
  useEffect(() => {
    if (!isCopied) return;
    // Brings the usual picture back after a while; the cleanup stops the timer if the card goes
    // away first. A second tap in the meantime doesn't prolong it, because isCopied is already
    // true and the effect doesn't run again.
    const timer = setTimeout(() => setIsCopied(false), AnimationDurations.second);
    return () => clearTimeout(timer);
  }, [isCopied]);

  const copyUrl = () => {
    if (!url) return;
    quietly(() => clipboard.write(url));
    setIsCopied(true);
  };
  return (
    <ToolCard
      title={copy.RECORDING}
      description={url ? copy.RECORDING_SESSION : copy.RECORDING_SESSION_NA}
      image={isCopied ? ImageName.OK_HAND_PINK : ImageName.ZOMBIE_HAND_POINTER}
      onPress={copyUrl}
    />
  );
}
