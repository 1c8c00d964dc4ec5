const pad = (value: number) => String(value).padStart(2, '0');

/** "01:15" until another code may be asked for. */
export const getReadableSeconds = (seconds?: number): string =>
  seconds && seconds > 0 ? `${pad(Math.floor(seconds / 60))}:${pad(seconds % 60)}` : '00:00';
