export function getCurrentDate(): Date {
  return new Date();
}

/** Since the epoch, milliseconds as a fraction. */
export function getCurrentDateSeconds(): number {
  return Date.now() / 1000;
}
