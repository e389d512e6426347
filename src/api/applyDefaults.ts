import type {ApiResponse} from '#/api/response';

/**
 * What an answer has when the back end leaves a member out, written like its type: a list holds the
 * blank of its items, and a text stands for itself.
 *
 *     {title: '', card: maybe({number: ''}), rows: [{amount: needed({})}]}
 *
 * What is `optional` there may be missing, if the type says so. A record can't do without what is
 * `required`: it then counts as missing itself, and a list leaves it out. Records and lists can't be
 * forgotten here; a text, a number or a boolean is left out where the screens bear that.
 */
export type Defaults<Value> = Value extends readonly (infer Item)[]
  ? readonly [Defaults<Item>] | (IsFlat<Item> extends true ? readonly [] : never)
  : Value extends object
    ? BlankRecord<Value> & BlankOf<Value>
    : Value;

/** Never there: it only tells `withDefaults` the type of the answer. */
interface BlankOf<Value> {
  readonly blankOf?: (value: Value) => void;
}

/** A part of a blank that isn't simply filled in where it is missing. */
class Marked<Mark extends 'maybe' | 'needed', Part> {
  constructor(
    readonly mark: Mark,
    readonly defaults: Part,
  ) {}
}

export const optional = <Part>(defaults: NoInfer<Part>) =>
  new Marked<'maybe', Part>('maybe', defaults);

/** Nothing can stand for a text or a number that is needed. */
export function required<Part extends string | number | boolean>(): Marked<'needed', Part>;
export function required<Part>(defaults: NoInfer<Part>): Marked<'needed', Part>;
export function required(defaults?: unknown) {
  return new Marked('needed', defaults);
}

class Each<Part> {
  constructor(readonly item: Part) {}
}

/** Around the blank of items that stand under keys, such as their uuids, instead of in a list. */
export const each = <Part>(defaults: NoInfer<Part>) => new Each<Part>(defaults);

type MayBeMissing<Value> = undefined extends Value ? true : null extends Value ? true : false;

/** The names of a record's members that are records or lists themselves. */
type PartOf<Value> = {
  [Member in keyof Value]-?: [Extract<Value[Member], object>] extends [never] ? never : Member;
}[keyof Value];

/** Whether a record, or each item of a list, holds nothing but texts, numbers and the like. */
type IsFlat<Value> = Value extends readonly (infer Item)[]
  ? IsFlat<Item>
  : Value extends object
    ? [PartOf<Value>] extends [never]
      ? true
      : false
    : true;

/** All parts, but not a flat one that may be missing: whoever reads that has to ask for it anyway. */
type AskedFor<Value> = {
  [Member in PartOf<Value>]-?: [
    MayBeMissing<Value[Member]>,
    IsFlat<NonNullable<Value[Member]>>,
  ] extends [true, true]
    ? never
    : Member;
}[PartOf<Value>];

type BlankMember<Value> =
  | Defaults<NonNullable<Value>>
  | Marked<'needed', Defaults<NonNullable<Value>>>
  | (MayBeMissing<Value> extends true ? Marked<'maybe', Defaults<NonNullable<Value>>> : never);

type BlankMembers<Value> = {readonly [Member in keyof Value]?: BlankMember<Value[Member]>};

type BlankRecord<Value> = string extends keyof Value
  ?
      | Each<Defaults<Value[string & keyof Value]>>
      | (IsFlat<Value> extends true ? Record<string, never> : never)
  : [AskedFor<Value>] extends [never]
    ? BlankMembers<Value>
    : BlankMembers<Value> & Required<Pick<BlankMembers<Value>, AskedFor<Value>>>;

type Members = Record<string, unknown>;

const isMissing = (value: unknown) => value === undefined || value === null;

function fillInMembers(value: unknown, defaults: object): Members | undefined {
  const filled: Members = {...(value as Members | null | undefined)};
  for (const [member, part] of Object.entries(defaults)) {
    if (!(part instanceof Marked)) {
      filled[member] = applyDefaults(filled[member], part);
    } else if (!isMissing(filled[member])) {
      filled[member] = applyDefaults(filled[member], part.defaults);
    }
    if (isMissing(filled[member]) && part.mark !== 'maybe') {
      return undefined;
    }
  }
  return filled;
}

/** The value with all that its blank has. Undefined if it lacks what it can't do without. */
export function applyDefaults(value: unknown, defaults: unknown): unknown {
  if (Array.isArray(defaults)) {
    const items = Array.isArray(value) ? value : [];
    return defaults.length > 0
      ? items.map(item => applyDefaults(item, defaults[0])).filter(item => item !== undefined)
      : items;
  }
  if (defaults instanceof Each) {
    const items = Object.entries(value ?? {}).map(([key, item]) => [
      key,
      applyDefaults(item, defaults.item),
    ]);
    return Object.fromEntries(items.filter(([, item]) => item !== undefined));
  }
  return typeof defaults === 'object' && defaults
    ? fillInMembers(value, defaults)
    : (value ?? defaults);
}

/** Has the answer to a request filled in when it is read. */
export const withDefaults = async <Data>(
  defaults: Defaults<Data>,
  request: Promise<ApiResponse<Data>>,
): Promise<ApiResponse<Data>> => ({...(await request), defaults});
