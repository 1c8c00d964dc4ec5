/**
 * Lets the user pick where to read their mail.
 */
export type EmailApps = { openChooser(title: string): Promise<void> };

export declare const emailApps: EmailApps;
