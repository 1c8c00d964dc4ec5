export type DeepLink = { deep_link_value?: string; [parameter: string]: unknown };
export type InstallConversion = { is_first_launch?: boolean | string; [parameter: string]: unknown };

/** Tells which advert led to this installation, and opens the links that lead into the app. */
export type Attribution = {
  setLinkDomains(domains: { own: string[]; toResolve: string[] }): void;
  start(settings: { devKey: string; appId: string; isDebug: boolean }): Promise<void>;
  installationId(): Promise<string>;
  setCustomerUserId(id: string): void;
  onDeepLink(handle: (link: DeepLink) => void): () => void;
  onInstallConversion(handle: (conversion: InstallConversion) => void): () => void;
  logEvent(name: string, details: Record<string, unknown>): Promise<void>;
};

export declare const attribution: Attribution;
