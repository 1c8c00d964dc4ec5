/**
 * The outcome of sharing; `activityType` names the chosen way, if known.
 */
export type ShareOutcome = { shared: boolean; activityType?: string };

export type ShareSheet = { open(content: { message: string; url?: string }): Promise<ShareOutcome> };

export declare const shareSheet: ShareSheet;
