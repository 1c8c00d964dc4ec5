import { useEffect, useReducer } from 'react';
import { View } from 'react-native';
import { type Art, type Drawing, type DrawingProps, toPoints, toRootSize } from './Artwork';

type Drawings = Record<string, Drawing>;
type Load = () => Promise<object>;

const loaded = new Map<Load, Drawings>();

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
    if (loaded.has(load)) return;
    // Without a connection the place stays empty, and the next one to show the drawing asks again.
    load().then(
      drawings => {
        loaded.set(load, drawings as Drawings);
        redraw();
      },
      () => {},
    );
  }, [load]);

  if (Loaded) return <Loaded {...props} />;
  const { width, height } = toRootSize(size, props.svgWidth, props.svgHeight);
  return <View style={[{ width: toPoints(width), height: toPoints(height) }, props.style]} />;
}
