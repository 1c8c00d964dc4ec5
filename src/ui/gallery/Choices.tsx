/*
 * Shows the controls for choosing: check boxes, radios, switches, a slider and a calendar, in
 * their various states. The controls are driven from outside, so each group here holds a bit of
 * state and passes it down with its setter. Variants of a control often share one state, which
 * lets a press on one show at once in the others. Disabled variants get fixed values and no
 * handler. The state is split among the small components below, so a press in one group doesn't
 * render the others again.
 */
import { Asset } from 'expo-asset';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CalendarPicker } from '@/ui/choices/CalendarPicker';
import { CheckBox, CheckBoxIconType, CheckBoxLabelSide } from '@/ui/choices/CheckBox';
import { FenuSwitch } from '@/ui/choices/FenuSwitch';
import { Radio } from '@/ui/choices/Radio';
import { RadioGroup } from '@/ui/choices/RadioGroup';
import { Slider } from '@/ui/choices/Slider';
import { Toggler } from '@/ui/choices/Toggler';
import { HorizontalGradient } from '@/ui/decoration/Gradient';
import { ImageName, Images } from '@/ui/pictures/generated/pictureTable';
import { rebrandColors } from '@/ui/tokens/colors';
import { Example } from './Example';

/**
 * The picture table holds a module number for this image, while `CheckBox` takes an address as
 * text. `Asset.fromModule` turns the one into the other, once, when the module loads.
 */
const card = Asset.fromModule(Images[ImageName.CARD_BLANK] as number).uri;

export default function Choices() {
  // A share of the track, not an amount. The note turns it into pounds in steps of five: 0.4 × 50
  // is 20, times 5 gives £100, and a share of 1 would read £250. Rounding comes before the last
  // multiplication, or the steps would be lost.
  const [share, setShare] = useState(0.4);
  // Spread into the first two sliders, so dragging one moves the other and the note. The disabled
  // one stays at 0.7 and takes only the style.
  const slider = { value: share, onChange: setShare, containerStyle: styles.slider };

  return (
    <>
      <CheckBoxes />
      <RadioGroups />
      <Switches />
      <Example
        name="Slider"
        note={`Usual, coloured, disabled. Set to £${Math.round(share * 50) * 5}`}
        gap={24}
      >
        <Slider {...slider} aria-label="Weekend target" />
        <Slider
          {...slider}
          aria-label="Coloured"
          trackBackgroundStyles={{ height: 10, backgroundColor: rebrandColors.blueTint3 }}
          trackFillStyles={{ height: 10 }}
          TrackComponent={
            <HorizontalGradient
              gradient={[rebrandColors.blue, rebrandColors.strawberry]}
              style={StyleSheet.absoluteFill}
            />
          }
        />
        <Slider value={0.7} isDisabled containerStyle={styles.slider} aria-label="Disabled" />
      </Example>
      <Example name="CalendarPicker" note="From 4 January to 12 March, the 20th marked">
        <CalendarPicker
          defaultDate="2027-01-15"
          minDate="2027-01-04"
          maxDate="2027-03-12"
          dates={{ '2027-01-20': { marked: true, dotColor: rebrandColors.red } }}
          buttonLabel="Move my payment"
          onConfirmPress={() => {}}
        />
      </Example>
    </>
  );
}

function CheckBoxes() {
  const [isChecked, setIsChecked] = useState(true);
  // Shared by the first three boxes, which therefore tick and clear together. The two disabled
  // ones are given their state directly and never follow it.
  const check = { isChecked, onPress: () => setIsChecked(!isChecked) };
  return (
    <Example name="CheckBox" note="Plain, boxed with a label on either side, with a picture, disabled">
      <CheckBox {...check} label="I agree to the **terms**" />
      <CheckBox
        {...check}
        isBoxed
        labelSide={CheckBoxLabelSide.LEFT}
        label="Send me a note before payday"
        subLabel="At most one a week"
      />
      <CheckBox
        {...check}
        isBoxed
        iconType={CheckBoxIconType.DOT}
        imageUri={card}
        label="Card ending in 4242"
      />
      <CheckBox isChecked isDisabled isBoxed label="Disabled and checked" />
      <CheckBox isDisabled label="Disabled" />
    </Example>
  );
}

