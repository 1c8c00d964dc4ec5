import { useEffect, useReducer } from 'react';
import { View } from 'react-native';
import { type Art, type Drawing, type DrawingProps, toPoints, toRootSize } from './Artwork';

type Drawings = Record<string, Drawing>;
type Load = () => Promise<object>;

const loaded = new Map<Load, Drawings>();
const ASK_AGAIN = 2000;

/** A drawing from a file that is fetched when something of it is first shown; its place is kept until then. */
export function later(size: Art['size'], load: Load, name: string): () => Drawing {
  const drawing = (props: DrawingProps) => <OnceLoaded {...{ size, load, name, props }} />;
  return () => drawing;
}

type Props = { size: Art['size']; load: Load; name: string; props: DrawingProps };

function OnceLoaded({ size, load, name, props }: Props) {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const Loaded = loaded.get(load)?.[name];

  useEffect(() => {
    if (Loaded) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const arrive = (drawings: object) => {
      loaded.set(load, drawings as Drawings);
      redraw();
    };
    const fetch = () =>
      load().then(arrive, () => {
        // In a browser the connection may be gone for a moment.
        timer = setTimeout(fetch, ASK_AGAIN);
      });
    // It may have come since this was drawn.
    if (loaded.has(load)) redraw();
    else fetch();
    return () => clearTimeout(timer);
  }, [load, Loaded]);

  if (Loaded) return <Loaded {...props} />;
  const { width, height } = toRootSize(size, props.svgWidth, props.svgHeight);
  return <View style={[{ width: toPoints(width), height: toPoints(height) }, props.style]} />;
}
