import type { TabSections } from '@/navigation/tabSections';
import { PriorityNotice, SetPin } from './PriorityNotice';

/** A plastic card without a PIN can't pay in shops. */
export default function SetPinNotice({ onPress }: TabSections['SetPin']) {
  return (
    <PriorityNotice>
      <SetPin onPress={onPress} />
    </PriorityNotice>
  );
}
