import type { ComponentType, ReactNode } from 'react';

/** What layouts draw of features above them. The app hands it in when it starts. */
type FeatureComponents = {
  /** Opens the developer menu from everything inside, where there is one. */
  DeveloperGesture: ComponentType<{ children: ReactNode }>;
  CategoryIcon: ComponentType<{ categoryId: string; size: number; disableBubble?: boolean }>;
  ChatBubbles: ComponentType<{ messages: string[]; animateBubbles?: boolean; initialDelay?: number }>;
};

let bound: Partial<FeatureComponents> = {};

export const bindFeatureComponents = (components: Partial<FeatureComponents>) => {
  bound = { ...bound, ...components };
};

export const DeveloperGesture: FeatureComponents['DeveloperGesture'] = ({ children }) =>
  bound.DeveloperGesture ? <bound.DeveloperGesture>{children}</bound.DeveloperGesture> : children;

export const CategoryIcon: FeatureComponents['CategoryIcon'] = props =>
  bound.CategoryIcon && <bound.CategoryIcon {...props} />;

export const ChatBubbles: FeatureComponents['ChatBubbles'] = props =>
  bound.ChatBubbles && <bound.ChatBubbles {...props} />;
