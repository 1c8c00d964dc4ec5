import isDeepEqual from 'fast-deep-equal/es6/react';
import { type ComponentType, memo } from 'react';

/** The component, redrawn only when its inputs are no longer deeply equal. */
export function memoHelper<Props extends object>(component: ComponentType<Props>) {
  return memo(component, isDeepEqual);
}
