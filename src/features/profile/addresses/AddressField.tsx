/*
 * Edits an address in one of two views: a search box, or a field for each part. It starts with the
 * fields if the address already has a value and with the search if not, until the user's own
 * action settles it. A found address and a typed letter both go through change, which merges them
 * into the newest address and hands the whole to the parent.
 */
import { useRef, useState } from 'react';
import { type TextInput, View } from 'react-native';
import { interactionsApi } from '@/analytics/interactionsApi';
import type { UserData } from '@/features/profile/user/userData';
import { InputField } from '@/ui/fields/InputField';
import { AddressSearch } from './AddressSearch';
import { addressFieldCopy as copy } from './addressFieldCopy';
import { addressHasValues } from './addressSuggestions';

type Address = UserData['address'];

/** Each by the names under which a complaint about it may come. */
type AddressErrors = Partial<
  Record<'line1' | 'line2' | 'city' | 'usState' | 'state' | 'postcode' | 'zip', string>
>;

type Props = {
  address: Address;
  /** Takes the whole new address after each change. */
  onAddressChange: (address: Address) => void;
  errors?: { address?: AddressErrors };
  testID?: string;
  isDisabled?: boolean;
};

/**
 * The order is that of the page and of the jump from field to field on submit. errorNames are
 * tried from left to right and the first message found is shown, so for the state "usState" beats
 * "state". zip has to stay last: it carries the "done" key and is left out when the form is
 * disabled.
 */
const fields = [
  {
    part: 'line1',
    errorNames: ['line1'],
    label: copy.LINE_1_LABEL,
    placeholder: copy.LINE_1_PLACEHOLDER,
    textContentType: 'streetAddressLine1',
    event: 'line_1_focus',
  },
  {
    part: 'line2',
    errorNames: ['line2'],
    label: copy.LINE_2_LABEL,
    placeholder: copy.LINE_2_PLACEHOLDER,
    textContentType: 'streetAddressLine2',
    event: 'line_2_focus',
  },
  {
    part: 'city',
    errorNames: ['city'],
    label: copy.CITY_LABEL,
    placeholder: copy.CITY_PLACEHOLDER,
    textContentType: 'addressCity',
    event: 'city_focus',
  },
  {
    part: 'state',
    errorNames: ['usState', 'state'],
    label: copy.STATE_LABEL,
    placeholder: copy.STATE_PLACEHOLDER,
    textContentType: 'addressState',
    event: 'state_focus',
  },
  {
    part: 'zip',
    errorNames: ['postcode', 'zip'],
    label: copy.ZIP_LABEL,
    placeholder: copy.ZIP_PLACEHOLDER,
    textContentType: 'postalCode',
    event: 'zip_focus',
  },
] as const;

/** An American address: found by its first letters, or typed part by part. It is the caller's to keep. */
export function AddressField({ address, onAddressChange, errors, testID, isDisabled }: Props) {
  // Stays undefined until the user toggles or changes something; until then the view follows the
  // address.
  const [isManualByChoice, setIsManual] = useState<boolean>();
  // What is known of the user may come after the page.
  const isManual = isManualByChoice ?? addressHasValues(address);
  // Autofill changes several parts between two draws: each must find those before it.
  const latest = useRef(address);
  const inputs = useRef<(TextInput | null)[]>([]);
  // Each draw starts again from the parent's address, so a parent that turns down a change also
  // undoes it here.
  latest.current = address;
  // If autofill sends city and then zip before a new draw, the second call still finds the city in
  // latest. A search result has no line2, so the merge keeps the one already typed.
  const change = (parts: Partial<Address>) => {
    latest.current = { ...latest.current, ...parts };
    onAddressChange(latest.current);
    // Without this, deleting the last letter of the only filled part would empty the address and
    // swap the fields for the search in the middle of typing.
    setIsManual(true);
  };
  const toggle = () => {
    interactionsApi.logInteraction('address_manual_toggle', {});
    // Turns round what is shown, not the stored choice, which may still be undefined. The address
    // itself is left as it was.
    setIsManual(!isManual);
  };

  if (!isManual) {
    return (
      <AddressSearch testID={testID} isDisabled={isDisabled} onEnterManually={toggle} onFound={change} />
    );
  }
  return (
    <View testID={testID}>
      {fields
        .filter(({ part }) => !isDisabled || part !== 'zip')
        .map(({ part, errorNames, event, ...look }, index) => (
          <InputField
            key={part}
            {...look}
            includeBottomSpacing
            setRef={input => {
              inputs.current[index] = input;
            }}
            onSubmit={() => inputs.current[index + 1]?.focus()}
            value={address[part] ?? ''}
            onChangeText={text => change({ [part]: text })}
            onFocus={() => interactionsApi.logInteraction(event, {})}
            errorMessage={errorNames.map(name => errors?.address?.[name]).find(Boolean)}
            editable={!isDisabled}
            isDisabled={isDisabled}
            {...(part === 'zip' && {
              returnKeyType: 'done',
              secondaryActionButtonText: copy.TRY_AGAIN,
              onSecondaryActionPress: toggle,
            })}
          />
        ))}
    </View>
  );
}
