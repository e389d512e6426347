/** A list with what it has lost since, at its former place. */
export function putBack<Item extends {uuid: string}>(
  list: readonly Item[],
  former: readonly Item[],
  uuid: string,
): Item[] {
  const place = former.findIndex(item => item.uuid === uuid);
  return list.some(item => item.uuid === uuid)
    ? [...list]
    : [...list.slice(0, place), ...former.slice(place, place + 1), ...list.slice(place)];
}
