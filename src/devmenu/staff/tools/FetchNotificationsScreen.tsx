import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { Toggler } from '@/ui/choices/Toggler';
import { InputField } from '@/ui/fields/InputField';
import { useOnOpen } from '@/utils/hooks';
import {
  applyNotificationForTesting,
  getNotificationsForTesting,
  toggleGetNotificationsForTesting,
} from '../../pawGateActions';
import type { TestingNotification } from '../../pawGateRecords';
import {
  selectIsLoadingPersona,
  selectNotificationsForTesting,
  selectShouldGetNotificationsForTesting,
} from '../../pawGateSlice';
import { MenuCard, MenuPage } from '../MenuPage';
import { pawGateCopy as copy } from '../pawGateCopy';
import { RadioRow } from '../RadioRow';
import { filterNotifications, truncateName } from './filters';

/** Lets a push arrive once more, where none does by itself. */
export default function FetchNotificationsScreen() {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectIsLoadingPersona);
  const isAutomatic = useAppSelector(selectShouldGetNotificationsForTesting);
  const notifications = useAppSelector(selectNotificationsForTesting);
  const [term, setTerm] = useState('');
  const [chosen, setChosen] = useState<TestingNotification>();
  useOnOpen(() => void dispatch(getNotificationsForTesting.request({ autoApplyNotifications: false })));

  return (
    <MenuPage
      title={copy.FETCH_NOTIFICATIONS_SCREEN_TITLE}
      footer={
        <Button
          label={copy.FETCH_NOTIFICATIONS_APPLY}
          isLoading={isLoading}
          disabled={isLoading || !chosen}
          onPress={() => chosen && dispatch(applyNotificationForTesting({ selectedNotification: chosen }))}
        />
      }
    >
      <MenuCard>
        <Toggler
          label={copy.FETCH_NOTIFICATIONS_TOGGLE}
          value={isAutomatic}
          onValueChange={isOn => dispatch(toggleGetNotificationsForTesting(isOn))}
        />
        <InputField
          label={copy.FETCH_NOTIFICATIONS_FILTER}
          placeholder={copy.FETCH_NOTIFICATIONS_INPUT_PLACEHOLDER}
          autoCorrect={false}
          onChangeText={setTerm}
        />
        {filterNotifications(notifications, term).map(notification => (
          <RadioRow
            key={notification.id}
            label={truncateName(notification.key, true)}
            subLabel={notification.createdAt}
            isChecked={notification.id === chosen?.id}
            onPress={() => setChosen(notification)}
          />
        ))}
      </MenuCard>
    </MenuPage>
  );
}
