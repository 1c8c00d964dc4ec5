/*
 * Holds the map of drawing functions by name, which starts empty.
 */
import type { Drawing } from '../Artwork';
import type { SVGName } from '../SVGName';

/**
 * Partial lets names be absent, so a lookup can give undefined.
 */
export const drawings: Partial<Record<SVGName, () => Drawing>> = {};
