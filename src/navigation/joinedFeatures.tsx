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

const planned: ScreenLoader = () => import('./PlannedScreen');

const screenLoader = (key: RouteKey) => joined.findLast(({ screens }) => screens?.[key])?.screens?.[key];

/** The screen of a route; one that no feature has handed in yet is a page that says so. */
export const getScreen = (key: RouteKey) => lazyScreen(screenLoader(key) ?? planned);

/** Fetches what a screen needs to be drawn at once when it opens. */
export const prepareScreen = (key: RouteKey) => prepare(screenLoader(key) ?? planned);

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

/** A page that comes complete: nothing of it pushes the rest away when it arrives. */
export const withSections =
  (load: ScreenLoader, names: readonly SectionName[]): ScreenLoader =>
  async () => {
    const [page] = await Promise.all([load(), ...names.map(loadSection)]);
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
