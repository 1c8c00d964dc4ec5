import { useEffect, useReducer } from 'react';
import { View } from 'react-native';
import { type Art, type Drawing, type DrawingProps, toPoints, toRootSize } from './Artwork';

type Load = () => Promise<Drawing>;

const loaded = new Map<Load, Drawing>();

/** A drawing whose art is fetched when it is first shown; its place is kept until then. */
export function later(size: Art['size'], load: Load): () => Drawing {
  const drawing = (props: DrawingProps) => <OnceLoaded size={size} load={load} props={props} />;
  return () => drawing;
}

function OnceLoaded({ size, load, props }: { size: Art['size']; load: Load; props: DrawingProps }) {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const Loaded = loaded.get(load);

  useEffect(() => {
    if (loaded.has(load)) return;
    // Without a connection the place stays empty, and the next one to show the drawing asks again.
    load().then(
      drawing => {
        loaded.set(load, drawing);
        redraw();
      },
      () => {},
    );
  }, [load]);

  if (Loaded) return <Loaded {...props} />;
  const { width, height } = toRootSize(size, props.svgWidth, props.svgHeight);
  return <View style={[{ width: toPoints(width), height: toPoints(height) }, props.style]} />;
}
