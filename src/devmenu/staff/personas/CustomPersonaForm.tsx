import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { Toggler } from '@/ui/choices/Toggler';
import { InputField } from '@/ui/fields/InputField';
import { SVGName } from '@/ui/icons/SVGName';
import { Spacing } from '@/ui/tokens/spacing';
import { createCustomPersona } from '../../pawGateActions';
import type { CustomPersonaFormValues } from '../../pawGateRecords';
import { selectIsLoadingPersona } from '../../pawGateSlice';
import { pawGateCopy as copy } from '../pawGateCopy';
import { AbTestOptions } from './AbTestOptions';
import { Flag } from './Flag';
import { PersonaOptionCard } from './PersonaOptionCard';
import { attributions, features, untouched } from './personaFields';

export function CustomPersonaForm() {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectIsLoadingPersona);
  const [values, setValues] = useState(untouched);
  const { country, attributionData, nativeOptions } = values;
  const change = (changed: Partial<CustomPersonaFormValues>) =>
    setValues(current => ({ ...current, ...changed }));

  return (
    <View style={styles.form}>
      <PersonaOptionCard title={copy.PERSONAL_TITLE}>
        <InputField
          label={copy.PERSONAL_FIRSTNAME_LABEL}
          placeholder="Robin"
          testID="custom_first_name"
          autoCapitalize="words"
          onChangeText={firstName => change({ firstName })}
        />
        <InputField
          label={copy.PERSONAL_EMAIL_LABEL}
          placeholder="robin@example.com"
          testID="custom_email"
          keyboardType="email-address"
          autoCorrect={false}
          onChangeText={email => change({ email })}
        />
      </PersonaOptionCard>
      <PersonaOptionCard title={copy.NATIONALITY_CARD_TITLE}>
        <View role="radiogroup" style={styles.flags}>
          <Flag
            svgName={SVGName.AMERICAN_FLAG}
            label="United States"
            testID="custom_signup_us"
            isSelected={country === 'US'}
            onPress={() => change({ country: 'US' })}
          />
          <Flag
            svgName={SVGName.UNION_JACK}
            label="United Kingdom"
            testID="custom_signup_gb"
            isSelected={country === 'GB'}
            onPress={() => change({ country: 'GB' })}
          />
        </View>
      </PersonaOptionCard>
      <PersonaOptionCard title={copy.ADMIN_TITLE}>
        <Toggler
          label={copy.ADMIN_LABEL}
          testID="custom_is_admin_toggle"
          value={values.isAdmin}
          onValueChange={isAdmin => change({ isAdmin })}
        />
      </PersonaOptionCard>
      <PersonaOptionCard title={copy.FEATURES_TITLE} testID="custom_features_card">
        {features.map(([field, label, testID]) => (
          <Toggler
            key={field}
            label={label}
            testID={testID}
            value={values[field]}
            onValueChange={isOn => change({ [field]: isOn })}
          />
        ))}
      </PersonaOptionCard>
      <AbTestOptions
        chosen={values.abTests}
        onChange={update => setValues(current => ({ ...current, abTests: update(current.abTests) }))}
      />
      <PersonaOptionCard title={copy.CHAT_FLOW_TITLE}>
        <InputField
          label={copy.CHAT_FLOW_LABEL}
          testID="custom_chat_flow_input"
          autoCorrect={false}
          onChangeText={chatFlowId => change({ chatFlowId })}
        />
      </PersonaOptionCard>
      <PersonaOptionCard title={copy.ATTRIBUTION_OPTIONS_TITLE}>
        {attributions.map(([field, label, testID]) => (
          <InputField
            key={field}
            label={label}
            testID={testID}
            autoCorrect={false}
            onChangeText={text => change({ attributionData: { ...attributionData, [field]: text } })}
          />
        ))}
      </PersonaOptionCard>
      <PersonaOptionCard title={copy.NATIVE_OPTIONS_TITLE}>
        <Toggler
          label={copy.SET_IS_ONBOARDING_LABEL}
          testID="custom_set_is_onboarding_toggle"
          value={nativeOptions.setIsOnboarding ?? false}
          onValueChange={setIsOnboarding => change({ nativeOptions: { setIsOnboarding } })}
        />
      </PersonaOptionCard>
      <Button
        label={copy.SUBMIT}
        testID="custom_create_persona_button"
        isLoading={isLoading}
        onPress={() => dispatch(createCustomPersona(values))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: Spacing.S },
  flags: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', gap: Spacing.XXS },
});
