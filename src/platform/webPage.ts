import type { ComponentType } from 'react';

export type WebPageProps = {
  /** Loaded whenever it becomes another than that of the page on show. */
  url: string;
  headers?: Record<string, string>;
  /**
   * Runs in the page after each load. It reaches the app by `window.ReactNativeWebView.postMessage(text)`. Pages of
   * other sites don't let it run in a browser.
   */
  script: string;
  /** With the address of the page that posted the text, where the device tells. */
  onMessage: (message: { data: string; url?: string }) => void;
  /** From 0 to 1. A browser doesn't report it. */
  onProgress: (progress: number) => void;
  /** The end of every load, a failed one too. */
  onLoadEnd: () => void;
};

/** A page from the web. It fills its parent. */
export declare const WebPage: ComponentType<WebPageProps>;
