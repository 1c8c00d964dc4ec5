export type DeepLink = { deep_link_value?: string; [parameter: string]: unknown };
export type InstallConversion = { is_first_launch?: boolean | string; [parameter: string]: unknown };

/** Tells which advert led to this installation, and opens the links that lead into the app. */
export type Attribution = {
  /** `own` are the domains of the app's links; links to `toResolve` wrap one, like those in e-mails. */
  setLinkDomains(
    domains: { own: string[]; toResolve: string[] },
    onFailure?: (which: 'own' | 'toResolve', error: unknown) => void,
  ): void;
  start(settings: { devKey: string; appId: string; isDebug: boolean }): Promise<void>;
  installationId(): Promise<string>;
  setCustomerUserId(id: string): void;
  onDeepLink(handle: (link: DeepLink) => void): () => void;
  onInstallConversion(handle: (conversion: InstallConversion) => void): () => void;
  logEvent(name: string, details: Record<string, unknown>): Promise<void>;
};

export declare const attribution: Attribution;
