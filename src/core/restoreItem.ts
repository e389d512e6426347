/**
 * Puts a removed item back at its original position, for example after the request to remove it has failed.
 */
export function restoreItem<Item extends {uuid: string}>(
  list: readonly Item[],
  former: readonly Item[],
  uuid: string,
): Item[] {
  const index = former.findIndex(item => item.uuid === uuid);
  return list.some(item => item.uuid === uuid)
    ? [...list]
    : [...list.slice(0, index), ...former.slice(index, index + 1), ...list.slice(index)];
}
