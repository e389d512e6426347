import type {ApiResponse} from '#/api/response';

/**
 * Default values for members that may be missing in a response, in the shape of the response type:
 *
 *     {title: '', card: optional({number: ''}), rows: [{amount: required({}), label: ''}]}
 *
 * With these defaults, a missing `title` becomes an empty string, a missing `rows` becomes an empty list,
 * and a missing `card` stays missing. Rows without an `amount` are dropped, because that is required.
 *
 * TypeScript requires an entry for each nested record or list, except optional ones that hold only
 * primitives.
 */
export type Defaults<Value> = Value extends readonly (infer Item)[]
  ? readonly [Defaults<Item>] | (IsFlat<Item> extends true ? readonly [] : never)
  : Value extends object
    ? RecordDefaults<Value> & TypeMarker<Value>
    : Value;

/** This member is never set. It only lets TypeScript infer the response type in `withDefaults`. */
interface TypeMarker<Value> {
  readonly typeMarker?: (value: Value) => void;
}

/** Marks the defaults of a member as optional or required. */
class Marked<Mark extends 'optional' | 'required', Part> {
  constructor(
    readonly mark: Mark,
    readonly defaults: Part,
  ) {}
}

export const optional = <Part>(defaults: NoInfer<Part>) =>
  new Marked<'optional', Part>('optional', defaults);

/**
 * Marks a member as required: without it, its whole record counts as missing. Strings, numbers and booleans
 * need no default.
 */
export function required<Part extends string | number | boolean>(): Marked<'required', Part>;
export function required<Part>(defaults: NoInfer<Part>): Marked<'required', Part>;
export function required(defaults?: unknown) {
  return new Marked('required', defaults);
}

class Each<Part> {
  constructor(readonly item: Part) {}
}

/** Defaults for each value of a record whose keys are ids. */
export const each = <Part>(defaults: NoInfer<Part>) => new Each<Part>(defaults);

type MayBeMissing<Value> = undefined extends Value ? true : null extends Value ? true : false;

/** The keys of the members that are records or lists. */
type NestedKey<Value> = {
  [Member in keyof Value]-?: [Extract<Value[Member], object>] extends [never] ? never : Member;
}[keyof Value];

/** Whether a record, or each item of a list, holds only primitives. */
type IsFlat<Value> = Value extends readonly (infer Item)[]
  ? IsFlat<Item>
  : Value extends object
    ? [NestedKey<Value>] extends [never]
      ? true
      : false
    : true;

/**
 * The keys that must have an entry in the defaults. Optional members that hold only primitives need none,
 * because TypeScript already makes the screens check them for undefined.
 */
type RequiredKey<Value> = {
  [Member in NestedKey<Value>]-?: [
    MayBeMissing<Value[Member]>,
    IsFlat<NonNullable<Value[Member]>>,
  ] extends [true, true]
    ? never
    : Member;
}[NestedKey<Value>];

type MemberDefaults<Value> =
  | Defaults<NonNullable<Value>>
  | Marked<'required', Defaults<NonNullable<Value>>>
  | (MayBeMissing<Value> extends true ? Marked<'optional', Defaults<NonNullable<Value>>> : never);

type PartialDefaults<Value> = {readonly [Member in keyof Value]?: MemberDefaults<Value[Member]>};

type RecordDefaults<Value> = string extends keyof Value
  ?
      | Each<Defaults<Value[string & keyof Value]>>
      | (IsFlat<Value> extends true ? Record<string, never> : never)
  : [RequiredKey<Value>] extends [never]
    ? PartialDefaults<Value>
    : PartialDefaults<Value> & Required<Pick<PartialDefaults<Value>, RequiredKey<Value>>>;

type Members = Record<string, unknown>;

const isMissing = (value: unknown) => value === undefined || value === null;

function applyMemberDefaults(value: unknown, defaults: object): Members | undefined {
  const completed: Members = {...(value as Members | null | undefined)};
  for (const [member, part] of Object.entries(defaults)) {
    if (!(part instanceof Marked)) {
      completed[member] = applyDefaults(completed[member], part);
    } else if (!isMissing(completed[member])) {
      completed[member] = applyDefaults(completed[member], part.defaults);
    }
    if (isMissing(completed[member]) && part.mark !== 'optional') {
      return undefined;
    }
  }
  return completed;
}

/** Fills in the missing members of a parsed response. Returns undefined if a required member is missing. */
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
    ? applyMemberDefaults(value, defaults)
    : (value ?? defaults);
}

/** Attaches default values to a response. `doTavuApiRequest` uses them when it parses the body. */
export const withDefaults = async <Data>(
  defaults: Defaults<Data>,
  request: Promise<ApiResponse<Data>>,
): Promise<ApiResponse<Data>> => ({...(await request), defaults});
