import type {Operation} from './operation';

/** The values for ":name" in the pattern, or undefined if the path doesn't match. */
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
    // A fixed path takes precedence over a pattern that also matches it.
    .sort((a, b) => Object.keys(a.ids).length - Object.keys(b.ids).length);
  return matches[0];
}
