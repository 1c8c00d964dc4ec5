import isDeepEqual from 'fast-deep-equal';
import { createSelectorCreator, lruMemoize } from 'reselect';

/**
 * Builds a selector that returns the identical result while its inputs are deeply equal, so that a screen
 * redraws only on a real change. One result is remembered, shared by all callers.
 */
export const createDeepEqualSelector = createSelectorCreator({
  memoize: lruMemoize,
  memoizeOptions: { equalityCheck: isDeepEqual },
  argsMemoize: lruMemoize,
  devModeChecks: { identityFunctionCheck: 'never', inputStabilityCheck: 'never' },
});
