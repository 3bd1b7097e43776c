import { Logger } from '@/foundation/logger'
import { useLanguage } from '@/foundation/texts'
import { ApiError, UnexpectedAnswerError, useApiQuery, type CallerOptions } from '../core'
import { askContent } from './client'
import { Fault, filledList, type Field } from './fields'

const told = new Set<string>()

/** How editors' slips are found: each is logged once, by its place and never by its value. */
function tell({ place }: Fault) {
  if (!told.has(place)) Logger.error('A content record does not fit', { place })
  told.add(place)
}

/** Gives what fits of a value, or throws. `name` stands for it in the log. */
export const makeValidateFunc =
  <Value>(field: Field<Value>, name: string) =>
  (value: unknown): Value => {
    const known = field.read(value, (fault) => tell(fault.within(name)))
    if (!(known instanceof Fault)) return known
    const fault = known.within(name)
    tell(fault)
    throw new UnexpectedAnswerError([fault.place])
  }

/** A row that doesn't fit costs only itself. Without any, the answer would read as "there are none". */
export const makeValidateArrayFunc = <Value>(field: Field<Value>, name: string) =>
  makeValidateFunc(filledList(field), name)

type Variable = string | readonly string[] | null | undefined
/** By what records are picked, with the service's name for its type. */
const TYPES = { id: 'ItemId', ids: '[ItemId]', slug: 'String', code: 'String' } as const
type Filters = Record<string, keyof typeof TYPES>
type Variables<Given extends Filters> = {
  [Name in keyof Given]: (Given[Name] extends 'ids' ? readonly string[] : string) | null | undefined
}

interface Declaration<Given extends Filters, Value, Out> {
  /** The operation's name, by which the service counts its uses. */
  operation: string
  /** The query's name in the cache. */
  key: string
  /** What each variable of the query picks the records by. */
  variables: Given
  /** What the service calls it, and the answer's only field: "space" for one, "allSpaces" for a list. */
  root: string
  field: Field<Value>
  /** Checks the answer, and may give it another form. */
  validate: (value: unknown) => Out
  /** Whether a variable may be null or empty. By default the query waits for one that isn't. */
  runsWhen?: 'set' | 'defined'
}

function writeQuery({ operation, variables, root, field }: Declaration<Filters, unknown, unknown>) {
  const filters = Object.entries(variables)
  const given = ['$locale: SiteLocale', ...filters.map(([name, by]) => `$${name}: ${TYPES[by]}`)]
  const conditions = filters.map(([name, by]) =>
    by === 'ids' ? `id: {in: $${name}}` : `${by}: {eq: $${name}}`,
  )
  // What isn't translated is empty unless another language may take its place, and the editors write in French first.
  // The service gives twenty rows unless it is asked for more.
  const asked = [
    'locale: $locale',
    'fallbackLocales: [fr]',
    conditions.length && `filter: {${conditions.join()}}`,
    root.startsWith('all') && 'first: 100',
  ].filter(Boolean)
  return `query ${operation}(${given.join(', ')}) { ${root}(${asked.join(', ')}) ${field.selection()} }`
}

const isReady = (variable: Variable, runsWhen: 'set' | 'defined') =>
  runsWhen === 'defined' ? variable !== undefined : Boolean(variable?.length)

/**
 * The hook of one query. It is asked again when the app's language changes. The answer is cached as it came,
 * and checked on its way to each reader.
 */
export function contentQuery<const Given extends Filters, Value, Out>(
  declaration: Declaration<Given, Value, Out>,
) {
  const { operation, key, root, validate, runsWhen = 'set' } = declaration
  // One function for all readers: a new one at each render would check the answer anew.
  const select = (data: Record<string, unknown>) => validate(data[root])
  let query: string | undefined

  return function useContent(variables: Variables<Given>, options: Pick<CallerOptions<Out>, 'enabled'> = {}) {
    const locale = useLanguage()
    const given = Object.keys(declaration.variables).map((name) => variables[name] as Variable)
    return useApiQuery(
      ['dato', key, ...given.map((one) => (Array.isArray(one) ? one.join() : one)), locale],
      async () => {
        query ??= writeQuery(declaration)
        const data = await askContent({
          operationName: operation,
          query,
          variables: { ...variables, locale },
        })
        // The service answers for a record that isn't there with the status of a success.
        if (data[root] === null) throw new ApiError(404, `No ${root}`)
        return data
      },
      {
        shape: { '*': 'unknown' },
        select,
        enabled: options.enabled !== false && given.every((one) => isReady(one, runsWhen)),
      },
    )
  }
}
