import { call, put } from 'typed-redux-saga';
import type { ApiResponse } from '@/api/endpoint';
import type { AnyAction } from '@/state/reducer';

/**
 * A change without a good answer may have been made all the same: the list tells. It gives what was looked for, and
 * nothing when that isn't there.
 */
export const lookFor = <Item>(
  getList: () => Promise<ApiResponse<Item[]>>,
  store: (items: Item[]) => AnyAction,
) =>
  function* <Found>(find: (items: Item[]) => Found): Generator<any, Found | undefined, any> {
    const { data } = yield* call(getList);
    if (!data) return undefined;
    yield* put(store(data));
    return find(data);
  };
