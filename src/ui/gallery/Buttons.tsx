/*
 * Shows the app's buttons and other small touchables in the states they can be in. The button
 * variants are not listed by hand: the page walks through the exports of the button module and
 * draws each in the same three states. The remaining examples are written out, with sample data
 * kept in constants beside them. State stays in the small components that need it, so that a press
 * redraws only its own example.
 */
import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@/ui/buttons/ActionButton';
import type { ButtonProps } from '@/ui/buttons/BaseButton';
import * as variants from '@/ui/buttons/Button';
import { IconButton } from '@/ui/buttons/IconButton';
import { OnPressScale } from '@/ui/buttons/OnPressScale';
import { SelectableChip } from '@/ui/buttons/SelectableChip';
import { LineIconName } from '@/ui/icons/LineIconName';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colorRoles, rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { Example } from './Example';

/**
 * Variants drawn on a blue ground. The names are compared with the export names, so renaming a
 * variant means renaming it here too.
 */
const onBlue = ['SecondaryOutlinedButton', 'PrimaryInvertedButton'];

/**
 * Each export of the button module is rendered as a component, so a new variant appears here
 * without further work, and an export that is no component would break the page.
 */
export default function Buttons() {
  return (
    <>
      {Object.entries(variants).map(([name, Variant]) => (
        <Example key={name} name={name} note="At rest, loading, disabled">
          <States Variant={Variant} isOnBlue={onBlue.includes(name)} />
        </Example>
      ))}
      <Example name="BaseButton" note="With a second text and rich text">
        <variants.Button label="Pay **<user_currency>20** now" hasRichText onPress={ignore}>
          <Text color={rebrandColors.blueTint3}> or later</Text>
        </variants.Button>
      </Example>
      <Example name="isGestureHandler" note="For what can be dragged">
        <Counter />
      </Example>
      <SmallTouchables />
    </>
  );
}

/**
 * The count in the label shows that presses still arrive when the button works through the gesture
 * handler.
 */
function Counter() {
  const [presses, setPresses] = useState(0);
  return (
    <variants.Button
      isGestureHandler
      label={`Pressed ${presses} times`}
      onPress={() => setPresses(presses + 1)}
    />
  );
}

/**
 * For examples where a press has no result to show. It is declared below its first use, which
 * works because it is read only when the page renders, after the module has run.
 */
const ignore = () => {};

/**
 * Three copies of one variant: the first starts loading when pressed, the second is loading all
 * the time, the third is disabled.
 */
function States({ Variant, isOnBlue }: { Variant: ComponentType<ButtonProps>; isOnBlue: boolean }) {
  const [isLoading, setIsLoading] = useState(false);
  // A press sets isLoading, which runs this effect, and 2000 ms later the timer sets it back,
  // ready for the next press. The run that follows with false ends at once.
  useEffect(() => {
    if (!isLoading) return;
    const end = setTimeout(() => setIsLoading(false), 2000);
    // Stops the timer if the page is left within those two seconds, so that it does not set state
    // on a component that has gone.
    return () => clearTimeout(end);
  }, [isLoading]);

  return (
    <View style={[styles.states, isOnBlue && styles.blue]}>
      <View style={styles.row}>
        <Variant label="Let’s go" onPress={() => setIsLoading(true)} isLoading={isLoading} />
      </View>
      <View style={styles.row}>
        <Variant label="Let’s go" onPress={ignore} isLoading />
      </View>
      <View style={styles.row}>
        <Variant label="Let’s go" onPress={ignore} disabled />
      </View>
    </View>
  );
}

/**
 * One icon for all five action buttons, so that only their state differs.
 */
const cash = { name: LineIconName.PLUS, color: colorRoles.content.onColor };
/**
 * A radius of 8 on a square of 16 makes the badge a circle.
 */
const alarm = {
  hasNotification: true,
  notificationHasExclamationMark: true,
  notificationStyle: { width: 16, height: 16, borderRadius: 8 },
};
/**
 * Each amount is label, key and value of its chip at once, so no two may be equal.
 */
const amounts = ['£10', '£25', '£50'];

/**
 * The states of the action button are plain objects of props, spread last so that they would win
 * over the common ones. The React key is made of their prop names: an empty string for the one at
 * rest, 'isLoading' for the loading one. Two states with the same props but other values would
 * therefore clash.
 */
function SmallTouchables() {
  // Holds one amount, at first '£25', so choosing a chip deselects the one before. Pressing the
  // chosen chip again changes nothing.
  const [chosen, setChosen] = useState(amounts[1]);
  return (
    <>
      <Example name="ActionButton" note="At rest, with news, with an alarm, loading, disabled">
        <View style={styles.quickActions}>
          {[{}, { hasNotification: true }, alarm, { isLoading: true }, { isDisabled: true }].map(state => (
            <ActionButton
              key={Object.keys(state).join()}
              icon={cash}
              iconWrapperStyle={styles.disc}
              label="Add cash"
              {...state}
            />
          ))}
        </View>
      </Example>
      <Example name="IconButton">
        <View style={styles.actions}>
          <IconButton
            isRounded
            accessibilityLabel="Rate us"
            icon={<SVGComponent name={SVGName.HEART} width={32} height={32} />}
          />
          <IconButton
            isRounded
            label="Talk to us"
            labelStyle={{ weight: TextWeight.MEDIUM, style: styles.tileLabel }}
            icon={<SVGComponent name={SVGName.SPEECH_BUBBLE} width={32} height={32} />}
          />
        </View>
      </Example>
      <Example name="SelectableChip">
        <View style={styles.actions}>
          {amounts.map(amount => (
            <SelectableChip
              key={amount}
              label={amount}
              isSelected={amount === chosen}
              onPress={() => setChosen(amount)}
            />
          ))}
        </View>
      </Example>
      <Example name="OnPressScale">
        <OnPressScale onPress={ignore} style={styles.card}>
          <Text size={TextSize.BODY} weight={TextWeight.SEMIBOLD} color={rebrandColors.white}>
            Anything can be pressed
          </Text>
        </OnPressScale>
      </Example>
    </>
  );
}

/**
 * The blue ground adds its padding only for the variants that need it, so the others line up with
 * the rest of the page. Action buttons may wrap on a narrow page; the row of chips and icon
 * buttons does not.
 */
const styles = StyleSheet.create({
  states: { gap: Spacing.XXS },
  blue: { backgroundColor: rebrandColors.blue, padding: Spacing.S, borderRadius: 12 },
  row: { flexDirection: 'row' },
  actions: { flexDirection: 'row', gap: Spacing.S, alignItems: 'center' },
  quickActions: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.XXS },
  disc: { borderRadius: 24, backgroundColor: rebrandColors.blue },
  tileLabel: { paddingHorizontal: Spacing.XS },
  card: { padding: Spacing.M, borderRadius: 16, backgroundColor: rebrandColors.bullishBlue },
});
