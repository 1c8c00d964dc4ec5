/*
 * Lets the user correct the address and sends it to the store as part of the whole user record.
 * The field shows the stored address until something is typed, and every render checks the current
 * value against the schema, which also decides whether the button is enabled. Messages from that
 * check and from the backend are merged by field name into one object for the field. Progress and
 * backend errors come back through selectors, not from the dispatch.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AddressField } from '@/features/profile/addresses/AddressField';
import { addressSchema } from '@/features/profile/kyc/schemas';
import { toErrorText } from '@/features/profile/user/details/fieldErrors';
import { type UserDetailsUpdateFlow, updateUserDetails } from '@/features/profile/user/userDetailsUpdate';
import {
  selectIsUpdatingUserDetails,
  selectUpdatingUserErrors,
  selectUserData,
} from '@/features/profile/user/userSlice';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { Snackbars } from '@/notices/Snackbars';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { BottomDrawer } from '@/ui/drawers/BottomDrawer';
import { BackNavButton } from '@/ui/templates/NavButtons';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { Spacing } from '@/ui/tokens/spacing';
import { requestCopy } from '../requestCopy';

/**
 * Adds this drawer's parameters to the shared route types by declaration merging. `flow` is
 * optional, so the drawer can open without it.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    SalaryAdvanceUpdateAddressDrawer: { flow?: UserDetailsUpdateFlow };
  }
}

const copy = requestCopy[Routes.SalaryAdvanceUpdateAddressDrawer];

/** The address to which a card belongs. Once it is saved, the drawer goes. */
export default function SalaryAdvanceUpdateAddressDrawer({
  route,
}: ScreenProps<'SalaryAdvanceUpdateAddressDrawer'>) {
  const dispatch = useAppDispatch();
  const userData = useAppSelector(selectUserData);
  const isUpdating = useAppSelector(selectIsUpdatingUserDetails);
  const serverErrors = useAppSelector(selectUpdatingUserErrors);
  // Undefined means nothing has been typed yet, so a stored address that arrives or changes after
  // mount still shows through.
  const [typed, setAddress] = useState<typeof userData.address>();
  const address = typed ?? userData.address;
  // Starts as the address shown on opening, so errors already in the store appear at once.
  const [refusedAddress, setRefusedAddress] = useState(address);

  const check = addressSchema.safeParse({ address });
  // Keeps the last step of each path as the field name. A passing check has no error and gives an
  // empty list. These entries are spread after the backend's, so for the same field the schema's
  // message wins.
  const broken = check.error?.issues.map(({ path, message }) => [path.at(-1), message]) ?? [];
  // What the backend has said of an address holds until it is changed.
  const refused =
    address === refusedAddress
      ? serverErrors.map(error => [error.fieldName.replace(/^address\./, ''), toErrorText(error)])
      : [];
  const confirm = () => {
    // Marks the address being sent as the one the coming errors are about. Without it, errors for
    // an edited address would stay hidden, since it would differ from the marked one.
    setRefusedAddress(address);
    const flow = route.params?.flow;
    // The stored record is sent whole, with only the address replaced.
    dispatch(updateUserDetails.request({ userData: { ...userData, address }, flow }));
  };
  return (
    <BottomDrawer
      enableHandle={false}
      header={
        <View style={styles.header}>
          <BackNavButton isVisible />
          <Header uppercase weight={HeaderWeight.BOLD} size={TextSize.SMALL_TITLE} style={styles.title}>
            {copy.HEADER}
          </Header>
        </View>
      }
      footer={
        <Snackbars>
          <Button
            label={copy.PRIMARY_BUTTON}
            disabled={!check.success}
            isLoading={isUpdating}
            onPress={confirm}
          />
        </Snackbars>
      }
    >
      <Text weight={TextWeight.SEMIBOLD} size={TextSize.BODY} lineHeight={24} style={styles.text}>
        {copy.SUBHEADER}
      </Text>
      <AddressField
        address={address}
        onAddressChange={setAddress}
        errors={{ address: Object.fromEntries([...refused, ...broken]) }}
      />
    </BottomDrawer>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  title: { flex: 1 },
  text: { marginBottom: Spacing.M },
});
