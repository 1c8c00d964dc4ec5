/**
 * Lets the app hold the splash screen and take it away later.
 */
export type NativeSplash = { keep(): void; hide(): Promise<void> };

export declare const splash: NativeSplash;
