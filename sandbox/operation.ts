import type {Access, User} from './users';

export interface Call {
  /** The user whom the token belongs to. */
  user: User;
  body: Record<string, unknown>;
  query: Record<string, string>;
  /** The values for ":name" in the operation's path. */
  ids: Record<string, string>;
  /** Whether the request comes from an iPhone, whose wallet doesn't support the cards for shops. */
  isIPhone: boolean;
  /** Translates a text to the caller's language. Texts in a response are translated automatically. */
  translate: (text: string) => string;
}

export interface Operation {
  method: string;
  path: string;
  /** The access that the caller's token must have, or one of several. "NONE" needs no token. */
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

/** For items that don't exist: `find(id) ?? refuse(404, {message: 'No encontramos esa compra.'})`. */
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
