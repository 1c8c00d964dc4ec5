import type { ComponentProps } from 'react';
import { ZorbinDataType } from '@/features/assistant/richChat/swipe/swipeCardEnums';
import { ZorbinStack } from '@/features/assistant/richChat/swipe/ZorbinStack';
import type { Bill } from '../billRecord';

type Props = Omit<ComponentProps<typeof ZorbinStack<Bill>>, 'dataType' | 'leftThreshold' | 'rightThreshold'>;

/** Bills to keep, to the right, or to ditch, to the left. */
export const BillStack = (props: Props) => (
  <ZorbinStack {...props} dataType={ZorbinDataType.BILLS} leftThreshold={-25} rightThreshold={25} />
);
