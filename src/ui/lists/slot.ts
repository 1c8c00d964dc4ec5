import { type ComponentType, createElement, isValidElement, type ReactElement } from 'react';

/**
 * What a caller puts in a place of a component: a view, or a component without inputs. Give a view where it shows
 * the screen's data: a component written inside another one starts anew each time that one is drawn.
 */
export type Slot = ReactElement | ComponentType;

export const fill = (slot: Slot) => (isValidElement(slot) ? slot : createElement(slot));
