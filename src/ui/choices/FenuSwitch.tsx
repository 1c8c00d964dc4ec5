/*
 * Colours the platform's switch to suit its state, with colours that win over any passed in.
 */
import { Switch, type SwitchProps } from 'react-native';
import { switchColours } from './switchColours';

export type FenuSwitchProps = SwitchProps & { darkMode?: boolean };

/** The platform's own switch in the app's colours. */
export function FenuSwitch({ darkMode = false, ...props }: FenuSwitchProps) {
  // A missing value is coloured as off; the switch itself gets it unchanged.
  const { on, off, behind, thumb } = switchColours({ ...props, value: props.value ?? false, darkMode });
  return (
    <Switch
      {...props}
      trackColor={{ true: on, false: off }}
      ios_backgroundColor={behind}
      thumbColor={thumb}
    />
  );
}
