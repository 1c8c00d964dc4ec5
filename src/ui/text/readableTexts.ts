import { isValidElement, type ReactNode } from 'react';

/** The backend's records reach the screen as they come: what is neither a text nor a number says nothing. */
export const toText = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

const isUnreadable = (child: unknown) =>
  typeof child === 'object' && child?.constructor === Object && !isValidElement(child);

/** A record where a text belongs would take the whole page away. */
export function withReadableTexts(children: ReactNode): ReactNode {
  if (typeof children !== 'object') return children;
  if (Array.isArray(children))
    return children.some(isUnreadable) ? children.filter(child => !isUnreadable(child)) : children;
  return isUnreadable(children) ? undefined : children;
}
