/*
 * Checks that findNewGoal accepts a goal only if it stands last in the list, has the name that was
 * asked for, and is not the former goal.
 */
import { findNewGoal } from './savingsRules';

const goal = (id: string, name: string) => ({ id, name, imageUrl: '' });

it.each([
  ['a first one', [goal('1', 'Car')], undefined, '1'],
  ['one that takes another’s place', [goal('1', 'Car'), goal('2', 'Car')], { id: '1' }, '2'],
  ['none, where only the former is there', [goal('1', 'Car')], { id: '1' }, undefined],
  ['none, where the last is another', [goal('2', 'Car'), goal('3', 'Holiday')], { id: '1' }, undefined],
  ['none in an empty list', [], undefined, undefined],
])('finds %s', (_, goals, former, id) => expect(findNewGoal(goals, 'Car', former)?.id).toBe(id));
