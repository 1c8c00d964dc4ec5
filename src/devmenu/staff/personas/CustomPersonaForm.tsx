import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { Toggler } from '@/ui/choices/Toggler';
import { InputField } from '@/ui/fields/InputField';
import { SVGName } from '@/ui/icons/SVGName';
import { Spacing } from '@/ui/tokens/spacing';
import { TestIds } from '@/utils/testIds';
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
          testID={TestIds.CUSTOM_NAME_INPUT}
          autoCapitalize="words"
          onChangeText={firstName => change({ firstName })}
        />
        <InputField
          label={copy.PERSONAL_EMAIL_LABEL}
          placeholder="robin@example.com"
          testID={TestIds.CUSTOM_EMAIL_INPUT}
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
            testID={TestIds.CUSTOM_SIGNUP_US}
            isSelected={country === 'US'}
            onPress={() => change({ country: 'US' })}
          />
          <Flag
            svgName={SVGName.UNION_JACK}
            label="United Kingdom"
            testID={TestIds.CUSTOM_SIGNUP_GB}
            isSelected={country === 'GB'}
            onPress={() => change({ country: 'GB' })}
          />
        </View>
      </PersonaOptionCard>
      <PersonaOptionCard title={copy.ADMIN_TITLE}>
        <Toggler
          label={copy.ADMIN_LABEL}
          testID={TestIds.CUSTOM_IS_ADMIN_TOGGLE}
          value={values.isAdmin}
          onValueChange={isAdmin => change({ isAdmin })}
        />
      </PersonaOptionCard>
      <PersonaOptionCard title={copy.FEATURES_TITLE} testID={TestIds.CUSTOM_FEATURES_CARD}>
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
          testID={TestIds.CUSTOM_CHAT_FLOW_INPUT}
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
          testID={TestIds.CUSTOM_SET_IS_ONBOARDING_TOGGLE}
          value={nativeOptions.setIsOnboarding ?? false}
          onValueChange={setIsOnboarding => change({ nativeOptions: { setIsOnboarding } })}
        />
      </PersonaOptionCard>
      <Button
        label={copy.SUBMIT}
        testID={TestIds.CUSTOM_CREATE_PERSONA_BUTTON}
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
