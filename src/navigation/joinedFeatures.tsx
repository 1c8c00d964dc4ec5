import type { ComponentType } from 'react';
import { reportFault } from '@/state/faults';
import type { Feature, PayloadReaders, ScreenLoader } from './feature';
import { lazyScreen, prepare } from './lazyScreen';
import type { RouteKey } from './routes';
import type { SectionLoaders, TabSections } from './tabSections';

let joined: readonly Feature[] = [];

/** Says what the app consists of, once, before it is first drawn. */
export const joinFeatures = (features: readonly Feature[]) => {
  joined = features;
};

const screenLoader = (key: RouteKey) => joined.findLast(({ screens }) => screens?.[key])?.screens?.[key];

/** Some routes have no screen in users' builds: they lead where names lead that nobody knows. */
const loaderOrUnknown = (key: RouteKey) => screenLoader(key) ?? screenLoader('Unknown')!;

export const getScreen = (key: RouteKey) => lazyScreen(loaderOrUnknown(key));

/** Fetches what a screen needs to be drawn at once when it opens. */
export const prepareScreen = (key: RouteKey) => prepare(loaderOrUnknown(key));

export const hasScreen = (key: RouteKey) => Boolean(screenLoader(key));

/** Who draws a message of this name. Names come from the backend. */
export const findMessageLoader = (name: string): ScreenLoader | undefined =>
  joined
    .map(({ messages = {} }) => messages as Record<string, ScreenLoader>)
    .findLast(messages => Object.hasOwn(messages, name))?.[name];

let payloadReaders: PayloadReaders | undefined;

/** Fetches what reads the payloads of messages. A conversation that is read without it would lose them for good. */
export async function getPayloadReaders(): Promise<PayloadReaders> {
  payloadReaders ??= Object.assign({}, ...(await Promise.all(joined.map(({ payloads }) => payloads?.()))));
  return payloadReaders!;
}

type SectionName = keyof TabSections;
const sections: { [Name in SectionName]?: ComponentType<TabSections[Name]> } = {};

const loaderOf = <Name extends SectionName>(name: Name): SectionLoaders[Name] =>
  joined.findLast(feature => feature.sections?.[name])?.sections?.[name];

/**
 * A page that comes complete: nothing of it pushes the rest away when it arrives. Without the sections that it needs it
 * doesn't open, and can be asked for again.
 */
export const withSections =
  (load: ScreenLoader, names: readonly SectionName[], needed: readonly SectionName[] = []): ScreenLoader =>
  async () => {
    const [page] = await Promise.all([load(), ...[...needed, ...names].map(loadSection)]);
    const missing = needed.filter(name => !hasSection(name));
    if (missing.length) throw new Error(`The page needs ${missing}`);
    return page;
  };

async function loadSection<Name extends SectionName>(name: Name) {
  try {
    sections[name] ??= (await loaderOf(name)?.())?.default as (typeof sections)[Name];
  } catch (error) {
    reportFault(error);
  }
}

/** Draws a feature's part of a page, or nothing as long as there is none. */
export function Section<Name extends SectionName>({ name, ...props }: { name: Name } & TabSections[Name]) {
  const Component = sections[name] as ComponentType<any> | undefined;
  return Component ? <Component {...props} /> : null;
}

export const hasSection = (name: SectionName) => Boolean(sections[name]);
