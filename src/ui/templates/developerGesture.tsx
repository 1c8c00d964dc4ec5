import type { ComponentType, ReactNode } from 'react';

type Wrapper = ComponentType<{ children: ReactNode }>;

let Gesture: Wrapper | undefined;

/** The developer menu's gesture, which the app hands in when it starts. */
export const bindDeveloperGesture = (gesture: Wrapper) => {
  Gesture = gesture;
};

/** Makes the developer menu reachable from everything inside, where there is one. */
export const DeveloperGesture = ({ children }: { children: ReactNode }) =>
  Gesture ? <Gesture>{children}</Gesture> : children;
