import type { Attribution, DeepLink, InstallConversion } from './attribution';
import { randomness } from './randomness.web';

const INSTALLATION_ID = 'fenu.installationId';
/** The service looks an installation up over the network: it answers later than the backend. */
const CONVERSION_DELAY = 3000;
/** Parameters of the address that are switches of the browser build, and no part of a link. */
const switches = ['platform', 'update'];

const deepLinkHandlers = new Set<(link: DeepLink) => void>();
const conversionHandlers = new Set<(conversion: InstallConversion) => void>();
let isStarted = false;

function takeParameters({ history, location }: Window) {
  const address = new URL(location.href);
  const parameters = [...address.searchParams].filter(([name]) => !switches.includes(name));
  for (const [name] of parameters) address.searchParams.delete(name);
  history.replaceState(history.state, '', address);
  return Object.fromEntries(parameters);
}

function deliver() {
  const isDeepLink = new URLSearchParams(window.location.search).has('deep_link_value');
  const isHeard = isStarted && (isDeepLink ? deepLinkHandlers.size : conversionHandlers.size);
  if (!isHeard) return;
  // Nobody may follow the link twice: on a wide window the address bar is that of the page around the phone.
  const parameters = takeParameters(window);
  if (window.frameElement) takeParameters(window.parent);

  if (isDeepLink) {
    for (const handle of deepLinkHandlers) handle(parameters);
  } else if (Object.keys(parameters).length) {
    // A link without a target is an advert's: /?campaign=spring&referral_code=ANN1
    setTimeout(() => {
      for (const handle of conversionHandlers) handle({ is_first_launch: true, ...parameters });
    }, CONVERSION_DELAY);
  }
}

/** Opens one of the app's own links without leaving the app, as a phone does. */
export function followLink(link: string) {
  const { origin, search } = new URL(link);
  if (origin !== window.location.origin) return void window.open(link);
  window.history.replaceState(window.history.state, '', search);
  deliver();
}

const listenWith =
  <Handler>(handlers: Set<Handler>) =>
  (handle: Handler) => {
    handlers.add(handle);
    // Who subscribes is not yet ready to hear of anything.
    setTimeout(deliver);
    return () => void handlers.delete(handle);
  };

export const attribution: Attribution = {
  setLinkDomains: () => {},
  setCustomerUserId: () => {},
  logEvent: async () => {},

  async start() {
    if (!isStarted) window.addEventListener('popstate', deliver);
    isStarted = true;
    setTimeout(deliver);
  },

  async installationId() {
    const id = localStorage.getItem(INSTALLATION_ID) ?? randomness.uuid();
    localStorage.setItem(INSTALLATION_ID, id);
    return id;
  },

  onDeepLink: listenWith(deepLinkHandlers),
  onInstallConversion: listenWith(conversionHandlers),
};
