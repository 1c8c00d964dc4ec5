export type StatusBarStyle = 'default' | 'light-content' | 'dark-content';

export type SystemStatusBar = {
  setStyle(style: StatusBarStyle): void;
  /** Android only; elsewhere the page shows through. */
  setBackgroundColor(color: string): void;
  setHidden(hidden: boolean): void;
};

export declare const statusBar: SystemStatusBar;
