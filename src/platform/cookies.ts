/**
 * All that callers can do with cookies is to have them cleared.
 */
export type Cookies = { clearAll(): Promise<void> };

export declare const cookies: Cookies;
