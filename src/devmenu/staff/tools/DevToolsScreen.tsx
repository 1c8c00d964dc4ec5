import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Toggler } from '@/ui/choices/Toggler';
import { setPersistLaunchpadFilterTerm, setShowDevQuickLinks } from '../../pawGateActions';
import { selectPersistLaunchpadFilterTerm, selectShowDevQuickLinks } from '../../pawGateSlice';
import { MenuCard, MenuPage } from '../MenuPage';
import { pawGateCopy as copy } from '../pawGateCopy';

export default function DevToolsScreen() {
  const dispatch = useAppDispatch();
  return (
    <MenuPage title={copy.DEV_TOOLS_SCREEN_TITLE}>
      <MenuCard title={copy.DEV_TOOLS_DESCRIPTION}>
        <Toggler
          label={copy.DEV_QUICK_LINKS_TOGGLE}
          value={useAppSelector(selectShowDevQuickLinks)}
          onValueChange={isOn => dispatch(setShowDevQuickLinks(isOn))}
        />
        <Toggler
          label={copy.DEV_PERSIST_LAUNCHPAD_FILTER_TERM}
          value={useAppSelector(selectPersistLaunchpadFilterTerm)}
          onValueChange={isOn => dispatch(setPersistLaunchpadFilterTerm(isOn))}
        />
      </MenuCard>
    </MenuPage>
  );
}
