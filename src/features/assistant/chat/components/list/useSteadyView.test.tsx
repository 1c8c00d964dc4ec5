/*
 * Checks that `useSteadyView` has the list prepare itself before it is drawn with a new message,
 * and only while the reader is at the end. The fake list and the child write to one log, whose
 * order is compared.
 */
import { render } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { useSteadyView } from './useSteadyView';

const steps: string[] = [];
const list = { current: { prepareForLayoutAnimationRender: () => steps.push('keeps its rows') } };

const List = () => {
  steps.push('is drawn');
  return null;
};
function Conversation({ newest, isAtEnd }: { newest: string; isAtEnd: boolean }) {
  useSteadyView(list as never, { current: { isAtEnd, headerHeight: 0 } }, newest);
  return <List />;
}

it.each([
  ['at the end', true, ['keeps its rows', 'is drawn']],
  ['further up', false, ['is drawn']],
])(
  'has the list keep its rows where they are before it is drawn with a new message: %s',
  (_, isAtEnd, expected) => {
    const draw = (props: ComponentProps<typeof Conversation>) => <Conversation {...props} />;
    const page = render(draw({ newest: 'a', isAtEnd }));
    // Drops what the first drawing logged; only the one with the new message counts.
    steps.length = 0;
    page.rerender(draw({ newest: 'b', isAtEnd }));
    expect(steps).toEqual(expected);
  },
);