/**
 * The last `map` gives both entries the same alert flag and icon, so that only the texts differ
 * between them. `speed` below holds one of these values.
 */
const speeds = [
  {
    value: 'instant',
    label: 'Instantly',
    subLabel: 'A **£1.99** fee',
    alertLabel: 'It’s there in **5 minutes**',
  },
  { value: 'standard', label: 'In 3 days', subLabel: 'Free', alertLabel: 'Weekends don’t count' },
].map(item => ({ ...item, hasAlert: true, alertIcon: ImageName.ROCKET_SHIP }));
const answers = [
  { value: 'yes', label: 'Yes' },
  { value: 'no', label: 'No, thanks' },
];
/**
 * The values stay numbers and only the labels are text: 10 becomes "£10". The chosen `chip` has to
 * be a number too, as a "20" would not be strictly equal to 20.
 */
const chips = [10, 20, 50, 100].map(value => ({ value, label: `£${value}` }));

/**
 * Three separate choices and a pair of single radios, each with its own state. The starting values
 * 'instant', 'yes' and 20 occur in their lists, so each group opens with something chosen.
 */
function RadioGroups() {
  const [speed, setSpeed] = useState('instant');
  const [answer, setAnswer] = useState('yes');
  const [chip, setChip] = useState(20);
  // One boolean for two radios: "This" shows it and "That" shows its opposite, so exactly one of
  // them is selected at any time.
  const [isSelected, setIsSelected] = useState(true);
  // Both the usual and the light group take these props, so an answer given in one is chosen in
  // the other as well.
  const yesOrNo = { items: answers, selectedRadioItemValue: answer, onPress: setAnswer };
  return (
    <>
      <Example name="RadioGroup, useCheckBox" note="With a CheckBoxAlert under the choice">
        <RadioGroup useCheckBox items={speeds} selectedRadioItemValue={speed} onPress={setSpeed} />
      </Example>
      <Example name="RadioGroup" note="Usual, lightVariant, and hideRadio">
        <RadioGroup {...yesOrNo} />
        <RadioGroup {...yesOrNo} lightVariant />
        <RadioGroup
          hideRadio
          lightVariant
          items={chips}
          selectedRadioItemValue={chip}
          onPress={setChip}
          containerStyle={styles.chips}
        />
      </Example>
      <Example name="Radio">
        <View style={styles.row}>
          <Radio aria-label="This" selected={isSelected} onPress={() => setIsSelected(true)} />
          <Radio aria-label="That" selected={!isSelected} onPress={() => setIsSelected(false)} />
        </View>
      </Example>
    </>
  );
}

/**
 * One `isOn` drives both rows and the first `Toggler`. The second switch in a row shows the
 * opposite and has to turn its report round again: with `isOn` true it shows off, and switching it
 * on calls `setIsOn(false)`, after which it shows on. Without that second negation it would spring
 * back.
 */
function Switches() {
  const [isOn, setIsOn] = useState(true);
  return (
    <>
      <Example name="FenuSwitch" note="On, off, and both disabled. Below in darkMode.">
        {[false, true].map(darkMode => (
          <View key={String(darkMode)} style={[styles.row, darkMode && styles.dark]}>
            <FenuSwitch darkMode={darkMode} value={isOn} onValueChange={setIsOn} aria-label="On or off" />
            <FenuSwitch
              darkMode={darkMode}
              value={!isOn}
              onValueChange={on => setIsOn(!on)}
              aria-label="The other way round"
            />
            <FenuSwitch darkMode={darkMode} value disabled aria-label="On for good" />
            <FenuSwitch darkMode={darkMode} value={false} disabled aria-label="Off for good" />
          </View>
        ))}
      </Example>
      <Example name="Toggler">
        <Toggler
          label="Weekly summary"
          subtitle="Every Monday morning, with what you spent and saved"
          value={isOn}
          onValueChange={setIsOn}
        />
        <Toggler label="Disabled" value disabled />
      </Example>
    </>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', gap: 8 },
  row: { flexDirection: 'row', gap: 16 },
  dark: { padding: 12, borderRadius: 12, backgroundColor: rebrandColors.bullishBlue },
  // At its end, the handle stands out by its own width.
  slider: { width: 'auto', marginRight: 24 },
});
