import type { LineDrawing } from '../LineArtwork';
import type { LineIconName } from '../LineIconName';

export const lineDrawings: Partial<Record<LineIconName, LineDrawing>> = {};
