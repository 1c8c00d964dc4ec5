/*
 * Tells a camera screen whether it may use the camera, and offers the way to the settings.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { AppStateEventTypes } from '@/config/enumerations';
import { type CameraPermission, type CameraSide, camera } from '@/platform/camera';
import { useAppSelector } from '@/state/hooks';
import { selectAppState } from '@/state/shared/selectors';
import { useOnChange } from '@/utils/hooks';
import { quietly } from '@/utils/quietly';

/** Asked for until the user agrees: whenever the screen is opened or returned to. */
export function useCameraAccess(side: CameraSide) {
  const [permission, setPermission] = useState<CameraPermission>();
  const isFocused = useIsFocused();
  const isAppActive = useAppSelector(selectAppState) === AppStateEventTypes.ACTIVE;
  // A rejected request counts as 'unavailable', so permission is undefined only until the first
  // answer.
  const ask = () => camera.requestPermission(side).then(setPermission, () => setPermission('unavailable'));
  useOnChange(() => {
    // A changed answer other than 'authorized' leads to one more request; the same answer again
    // changes nothing, and the asking stops.
    if (isFocused && isAppActive && permission !== 'authorized') ask();
  }, [isFocused, isAppActive, permission]);
  return { permission, isFocused, openSettings: () => quietly(() => camera.openSettings().then(ask)) };
}
