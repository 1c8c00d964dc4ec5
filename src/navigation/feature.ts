import type { ComponentType } from 'react';
import type { ApiGroup } from '@/api/apiGroups';
import type { AnyAction } from '@/state/reducer';
import type { SliceKey } from '@/state/storageKeys';
import type { LongList } from '@/state/storedList';
import type { RouteKey } from './routes';
import type { SectionLoaders } from './tabSections';

export type Worker = () => Generator<any, any, any>;
/** A worker that comes after the first screen: `() => import('./goalsWorkers').then(({ rootSaga }) => rootSaga)`. */
export type LateWorker = () => Promise<Worker>;

/** One slice of the store: how it changes, who works for it, and what is kept on the device. */
export type SliceModule<State = any> = {
  reducer: (state: State | undefined, action: AnyAction) => State;
  sagas?: Worker;
  /** In place of `sagas`, where a visitor's first screen does without: nearly everywhere. */
  lateSagas?: LateWorker;
  initialState: State;
  /** Which fields are found again at the next start: all, where none are named. Without it, nothing is. */
  persist?: {
    whitelist?: readonly (keyof State & string)[];
    blacklist?: readonly (keyof State & string)[];
    /** Milliseconds between a change and its writing, where that is so much that the screen comes first. */
    throttle?: number;
  } & (
    | {
        /** Fields, dotted where they lie deeper, that live in the secure store instead of the plain one. */
        secrets?: readonly string[];
        longList?: undefined;
      }
    // Thousands of records, of which only those that change are written. No secret can be taken out of them.
    | { secrets?: undefined; longList: LongList<State> }
    // Written in a way of its own, which leaves out what is not to stay: still JSON.
    | {
        secrets?: undefined;
        longList?: undefined;
        serialize: (value: unknown) => string;
        deserialize: (text: string) => unknown;
      }
  );
};

export type ScreenLoader = () => Promise<{ default: ComponentType<any> }>;

/** The messages that a feature can draw, with what each is given. Who shows them names them beside itself. */
// biome-ignore lint/suspicious/noEmptyInterface: conversations add to it
export interface MessageProps {}
export type MessageLoaders = {
  [Name in keyof MessageProps]?: () => Promise<{ default: ComponentType<MessageProps[Name]> }>;
};

/** What a message's free part holds, from what the backend sends: by the same names. */
export type PayloadReaders = Record<string, (raw: any) => object>;

/** How a feature joins the app. Nothing else in the app changes when a feature arrives. */
export type Feature = {
  slices?: Partial<Record<SliceKey, SliceModule>>;
  /** Workers without a state of their own. */
  workers?: Partial<Record<'finStrength' | 'flowLogs' | 'flowTrackingEvents', Worker>>;
  /** Endpoint groups, by their keys in `fenuApi`; those that only late workers ask, by where they are. */
  api?: Partial<Record<ApiGroup, object | (() => Promise<object>)>>;
  /** Screens load when they are first opened. */
  screens?: Partial<Record<RouteKey, ScreenLoader>>;
  /** Its parts of the pages of the tabs, which load with the page. */
  sections?: SectionLoaders;
  /** Messages that it draws in conversations and flows, by the names that the backend gives them. */
  messages?: MessageLoaders;
  /** How the payloads of its messages are read, by the same names. They come with the conversation. */
  payloads?: () => Promise<PayloadReaders>;
};
