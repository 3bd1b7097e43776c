import { Kind, parse, type FieldNode, type SelectionSetNode, type ValueNode } from 'graphql'
import { z } from 'zod'
import { body } from '../../http'
import type { Area } from '../../world'
import { contentIn, type Content, type ContentLanguage } from './content'

type Row = Record<string, unknown>
type Variables = Record<string, unknown>

const languages = ['fr', 'en', 'nl', 'es'] as const satisfies ContentLanguage[]
const operationSchema = z.strictObject({
  operationName: z.string(),
  query: z.string(),
  variables: z.looseObject({ locale: z.enum(languages) }),
})

class Refusal extends Error {}

/** Only what the query selects, so a field that the app forgets is missing here too. An empty field is null. */
function select(value: unknown, selectionSet: SelectionSetNode | undefined): unknown {
  if (!selectionSet || value === null || value === undefined) return value ?? null
  if (Array.isArray(value)) return value.map((one) => select(one, selectionSet))
  const row = value as Row
  return Object.fromEntries(
    selectionSet.selections.flatMap((one): [string, unknown][] => {
      if (one.kind === Kind.FIELD) {
        const name = one.name.value
        // Where a text may hold no records, the service has a list of strings there.
        if (one.selectionSet && (name === 'links' || (name === 'blocks' && !(name in row))))
          throw new Refusal(`Selections can't be made on scalars (field '${name}')`)
        return [[name, select(row[name], one.selectionSet)]]
      }
      if (one.kind !== Kind.INLINE_FRAGMENT) throw new Refusal('No named fragments here')
      if (one.typeCondition?.name.value !== row.__typename) return []
      return Object.entries(select(row, one.selectionSet) as Row)
    }),
  )
}

function valueOf(node: ValueNode, variables: Variables): unknown {
  if (node.kind === Kind.VARIABLE) return variables[node.name.value] ?? null
  if (node.kind === Kind.OBJECT)
    return Object.fromEntries(node.fields.map(({ name, value }) => [name.value, valueOf(value, variables)]))
  return 'value' in node ? node.value : null
}

/** The rows that a filter such as {slug: {eq: "sleep"}} keeps. */
function matches(row: Row, filter: unknown) {
  return Object.entries((filter ?? {}) as Record<string, { eq?: unknown; in?: unknown[] | null }>).every(
    ([field, wanted]) => ('eq' in wanted ? row[field] === wanted.eq : wanted.in?.includes(row[field])),
  )
}

function answerField(root: FieldNode, variables: Variables, content: Content) {
  const name = root.name.value
  const rows = content[name as keyof Content] as readonly Row[] | undefined
  if (!rows) throw new Refusal(`Field '${name}' doesn't exist on type 'Query'`)
  const given = Object.fromEntries(
    (root.arguments ?? []).map((one) => [one.name.value, valueOf(one.value, variables)]),
  )
  if (given.locale !== variables.locale) throw new Refusal('A query tells its language')
  const found = rows.filter((row) => matches(row, given.filter))
  const isList = name.startsWith('all') || name.endsWith('s')
  return select(isList ? found.slice(0, Number(given.first ?? 20)) : (found[0] ?? null), root.selectionSet)
}

/** The editors' content service, read by GraphQL. Its key is "local". */
export const contentService: Area = (world) => {
  for (const path of ['/content', '/content/preview'])
    world.outside.post(path, async (c) => {
      if (c.req.header('Authorization') !== 'local')
        return c.json({ data: [{ id: 'auth', attributes: { code: 'INVALID_AUTHORIZATION_HEADER' } }] }, 401)
      const { operationName, query, variables } = await body(c, operationSchema)
      try {
        const [operation] = parse(query, { noLocation: true }).definitions
        if (operation?.kind !== Kind.OPERATION_DEFINITION || operation.name?.value !== operationName)
          throw new Refusal(`No operation '${operationName}'`)
        const content = contentIn(variables.locale, new URL(c.req.url))
        const roots = operation.selectionSet.selections as readonly FieldNode[]
        const data = roots.map((root) => [
          (root.alias ?? root.name).value,
          answerField(root, variables, content),
        ])
        return c.json({ data: Object.fromEntries(data) })
      } catch (error) {
        // The service refuses with the status of a success.
        return c.json({ errors: [{ message: (error as Error).message }] })
      }
    })
}
