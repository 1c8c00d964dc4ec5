import type { ComponentType } from 'react';

export type PayrollConfig = {
  /** What the backend allows this session to do. */
  publicToken: string;
  tasks: { product: 'deposit' | 'verify' }[];
  deeplink: { step: string };
  theme: { brandColor: string };
  /** At which points the kit gives the user back to the app. */
  handoff: string[];
};

/** A step that the user takes on the way, and what they have chosen in it. */
export type PayrollInteraction = { name?: string; value?: Record<string, unknown> };
export type PayrollFinish = { handoff?: string };
export type PayrollClose = { reason?: string };

export type PayrollSession = {
  config: PayrollConfig;
  onInteraction(event: PayrollInteraction): void;
  onFinish(event: PayrollFinish): void;
  onClose(event: PayrollClose): void;
};

/**
 * Lets a user log in to whoever pays their wages, outside the app's own sight, and send pay somewhere else. The window
 * closes with the first finish or close that it reports. One that can't open reports a close.
 */
export type PayrollKit = {
  /** Opens over the app and returns at once. */
  transact(session: PayrollSession): void;
  /** Takes the window away, which reports nothing any more. */
  closeWindow(): void;
};

export declare const payrollKit: PayrollKit;

/** Phones draw the window where this stands, over everything. It belongs on the page that waits for the kit. */
export declare const PayrollWindow: ComponentType;
