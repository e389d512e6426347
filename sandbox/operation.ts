import type {Access, User} from './users';

export interface Call {
  /** The user who has sent the request. */
  user: User;
  body: Record<string, unknown>;
  query: Record<string, string>;
  /** The variable parts of the path: for "loans/7" and the pattern "loans/:id", `ids.id` is "7". */
  ids: Record<string, string>;
  /** Whether the request comes from an iPhone. iPhones can't pay at a shop's counter. */
  isIPhone: boolean;
  /** Translates a text to the user's language. Texts in JSON responses are translated automatically. */
  translate: (text: string) => string;
}

export interface Operation {
  method: string;
  path: string;
  /** The kinds of access that allow this request. "NONE" means that no token is needed. */
  access: Access | Access[] | 'NONE';
  /** Returns the JSON body of the response, or undefined for an empty one. */
  respond: (call: Call) => unknown;
}

const operation =
  (method: string) =>
  (
    path: string,
    respond: Operation['respond'],
    access: Operation['access'] = 'API',
  ): Operation => ({
    method,
    path,
    access,
    respond,
  });

export const get = operation('GET');
export const post = operation('POST');
export const put = operation('PUT');
export const del = operation('DELETE');

/** A response that rejects the request: `throw new Refusal(400, {message: 'Ese código no es'})`. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly body?: Record<string, unknown>,
  ) {
    super(`Refused with ${status}`);
  }
}

/**
 * Rejects the request, for example if an item doesn't exist: `find(id) ?? refuse(404, {message: 'No
 * encontramos esa compra.'})`.
 */
export function refuse(...reason: ConstructorParameters<typeof Refusal>): never {
  throw new Refusal(...reason);
}

/** A response that is a file instead of JSON. */
export class Document {
  constructor(
    readonly extension: '.html' | '.js' | '.json' | '.pdf' | '.png' | '.svg',
    readonly content: string | Uint8Array,
    readonly headers: Record<string, string> = {'Cache-Control': 'no-store'},
  ) {}
}

/** Browsers may cache pictures, because they never change. */
export const CACHE_FOR_A_DAY = {'Cache-Control': 'max-age=86400'};
