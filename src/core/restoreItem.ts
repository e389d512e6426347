/** Restores a removed item at its original position, to roll back an optimistic removal. */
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
