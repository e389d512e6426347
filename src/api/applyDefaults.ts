import type {ApiResponse} from '#/api/response';

/**
 * Default values for properties that may be missing in a response, in the shape of the response type:
 *
 *     {title: '', card: optional({number: ''}), rows: [{amount: required({}), label: ''}]}
 *
 * If `title` or `rows` is missing, it becomes an empty string or list. A missing `card` stays missing. An
 * item of `rows` without an `amount` is dropped.
 *
 * TypeScript reports an error if a nested object or list has no defaults. Only optional ones that contain
 * nothing but primitives need none.
 */
export type Defaults<Value> = Value extends readonly (infer Item)[]
  ? readonly [Defaults<Item>] | (IsFlat<Item> extends true ? readonly [] : never)
  : Value extends object
    ? RecordDefaults<Value> & TypeMarker<Value>
    : Value;

/** This property is never set. It only lets TypeScript infer the response type in `withDefaults`. */
interface TypeMarker<Value> {
  readonly typeMarker?: (value: Value) => void;
}

/** The defaults of a property that `optional` or `required` has marked. */
class Marked<Mark extends 'optional' | 'required', Part> {
  constructor(
    readonly mark: Mark,
    readonly defaults: Part,
  ) {}
}

export const optional = <Part>(defaults: NoInfer<Part>) =>
  new Marked<'optional', Part>('optional', defaults);

/**
 * Marks a property as required. If it is missing, the object that contains it counts as missing too. Strings,
 * numbers and booleans need no defaults.
 */
export function required<Part extends string | number | boolean>(): Marked<'required', Part>;
export function required<Part>(defaults: NoInfer<Part>): Marked<'required', Part>;
export function required(defaults?: unknown) {
  return new Marked('required', defaults);
}

class Each<Part> {
  constructor(readonly item: Part) {}
}

/** Defaults for each value of an object whose keys are ids. */
export const each = <Part>(defaults: NoInfer<Part>) => new Each<Part>(defaults);

type MayBeMissing<Value> = undefined extends Value ? true : null extends Value ? true : false;

/** The keys of the properties that are objects or lists. */
type NestedKey<Value> = {
  [Property in keyof Value]-?: [Extract<Value[Property], object>] extends [never]
    ? never
    : Property;
}[keyof Value];

/** Whether an object, or each item of a list, contains only primitives. */
type IsFlat<Value> = Value extends readonly (infer Item)[]
  ? IsFlat<Item>
  : Value extends object
    ? [NestedKey<Value>] extends [never]
      ? true
      : false
    : true;

/**
 * The keys that must have defaults. Optional properties that contain only primitives need none, because
 * TypeScript already makes the screens check them for undefined.
 */
type RequiredKey<Value> = {
  [Property in NestedKey<Value>]-?: [
    MayBeMissing<Value[Property]>,
    IsFlat<NonNullable<Value[Property]>>,
  ] extends [true, true]
    ? never
    : Property;
}[NestedKey<Value>];

type PropertyDefaults<Value> =
  | Defaults<NonNullable<Value>>
  | Marked<'required', Defaults<NonNullable<Value>>>
  | (MayBeMissing<Value> extends true ? Marked<'optional', Defaults<NonNullable<Value>>> : never);

type PartialDefaults<Value> = {
  readonly [Property in keyof Value]?: PropertyDefaults<Value[Property]>;
};

type RecordDefaults<Value> = string extends keyof Value
  ?
      | Each<Defaults<Value[string & keyof Value]>>
      | (IsFlat<Value> extends true ? Record<string, never> : never)
  : [RequiredKey<Value>] extends [never]
    ? PartialDefaults<Value>
    : PartialDefaults<Value> & Required<Pick<PartialDefaults<Value>, RequiredKey<Value>>>;

type Properties = Record<string, unknown>;

const isMissing = (value: unknown) => value === undefined || value === null;

function applyPropertyDefaults(value: unknown, defaults: object): Properties | undefined {
  const completed: Properties = {...(value as Properties | null | undefined)};
  for (const [property, part] of Object.entries(defaults)) {
    if (!(part instanceof Marked)) {
      completed[property] = applyDefaults(completed[property], part);
    } else if (!isMissing(completed[property])) {
      completed[property] = applyDefaults(completed[property], part.defaults);
    }
    if (isMissing(completed[property]) && part.mark !== 'optional') {
      return undefined;
    }
  }
  return completed;
}

/** Fills in the missing properties of a parsed response. Returns undefined if a required one is missing. */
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
    ? applyPropertyDefaults(value, defaults)
    : (value ?? defaults);
}

/** Attaches default values to a response. `doTavuApiRequest` uses them when it parses the body. */
export const withDefaults = async <Data>(
  defaults: Defaults<Data>,
  request: Promise<ApiResponse<Data>>,
): Promise<ApiResponse<Data>> => ({...(await request), defaults});
