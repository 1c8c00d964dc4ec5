import { type ComponentType, lazy, Suspense } from 'react';
import type { ScreenLoader } from './feature';

const screens = new Map<ScreenLoader, ComponentType<any>>();

/** A screen whose code, texts and pictures load when it is first opened. */
export function lazyScreen(load: ScreenLoader): ComponentType<any> {
  const known = screens.get(load);
  if (known) return known;
  const Loaded = lazy(load);
  const Screen = (props: object) => (
    <Suspense fallback={null}>
      <Loaded {...props} />
    </Suspense>
  );
  screens.set(load, Screen);
  return Screen;
}
