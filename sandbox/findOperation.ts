import type {Operation} from './operation';

/**
 * Matches a path with a pattern. For "loans/7" and "loans/:id", returns `{id: '7'}`. Without a match, returns
 * undefined.
 */
function matchPath(pattern: string, path: string) {
  const match = path.match(`^${pattern.replace(/:(\w+)/g, '(?<$1>[^/]+)')}$`);
  const ids = Object.entries(match?.groups ?? {});
  try {
    return match && Object.fromEntries(ids.map(([name, id]) => [name, decodeURIComponent(id)]));
  } catch {
    return undefined;
  }
}

export function findOperation(operations: Operation[], method: string | undefined, path: string) {
  const matches = operations
    .filter(operation => operation.method === method)
    .flatMap(operation => {
      const ids = matchPath(operation.path, path);
      return ids ? [{operation, ids}] : [];
    })
    // If several patterns match, the one with the fewest variable parts comes first.
    .sort((a, b) => Object.keys(a.ids).length - Object.keys(b.ids).length);
  return matches[0];
}
