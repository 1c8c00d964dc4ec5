/*
 * Picks the message for a failed top-up: a dead end for a card blocked by an admin, otherwise one
 * that can be pressed.
 */
import { ErrorBlock } from '@/ui/notices/ErrorBlock';
import { ADMIN_IS_BLOCKED_ERROR_CODE, topupCopy as copy } from './topupCopy';

type Props = {
  /** Why the last try has failed. */
  errorCodes: unknown;
  onPress: () => void;
};

/**
 * The codes are of unknown type, so anything but an array falls through to the general error.
 */
export const TopupError = ({ errorCodes, onPress }: Props) =>
  Array.isArray(errorCodes) && errorCodes.includes(ADMIN_IS_BLOCKED_ERROR_CODE) ? (
    <ErrorBlock hideRightChevron msg={copy.ADMIN_IS_BLOCKED_ERROR} />
  ) : (
    <ErrorBlock msg={copy.TOPUP_ERROR} onPress={onPress} />
  );
