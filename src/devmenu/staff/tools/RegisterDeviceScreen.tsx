import { useState } from 'react';
import { Alert } from 'react-native';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { type RouteName, Routes, sideways } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectDeviceId, selectDevicePlatform } from '@/state/shared/selectors';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { InputField } from '@/ui/fields/InputField';
import { registerAdminDevice } from '../../pawGateActions';
import { selectIsLoadingPersona } from '../../pawGateSlice';
import { MenuCard, MenuPage } from '../MenuPage';
import { pawGateCopy as copy } from '../pawGateCopy';

declare module '@/navigation/routes' {
  interface RouteParams {
    /** Where it leads on to. */
    RegisterDeviceScreen: { redirectTo?: RouteName };
  }
}

/** Says whose device this is: the test people made on it are then theirs. */
export default function RegisterDeviceScreen({ navigation, route }: ScreenProps<'RegisterDeviceScreen'>) {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectIsLoadingPersona);
  const { deviceBrand, deviceModel } = useAppSelector(selectDevicePlatform);
  const deviceToken = useAppSelector(selectDeviceId);
  const [defaultName] = useState(() => [deviceBrand, deviceModel].filter(Boolean).join(' '));
  const [adminEmail, setAdminEmail] = useState<string>();
  const [name, setName] = useState(defaultName);
  const redirectTo = route.params?.redirectTo ?? Routes.TestingUsersScreen;

  const register = () => dispatch(registerAdminDevice.request({ adminEmail, name, deviceToken, redirectTo }));
  const skip = () =>
    Alert.alert(copy.REGISTER_ADMIN_DEVICE_SKIP_TITLE, copy.REGISTER_ADMIN_DEVICE_SKIP_MSG, [
      { text: copy.REGISTER_ADMIN_DEVICE_SKIP_CANCEL, style: 'cancel' },
      {
        text: copy.REGISTER_ADMIN_DEVICE_SKIP_PROCEED,
        onPress: () => navigation.navigate(Routes.PawGatePersonasListScreen, sideways),
      },
    ]);
  return (
    <MenuPage
      title={copy.REGISTER_DEVICE_TITLE}
      hasCloseButton
      footer={
        <>
          <Button
            label={copy.REGISTER_ADMIN_DEVICE_SUBMIT}
            isLoading={isLoading}
            disabled={isLoading || !(adminEmail || name)}
            onPress={register}
          />
          {redirectTo === Routes.PawGatePersonasListScreen && (
            <SecondaryButton label={copy.REGISTER_ADMIN_DEVICE_SKIP} onPress={skip} />
          )}
        </>
      }
    >
      <MenuCard title={copy.REGISTER_DEVICE_SUBTITLE}>
        <InputField
          label={copy.REGISTER_ADMIN_DEVICE_EMAIL_LABEL}
          placeholder="you@fenu.test"
          keyboardType="email-address"
          autoCorrect={false}
          onChangeText={setAdminEmail}
        />
        <InputField
          label={copy.REGISTER_ADMIN_DEVICE_NAME_LABEL}
          placeholder="Robin’s phone"
          defaultValue={defaultName}
          onChangeText={setName}
        />
      </MenuCard>
    </MenuPage>
  );
}
