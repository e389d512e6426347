import type {Operation} from './operation';

function decode(segment: string): string | undefined {
  try {
    return decodeURIComponent(segment);
  } catch {
    return undefined;
  }
}

/** The values for ":name" in the pattern. Undefined if the path doesn't match. */
function matchPath(pattern: string, path: string): Record<string, string> | undefined {
  const wanted = pattern.split('/');
  const given = path.split('/');
  if (wanted.length !== given.length) {
    return undefined;
  }
  const ids: Record<string, string> = {};
  for (const [index, segment] of wanted.entries()) {
    const text = given[index] ?? '';
    if (segment.startsWith(':')) {
      const id = decode(text);
      if (!id) {
        return undefined;
      }
      ids[segment.slice(1)] = id;
    } else if (segment !== text) {
      return undefined;
    }
  }
  return ids;
}

export function findOperation(operations: Operation[], method: string | undefined, path: string) {
  const matches = operations
    .filter(operation => operation.method === method)
    .flatMap(operation => {
      const ids = matchPath(operation.path, path);
      return ids ? [{operation, ids}] : [];
    })
    // An operation with fixed words comes before one that takes any word in their place.
    .sort((a, b) => Object.keys(a.ids).length - Object.keys(b.ids).length);
  return matches[0];
}
