import type { ApiResponse } from '@/api/endpoint';

/** The list tells what has become of a change: for `makeSure`. */
export const lookFor =
  <Item>(getList: () => Promise<ApiResponse<Item[]>>) =>
  <Found>(find: (items: Item[]) => Found | undefined) =>
  async () => {
    const { data } = await getList();
    return data && (find(data) || false);
  };
