/*
 * Wraps gallery examples with a button that plays them again by mounting them anew.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { SecondaryAccessoryButton } from '@/ui/buttons/Button';
import { Example } from '@/ui/gallery/Example';

type Props = { name: string; note?: string; children: ReactNode };

/** What moves once can be seen again. */
export function Replay({ name, note, children }: Props) {
  const [take, setTake] = useState(0);
  // Going from key 0 to 1 makes React discard the children with their state, so entrance
  // animations start over.
  return (
    <Example name={name} note={note}>
      <View key={take}>{children}</View>
      <SecondaryAccessoryButton label="Again" onPress={() => setTake(take + 1)} />
    </Example>
  );
}
