/*
 * Shows the form parts in a gallery, with sample data and in several states. The values live in
 * this component, and the complaints are worked out from them on each render, so they come and go
 * as somebody types. A minimal navigation context surrounds the examples for the parts that ask
 * about the page's focus.
 */
import { NavigationContext } from '@react-navigation/native';
import { useState } from 'react';
import { AddressField } from '@/features/profile/addresses/AddressField';
import { Example } from '@/ui/gallery/Example';
import { Text } from '@/ui/text/Text';
import type { UserData } from '../../user/userData';
import { AboutYouForm } from '../AboutYouForm';
import { SSNInput } from '../SSNInput';

/**
 * The email has no dot, so its complaint shows from the start and goes once a dot is typed.
 */
const someone = {
  firstName: 'Ada',
  lastName: 'Lovelace',
  dateOfBirth: '1990-12-10',
  email: 'ada@',
  phoneNumber: '5035550118',
  ssn: '',
};
/**
 * The zip has three digits where the example wants five, so this address starts with a complaint.
 * The field that can't be changed shows the same address.
 */
const home: UserData['address'] = {
  line1: '18 Juniper Street',
  line2: '',
  city: 'Portland',
  state: 'OR',
  zip: '972',
};
const nowhere: UserData['address'] = { line1: '', line2: '', city: '', state: '', zip: '' };

/** There is one page here, and it is always the one in front. */
const page = { isFocused: () => true, addListener: () => () => {} } as never;

export default function Forms() {
  const [details, setDetails] = useState(someone);
  // Separate from `typed`, so that picking a suggestion in the first address example leaves the
  // second as it is.
  const [found, setFound] = useState(nowhere);
  const [typed, setTyped] = useState(home);
  // Follows each change because of `updateOnChangeText`, which lets the text below count the
  // digits. After "000" the complaint appears only once the boxes have lost the focus.
  const [ssn, setSSN] = useState('');
  return (
    <NavigationContext.Provider value={page}>
      <Example name="AboutYouForm" note="What every product asks of a person, with the server’s complaint">
        <AboutYouForm
          userData={details}
          onChange={(field, value) => setDetails({ ...details, [field]: value })}
          errors={
            details.email.includes('.') ? [] : [{ fieldName: 'email', errorMessage: 'needs a dot somewhere' }]
          }
        />
      </Example>
      <Example name="AddressField" note="Nothing is known yet: type “18 Jun”, and pick one">
        <AddressField address={found} onAddressChange={setFound} />
      </Example>
      <Example name="AddressField" note="Part by part, with a complaint about one">
        <AddressField
          address={typed}
          onAddressChange={setTyped}
          errors={{ address: typed.zip.length < 5 ? { postcode: 'Zip: has five digits' } : {} }}
        />
      </Example>
      <Example name="AddressField" note="Not to be changed">
        <AddressField isDisabled address={home} onAddressChange={setTyped} />
      </Example>
      <Example name="SSNInput" note="Hidden as it is typed; a pasted number fills all boxes">
        <SSNInput
          showLabel
          updateOnChangeText
          onComplete={setSSN}
          inputFieldError={ssn.startsWith('000') ? 'No number starts with 000' : undefined}
          safetyMessage="🔒 This is kept safe with 256-bit encryption"
        />
        <Text>{ssn.length === 9 ? 'That’s all nine' : `${ssn.length} of 9 digits`}</Text>
      </Example>
    </NavigationContext.Provider>
  );
}
