import type {ApiResponse} from '#/api/response';

/**
 * What an answer has when the back end leaves a member out, written like its type: a list holds the
 * blank of its items, and a text stands for itself.
 *
 *     {title: '', 'card?': {number: ''}, rows: [{'amount!': {}}]}
 *
 * A member with "?" may be missing. A record can't do without one with "!": it then counts as missing
 * itself, and a list leaves it out.
 */
export type Blank<Value> = Value extends readonly (infer Item)[]
  ? readonly [Blank<NonNullable<Item>>] | readonly []
  : Value extends object
    ? {
        readonly [Member in keyof Value & string as Member | `${Member}?` | `${Member}!`]?: Blank<
          NonNullable<Value[Member]>
        >;
      }
    : Value;

type Members = Record<string, unknown>;

function fillInMembers(value: unknown, blank: object): Members | undefined {
  const filled: Members = {...(value as Members | null | undefined)};
  for (const [name, part] of Object.entries(blank)) {
    const member = name.replace(/[?!]$/, '');
    const isLeftOut = member !== name && (filled[member] ?? undefined) === undefined;
    if (!isLeftOut) {
      filled[member] = fillIn(filled[member], part);
    }
    if (name.endsWith('!') && (filled[member] ?? undefined) === undefined) {
      return undefined;
    }
  }
  return filled;
}

/** The value with all that its blank has. Undefined if it lacks what it can't do without. */
export function fillIn(value: unknown, blank: unknown): unknown {
  if (Array.isArray(blank)) {
    const items = Array.isArray(value) ? value : [];
    return blank.length > 0
      ? items.map(item => fillIn(item, blank[0])).filter(item => item !== undefined)
      : items;
  }
  return typeof blank === 'object' && blank ? fillInMembers(value, blank) : (value ?? blank);
}

/** Has the answer to a request filled in when it is read. */
export const withBlank = async <Answer>(
  blank: Blank<Answer>,
  request: Promise<ApiResponse<Answer>>,
): Promise<ApiResponse<Answer>> => ({...(await request), blank});
