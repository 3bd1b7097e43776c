import { isRecord } from './caseConversion'

/**
 * What a value must look like to be used as a `Value`. The compiler refuses one that says less than the type, so a
 * field that a screen can do without is optional in the type:
 *
 *   'string', 'number', 'boolean', 'id'   a number may come as a text and the other way round; an id stays as it came
 *   [row]                                 a list: a row that doesn't fit is left out
 *   { id: 'number', 'note?': 'string' }   a record: every field that can't be null or missing, and those others that matter
 *   { '*': value }                        a record whose keys are data: a list, with a key for each row
 *   orNull(…), orElse(…, default), ifMissing(…, default), wholeList(row)
 *   { 'part?': orElse(part, null) }       a part that doesn't fit costs only itself, where "none" decides nothing
 *   'unknown'                             only for `unknown`, and for a mix such as `string | string[]`
 *
 * Fields that the shape doesn't name are kept as they are. Of a union of records, it names the common fields.
 */
export type Shape<Value> = unknown extends Value
  ? 'unknown'
  : | OrElse<Present<NonNullable<Value>>, Value>
    | ([Value] extends [{}] ? Present<Value> : OrNull<Present<NonNullable<Value>>>)

// The brackets keep a union in one piece.
type Present<Value> = [Value] extends [string]
  ? 'string'
  : [Value] extends [number]
    ? 'number'
    : [Value] extends [boolean]
      ? 'boolean'
      : [Value] extends [string | number]
        ? 'id'
        : [Value] extends [readonly (infer Row)[]]
          ? readonly [Shape<Row>] | WholeList<Shape<Row>>
          : [Value] extends [object]
            ? FieldShapes<Value>
            : 'unknown'

/** The shape of a record, as a type that another record's shape can spread. */
export type FieldShapes<Value, Name extends keyof Value = keyof Value> = string extends keyof Value
  ? { '*': Shape<Value[keyof Value]> }
  : { [Key in Name as Value[Key] extends {} ? Key : never]: Shape<Value[Key]> } & {
      [Key in Name as Value[Key] extends {} ? never : `${Key & string}?`]?: unknown extends Value[Key]
        ? 'unknown'
        : Shape<NonNullable<Value[Key]>> | OrElse<Present<NonNullable<Value[Key]>>, null>
    }

interface OrNull<Inner> {
  $: 'orNull'
  inner: Inner
}
interface OrElse<Inner, Value> {
  $: 'orElse'
  inner: Inner
  fallback: Value
  /** Set where only a missing value has the default. */
  isStrict?: true
}
interface WholeList<Row> {
  $: 'wholeList'
  inner: Row
}
type Rule = OrNull<AnyShape> | OrElse<AnyShape, unknown> | WholeList<AnyShape>

/** A shape, whatever its type. */
export type AnyShape =
  | 'string'
  | 'number'
  | 'boolean'
  | 'id'
  | 'unknown'
  | readonly [AnyShape]
  | Rule
  | { readonly [field: string]: AnyShape | undefined }

/** For a whole answer or a row that may be null. A field says so by its "?". */
export const orNull = <const Inner extends AnyShape>(inner: Inner): OrNull<Inner> => ({ $: 'orNull', inner })

/** The default stands in for a value that is missing or doesn't fit. */
export const orElse = <const Inner extends AnyShape, const Value>(inner: Inner, fallback: Value) =>
  ({ $: 'orElse', inner, fallback }) as OrElse<Inner, Value extends readonly [] ? [] : Value>

/** The default stands in for a value that is missing. One that can't be read is refused, since it isn't "none". */
export const ifMissing = <const Inner extends AnyShape, const Value>(inner: Inner, fallback: Value) => ({
  ...orElse(inner, fallback),
  isStrict: true as const,
})

export const orFalse = orElse('boolean', false)

/** For an amount or a count that the server leaves out where there is none. One that is only unknown isn't 0. */
export const orZero = ifMissing('number', 0)

/** A list that is wrong without one of its rows: they add up to a sum, or their place has a meaning. */
export const wholeList = <const Row extends AnyShape>(inner: Row): WholeList<Row> => ({
  $: 'wholeList',
  inner,
})

