import { type ComponentType, useEffect, useReducer, useState } from 'react';
import type { ScreenLoader } from './feature';

const screens = new Map<ScreenLoader, ComponentType<any>>();
const loaded = new Map<ScreenLoader, ComponentType<any>>();

/** A screen whose code, texts and pictures load when it is first opened. */
export function lazyScreen(load: ScreenLoader): ComponentType<any> {
  const known = screens.get(load);
  if (known) return known;
  const screen = (props: object) => <OnceLoaded load={load} props={props} />;
  screens.set(load, screen);
  return screen;
}

// React's own `lazy` would hold a screen back for a third of a second after it has arrived.
function OnceLoaded({ load, props }: { load: ScreenLoader; props: object }) {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const [failure, setFailure] = useState<unknown>();
  const Loaded = loaded.get(load);

  useEffect(() => {
    if (loaded.has(load)) return;
    load().then(screen => {
      loaded.set(load, screen.default);
      redraw();
    }, setFailure);
  }, [load]);

  if (failure) throw failure;
  return Loaded ? <Loaded {...props} /> : null;
}
