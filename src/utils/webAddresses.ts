type QueryValue = string | number | boolean;

/** A missing value leaves its parameter out. */
export type QueryParams = Record<string, QueryValue | QueryValue[] | null | undefined>;

/** "a=1&ids[]=2&ids[]=3": lists are written in the backend's bracket form. */
export function stringifyQueryParams(params: QueryParams): string {
  return Object.entries(params)
    .flatMap(([name, value]) => {
      const key = encodeURIComponent(name);
      if (Array.isArray(value)) return value.map(item => `${key}[]=${encodeURIComponent(item)}`);
      return value === undefined || value === null ? [] : `${key}=${encodeURIComponent(value)}`;
    })
    .join('&');
}

/** Adds parameters to an address; they replace its own parameters of the same name. */
export function addQueryParamsToUrl(url: string, params: QueryParams): string {
  const [, address, query = '', fragment] = /^([^?#]*)(?:\?([^#]*))?(.*)$/s.exec(url)!;
  const ownPairs = query.split('&').filter(pair => pair && (params[parameterName(pair)] ?? null) === null);
  return `${address}?${[...ownPairs, stringifyQueryParams(params)].filter(Boolean).join('&')}${fragment}`;
}

function parameterName(pair: string): string {
  const name = pair.replace(/=.*/s, '');
  try {
    return decodeURIComponent(name).replace(/\[\]$/, '');
  } catch {
    return name; // a stray "%" in somebody else's address
  }
}

const DEVELOPER_DOMAIN = 'fenu.test';

/** The address of a developer's own server, which has a subdomain of its own. */
export function fenuite(subdomain: string): string {
  return `https://${subdomain.replace(/\W/g, '')}.dev.${DEVELOPER_DOMAIN}`;
}

const developerAddress = new RegExp(`https://([^/\\s]*)\\.dev\\.${DEVELOPER_DOMAIN.replace('.', '\\.')}`);

/** The subdomain of the developer's server whose address stands in a text. */
export const unfenuite = (text: string) => text.replace(developerAddress, '$1').replace(/\W/g, '');
