/** Whether the text holds what looks like an address; the backend knows better. */
export function isValidEmail(text: string): boolean {
  return /\S+@\S+\.\S+/.test(text);
}
