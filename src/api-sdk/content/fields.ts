import { isRecord } from '@/foundation/isRecord'

/**
 * What a field of a content record may hold. One declaration gives its type, its check and what a query asks for,
 * so no field can be checked and forgotten in the query.
 */
export interface Field<Value> {
  /** Where the value first goes wrong: "tasks.0.title", "" for the value itself. Nothing when it fits. */
  faultIn(value: unknown): string | undefined
  /** What a query selects below the field's name. */
  selection(): string
  /** The value without the empty fields that its record leaves out. The very same one when there are none. */
  tidy(value: unknown): unknown
  isOptional?: true
  /** Only for the compiler. */
  type?: Value
}

export type ValueOf<F> = F extends Field<infer Value> ? Value : never

type Fields = Record<string, Field<unknown>>
type OptionalName<F extends Fields> = {
  [Name in keyof F]: F[Name] extends { isOptional: true } ? Name : never
}[keyof F]
export type RecordOf<F extends Fields> = { [Name in Exclude<keyof F, OptionalName<F>>]: ValueOf<F[Name]> } & {
  [Name in OptionalName<F>]?: ValueOf<F[Name]>
}

export interface RecordField<F extends Fields, Value = RecordOf<F>> extends Field<Value> {
  fields: F
}

/** A value without parts. */
export const plain = <Value>(fits: (value: unknown) => boolean): Field<Value> => ({
  faultIn: (value) => (fits(value) ? undefined : ''),
  selection: () => '',
  tidy: (value) => value,
})

const at = (place: string | number, fault: string | undefined) =>
  fault === undefined ? undefined : [place, fault].filter((part) => part !== '').join('.')

export const text = plain<string>((value) => typeof value === 'string')
export const number = plain<number>((value) => typeof value === 'number')
export const flag = plain<boolean>((value) => typeof value === 'boolean')

export const integer = (least: number, most: number) =>
  plain<number>((value) => Number.isInteger(value) && Number(value) >= least && Number(value) <= most)

export const oneOf = <const Word extends string | number>(...words: Word[]) =>
  plain<Word>((value) => words.includes(value as Word))

export const textLike = (pattern: RegExp) =>
  plain<string>((value) => typeof value === 'string' && pattern.test(value))

/** The key must be there, and may hold null. */
export const nullable = <Value>(field: Field<Value>): Field<Value | null> => ({
  ...field,
  faultIn: (value) => (value === null ? undefined : field.faultIn(value)),
})

/** The key may be missing. The service answers null for it all the same, and `tidy` then takes it out. */
export const optional = <Value>(field: Field<Value>): Field<Value> & { isOptional: true } => ({
  ...field,
  isOptional: true,
})

/** The key may be missing, or hold null. */
export const maybe = <Value>(field: Field<Value>) => optional(nullable(field))

export function list<Value>(row: Field<Value>): Field<Value[]> {
  return {
    faultIn(value) {
      if (!Array.isArray(value)) return ''
      const faults = value.map((one) => row.faultIn(one))
      const index = faults.findIndex((fault) => fault !== undefined)
      return index < 0 ? undefined : at(index, faults[index])
    },
    selection: row.selection,
    tidy(value) {
      if (!Array.isArray(value)) return value
      const rows = value.map(row.tidy)
      return rows.every((one, index) => one === value[index]) ? value : rows
    },
  }
}

/** A list that holds exactly one. */
export function single<Value>(row: Field<Value>): Field<[Value]> {
  const rows = list(row)
  return {
    ...(rows as unknown as Field<[Value]>),
    faultIn: (value) => (Array.isArray(value) && value.length !== 1 ? '' : rows.faultIn(value)),
  }
}

/** Fields that the record has besides those are kept, and not looked at. */
export function record<const F extends Fields>(fields: F): RecordField<F> {
  const entries = Object.entries(fields)
  return {
    fields,
    faultIn(value) {
      if (!isRecord(value)) return ''
      for (const [name, field] of entries) {
        if (field.isOptional && !(name in value)) continue
        const fault = field.faultIn(value[name])
        if (fault !== undefined) return at(name, fault)
      }
      return undefined
    },
    selection: () => `{ ${entries.map(([name, field]) => `${name} ${field.selection()}`.trim()).join(' ')} }`,
    tidy(value) {
      if (!isRecord(value)) return value
      let result = value
      for (const [name, field] of entries) {
        const isEmpty = value[name] === null && field.isOptional && field.faultIn(null) !== undefined
        const tidied = isEmpty ? undefined : field.tidy(value[name])
        if (tidied === value[name]) continue
        result = result === value ? { ...value } : result
        if (isEmpty) delete result[name]
        else result[name] = tidied
      }
      return result
    },
  }
}

type WithName<Name extends string, F extends Fields> = F & { __typename: Field<Name> }

export interface KindField<Name extends string, F extends Fields> extends RecordField<WithName<Name, F>> {
  kind: Name
}

/** A record that tells its kind. */
export const kind = <const Name extends string, const F extends Fields>(name: Name, fields: F) =>
  ({ ...record({ __typename: oneOf(name), ...fields }), kind: name }) as unknown as KindField<Name, F>

/** One of several kinds, told apart by their `__typename`. */
export function either<const Kinds extends readonly KindField<string, Fields>[]>(
  ...kinds: Kinds
): Field<ValueOf<Kinds[number]>> {
  const kindOf = (value: unknown) =>
    isRecord(value) ? kinds.find((one) => one.kind === value.__typename) : undefined
  return {
    faultIn(value) {
      const found = kindOf(value)
      return found ? found.faultIn(value) : isRecord(value) ? '__typename' : ''
    },
    selection: () =>
      `{ __typename ${kinds.map((one) => `... on ${one.kind} ${one.selection()}`).join(' ')} }`,
    tidy: (value) => kindOf(value)?.tidy(value) ?? value,
  }
}

/** A value that the service gives whole, whatever it holds. */
export const whole = <Value>(field: Field<Value>): Field<Value> => ({ ...field, selection: () => '' })
