import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CalendarPicker } from '@/ui/choices/CalendarPicker';
import { CheckBox, CheckBoxIconType, CheckBoxLabelSide } from '@/ui/choices/CheckBox';
import { FenuSwitch } from '@/ui/choices/FenuSwitch';
import { RadioGroup } from '@/ui/choices/RadioGroup';
import { Slider } from '@/ui/choices/Slider';
import { Toggler } from '@/ui/choices/Toggler';
import { HorizontalGradient } from '@/ui/decoration/Gradient';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';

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
const chips = [10, 20, 50, 100].map(value => ({ value, label: `£${value}` }));

export default function Choices() {
  const [isChecked, setIsChecked] = useState(true);
  const [speed, setSpeed] = useState('instant');
  const [answer, setAnswer] = useState('yes');
  const [chip, setChip] = useState(20);
  const [isOn, setIsOn] = useState(true);
  const [target, setTarget] = useState(0.4);
  const check = { isChecked, onPress: () => setIsChecked(!isChecked) };

  return (
    <View style={styles.page}>
      <Group title="Check boxes">
        <CheckBox {...check} label="I agree to the **terms**" />
        <CheckBox
          {...check}
          isBoxed
          labelSide={CheckBoxLabelSide.LEFT}
          label="Send me a note before payday"
          subLabel="At most one a week"
        />
        <CheckBox {...check} isBoxed iconType={CheckBoxIconType.DOT} label="A dot in a box" />
        <CheckBox isChecked isDisabled isBoxed label="Switched off and checked" />
        <CheckBox isDisabled label="Switched off" />
      </Group>
      <Group title="One of several">
        <RadioGroup useCheckBox items={speeds} selectedRadioItemValue={speed} onPress={setSpeed} />
        <RadioGroup items={answers} selectedRadioItemValue={answer} onPress={setAnswer} />
        <RadioGroup lightVariant items={answers} selectedRadioItemValue={answer} onPress={setAnswer} />
        <RadioGroup
          hideRadio
          lightVariant
          items={chips}
          selectedRadioItemValue={chip}
          onPress={setChip}
          containerStyle={styles.chips}
        />
      </Group>
      <Group title="Switches">
        <View style={styles.switches}>
          <FenuSwitch value={isOn} onValueChange={setIsOn} aria-label="On or off" />
          <FenuSwitch value={!isOn} onValueChange={on => setIsOn(!on)} aria-label="The other way round" />
          <FenuSwitch value disabled aria-label="On for good" />
          <FenuSwitch value={false} disabled aria-label="Off for good" />
        </View>
        <Toggler
          label="Weekly summary"
          subtitle="Every Monday morning, with what you spent and saved"
          value={isOn}
          onValueChange={setIsOn}
        />
      </Group>
      <Group title={`Slider: £${Math.round((target * 250) / 5) * 5}`}>
        <Slider
          aria-label="Weekend target"
          value={target}
          onChange={setTarget}
          containerStyle={styles.slider}
        />
        <Slider
          aria-label="Coloured"
          value={target}
          onChange={setTarget}
          containerStyle={styles.slider}
          trackBackgroundStyles={{ height: 10, backgroundColor: rebrandColors.blueTint3 }}
          trackFillStyles={{ height: 10 }}
          TrackComponent={
            <HorizontalGradient
              gradient={[rebrandColors.blue, rebrandColors.strawberry]}
              style={StyleSheet.absoluteFill}
            />
          }
        />
        <Slider value={0.7} isDisabled containerStyle={styles.slider} />
      </Group>
      <Group title="Calendar">
        <CalendarPicker
          defaultDate="2027-01-15"
          minDate="2027-01-04"
          maxDate="2027-03-12"
          buttonLabel="Move my payment"
          onConfirmPress={() => {}}
        />
      </Group>
    </View>
  );
}

function Group({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.group}>
      <Text size={TextSize.HEADLINE} weight={TextWeight.SEMIBOLD}>
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 40 },
  group: { gap: 16 },
  chips: { flexDirection: 'row', gap: 8 },
  switches: { flexDirection: 'row', gap: 16 },
  slider: { width: 'auto', marginRight: 24 },
});