/** `faults` says what didn't fit, by its place and never by its value: it reaches the logs. */
export type Fit<Value> = { fits: true; value: Value; faults: string[] } | { fits: false; faults: string[] }

/** The value with its defaults and without the rows that don't fit. It is the very same value when all is well. */
export function fitShape<Value = unknown>(value: unknown, shape: AnyShape): Fit<Value> {
  const found = new Set<string>()
  const fitted = fit(value, shape, 'value', found)
  const faults = [...found]
  return fitted === UNFIT ? { fits: false, faults } : { fits: true, value: fitted as Value, faults }
}

/**
 * For what a write reads or is answered. What doesn't fit stays as it came, since the write has been made all the same.
 */
export function shaped<Answer>(answer: Answer, shape: AnyShape) {
  const fit = fitShape<Answer>(answer, shape)
  return fit.fits ? fit.value : answer
}

const UNFIT = Symbol('unfit')

/** With more digits, another number would come out. */
const IS_NUMBER = /^-?\d{1,15}(\.\d+)?$/

const isMissing = (value: unknown) => value === null || value === undefined
const isList = (shape: AnyShape): shape is readonly [AnyShape] => Array.isArray(shape)
const isRule = (shape: object): shape is Rule => '$' in shape

function refuse(value: unknown, place: string, faults: Set<string>) {
  faults.add(`${Array.isArray(value) ? 'list' : isMissing(value) ? 'nothing' : typeof value} at ${place}`)
  return UNFIT
}

function fit(value: unknown, shape: AnyShape, place: string, faults: Set<string>): unknown {
  if (typeof shape === 'string') {
    const isId = typeof value === 'string' || typeof value === 'number'
    if (shape === 'unknown' || (shape === 'id' ? isId : typeof value === shape)) return value
    if (shape === 'string' && typeof value === 'number') return String(value)
    if (shape === 'number' && typeof value === 'string' && IS_NUMBER.test(value)) return Number(value)
    return refuse(value, place, faults)
  }
  if (isList(shape)) return fitRows(value, shape[0], place, faults, false)
  if (!isRule(shape)) return fitFields(value, shape, place, faults)
  if (shape.$ === 'wholeList') return fitRows(value, shape.inner, place, faults, true)

  if (isMissing(value)) return shape.$ === 'orElse' ? shape.fallback : null
  const fitted = fit(value, shape.inner, place, faults)
  return fitted === UNFIT && shape.$ === 'orElse' && !shape.isStrict ? shape.fallback : fitted
}

function fitRows(list: unknown, row: AnyShape, place: string, faults: Set<string>, needsAll: boolean) {
  if (!Array.isArray(list)) return refuse(list, place, faults)
  const rows = list.map((one) => fit(one, row, `${place}[]`, faults)).filter((one) => one !== UNFIT)
  // A list that lost all its rows would read as "you have none".
  if (rows.length < list.length && (needsAll || !rows.length)) return UNFIT
  return rows.length === list.length && rows.every((one, index) => one === list[index]) ? list : rows
}

function fitEntries(record: Record<string, unknown>, row: AnyShape, place: string, faults: Set<string>) {
  const names = Object.keys(record)
  const entries = names.map((name) => [name, fit(record[name], row, `${place}.*`, faults)] as const)
  const fitted = entries.filter(([, one]) => one !== UNFIT)
  if (names.length && !fitted.length) return UNFIT
  return entries.every(([name, one]) => one === record[name]) ? record : Object.fromEntries(fitted)
}

function fitFields(
  record: unknown,
  fields: Readonly<Record<string, AnyShape | undefined>>,
  place: string,
  faults: Set<string>,
) {
  if (!isRecord(record)) return refuse(record, place, faults)
  if (fields['*']) return fitEntries(record, fields['*'], place, faults)
  let result = record
  for (const key of Object.keys(fields)) {
    const name = key.endsWith('?') ? key.slice(0, -1) : key
    const shape = fields[key]
    if (!shape || (name !== key && isMissing(record[name]))) continue
    const fitted = fit(record[name], shape, `${place}.${name}`, faults)
    if (fitted === UNFIT) return UNFIT
    if (fitted !== record[name]) result = { ...result, [name]: fitted }
  }
  return result
}
