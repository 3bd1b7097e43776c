import { isDefined } from '@/foundation/isDefined'
import { isRecord } from '@/foundation/isRecord'

/** Where a value first goes wrong: "tasks.0.title", "" for the value itself. */
export class Fault {
  constructor(readonly place: string) {}

  within = (place: string | number) => new Fault([place, this.place].filter((part) => part !== '').join('.'))
}

/** Gets the place of each part that was left out. */
type Tell = (fault: Fault) => void

/**
 * What a field of a content record may hold. One declaration gives its type, its check and what a query asks for,
 * so no field can be checked and forgotten in the query.
 */
export interface Field<Value> {
  /**
   * The value without what it can do without: what the editors haven't finished costs the smallest part that holds it.
   * The very same value when there is nothing to leave out.
   */
  read(value: unknown, tell: Tell): Value | Fault
  /** What a query selects below the field's name. */
  selection(): string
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
  read: (value) => (fits(value) ? (value as Value) : new Fault('')),
  selection: () => '',
})

export const text = plain<string>((value) => typeof value === 'string')
export const number = plain<number>((value) => typeof value === 'number')
export const flag = plain<boolean>((value) => typeof value === 'boolean')

export const integer = (least: number, most: number) =>
  plain<number>((value) => Number.isInteger(value) && Number(value) >= least && Number(value) <= most)

export const oneOf = <const Word extends string | number>(...words: Word[]) =>
  plain<Word>((value) => words.includes(value as Word))

export const textLike = (pattern: RegExp) =>
  plain<string>((value) => typeof value === 'string' && pattern.test(value))

/** It may hold null, which also stands for what doesn't fit. */
export const nullable = <Value>(field: Field<Value>): Field<Value | null> => ({
  ...field,
  read(value, tell) {
    const known = isDefined(value) ? field.read(value, tell) : null
    if (!(known instanceof Fault)) return known
    tell(known)
    return null
  },
})

/** It may be missing, which also stands for what doesn't fit. The service answers null for a missing one. */
export const optional = <Value>(field: Field<Value>): Field<Value> & { isOptional: true } => ({
  ...field,
  isOptional: true,
})

/** It may be missing, or hold null. */
export const maybe = <Value>(field: Field<Value>) => optional(nullable(field))

/** How many of its rows a list needs to be of use. */
type Needed = 'all' | 'one' | 'none'

function readRows<Value>(rows: unknown, row: Field<Value>, tell: Tell, needed: Needed): Value[] | Fault {
  if (!Array.isArray(rows)) return new Fault('')
  const faults: Fault[] = []
  const known = rows.flatMap((one: unknown, index) => {
    const read = row.read(one, (fault) => tell(fault.within(index)))
    if (!(read instanceof Fault)) return [read]
    faults.push(read.within(index))
    return []
  })
  if (faults[0] && (needed === 'all' || (needed === 'one' && !known.length))) return faults[0]
  faults.forEach(tell)
  return known.length === rows.length && known.every((one, index) => one === rows[index]) ? rows : known
}

const listThatNeeds =
  (needed: Needed) =>
  <Value>(row: Field<Value>): Field<Value[]> => ({
    read: (value, tell) => readRows(value, row, tell, needed),
    selection: row.selection,
  })

/** A row that doesn't fit is left out. */
export const list = listThatNeeds('none')

/** Likewise, but the last row can't be left out: a question without answers would have no way on. */
export const filledList = listThatNeeds('one')

/** A list that is wrong without one of its rows. */
export const wholeList = listThatNeeds('all')

/** A list that holds exactly one. */
export const single = <Value>(row: Field<Value>): Field<[Value]> => ({
  read(value, tell) {
    const rows = readRows(value, row, tell, 'all')
    return rows instanceof Fault || rows.length === 1 ? (rows as [Value] | Fault) : new Fault('')
  },
  selection: row.selection,
})

/** Fields that the record has besides those are kept, and not looked at. */
export function record<const F extends Fields>(fields: F): RecordField<F> {
  const entries = Object.entries(fields)
  return {
    fields,
    read(value, tell) {
      if (!isRecord(value)) return new Fault('')
      let result = value
      for (const [name, field] of entries) {
        if (field.isOptional && !(name in value)) continue
        const known = field.read(value[name], (fault) => tell(fault.within(name)))
        if (known === value[name]) continue
        if (known instanceof Fault && !field.isOptional) return known.within(name)
        result = result === value ? { ...value } : result
        if (!(known instanceof Fault)) result[name] = known
        else {
          if (value[name] !== null) tell(known.within(name))
          delete result[name]
        }
      }
      return result as RecordOf<F>
    },
    selection: () => `{ ${entries.map(([name, field]) => `${name} ${field.selection()}`.trim()).join(' ')} }`,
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
export const either = <const Kinds extends readonly KindField<string, Fields>[]>(
  ...kinds: Kinds
): Field<ValueOf<Kinds[number]>> => ({
  read(value, tell) {
    if (!isRecord(value)) return new Fault('')
    const found = kinds.find((one) => one.kind === value.__typename)
    return found ? (found.read(value, tell) as ValueOf<Kinds[number]>) : new Fault('__typename')
  },
  selection: () => `{ __typename ${kinds.map((one) => `... on ${one.kind} ${one.selection()}`).join(' ')} }`,
})

/** A value that the service gives whole, whatever it holds. */
export const whole = <Value>(field: Field<Value>): Field<Value> => ({ ...field, selection: () => '' })
