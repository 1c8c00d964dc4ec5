import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { type ScreenProps, useProfiledDispatchedNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { InputField } from '@/ui/fields/InputField';
import { ListItem } from '@/ui/lists/ListItem';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { useOnChange } from '@/utils/hooks';
import { getTestingUsers, signInAsTestingUser } from '../../pawGateActions';
import type { TestingUser } from '../../pawGateRecords';
import { selectAdminUserEmail, selectIsLoadingPersona, selectTestingUsers } from '../../pawGateSlice';
import { MenuCard, MenuPage } from '../MenuPage';
import { pawGateCopy as copy } from '../pawGateCopy';
import { RadioRow } from '../RadioRow';
import { filterTestingUsers, truncateName } from './filters';

const source = Routes.TestingUsersScreen;

/** Signs in as somebody whom the admin has made before. */
export default function TestingUsersScreen({ navigation }: ScreenProps<typeof source>) {
  const dispatch = useAppDispatch();
  const measure = useProfiledDispatchedNavigation(source);
  const isLoading = useAppSelector(selectIsLoadingPersona);
  const adminEmail = useAppSelector(selectAdminUserEmail);
  const users = useAppSelector(selectTestingUsers);
  const [term, setTerm] = useState('');
  const [chosen, setChosen] = useState<TestingUser>();

  // Another admin may have been registered on the page that "Change" opens.
  useOnChange(() => {
    dispatch(getTestingUsers.request({ email: adminEmail }));
  }, [adminEmail]);

  const signIn = () => {
    if (!chosen) return;
    measure();
    dispatch(signInAsTestingUser({ email: chosen.email, userId: chosen.id }));
  };
  return (
    <MenuPage
      title={copy.TESTING_USERS_SCREEN_TITLE}
      footer={
        <Button
          label={copy.TESTING_USER_SIGN_IN}
          isLoading={isLoading}
          disabled={isLoading || !chosen}
          onPress={signIn}
        />
      }
    >
      <MenuCard>
        <ListItem
          containerStyles={styles.admin}
          Left={
            <>
              <Text size={TextSize.HEADLINE} weight={TextWeight.BOLD}>
                {copy.REGISTERED_TO}
              </Text>
              <Text numberOfLines={2}>{adminEmail}</Text>
            </>
          }
          Right={
            <Touchable
              accessibilityRole="button"
              reach={12}
              onPress={() => navigation.navigate(Routes.RegisterDeviceScreen, sideways)}
            >
              <Text weight={TextWeight.SEMIBOLD} color={colorRoles.content.accent}>
                Change
              </Text>
            </Touchable>
          }
        />
        <InputField
          label="Filter"
          placeholder={copy.TESTING_USER_INPUT_PLACEHOLDER}
          autoCorrect={false}
          onChangeText={setTerm}
        />
        {filterTestingUsers(users, term).map(user => (
          <RadioRow
            key={user.id}
            label={truncateName(user.name)}
            subLabel={user.id}
            isChecked={user.id === chosen?.id}
            onPress={() => setChosen(user)}
          />
        ))}
      </MenuCard>
    </MenuPage>
  );
}

const styles = StyleSheet.create({ admin: { padding: 0 } });
