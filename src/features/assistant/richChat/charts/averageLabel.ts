/** An average's line stands this far above the end of a bar of its height, and its label this far below the line. */
const LINE_OFFSET = 22;
const LABEL_OFFSET = 40;
const LABEL_HEIGHT = 24;
/** A bar's number stands this far above its end, and is as high as the label. */
const NUMBER_OFFSET = 30;

/**
 * How far above the chart's foot the line and its label stand, in points. The label is below the line, unless it would
 * hide more of the bars' numbers there than above.
 */
export function placeAverage(average: number, bars: readonly number[]) {
  const line = average + LINE_OFFSET;
  const hidden = (label: number) =>
    bars.filter(height => Math.abs(height + NUMBER_OFFSET - label) < LABEL_HEIGHT).length;
  const [below, above] = [line - LABEL_OFFSET, line + LABEL_OFFSET - LABEL_HEIGHT];
  const isAbove = hidden(above) < hidden(below);
  return { line, label: isAbove ? above : below, isAbove };
}
