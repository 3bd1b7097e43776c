import {
  defaultFieldResolver,
  execute,
  getNullableType,
  isListType,
  parse,
  validate,
  type GraphQLFieldResolver,
} from 'graphql'
import { z } from 'zod'
import { body } from '../../http'
import type { Area } from '../../world'
import { contentIn, type ContentLanguage } from './content'
import type { Model } from './models'
import { listOf, modelNames, schema } from './schema'

const operation = z.strictObject({
  operationName: z.string(),
  query: z.string(),
  variables: z.looseObject({}),
})

interface Asked {
  locale?: ContentLanguage
  fallbackLocales?: ContentLanguage[]
  /** Such as {slug: {eq: "sleep"}}. */
  filter?: Record<string, { eq?: unknown; in?: unknown[] | null }>
  first?: number
}

/** Both fields of a kind: one record, and a list. */
function answersOf(model: Model, page: URL) {
  const find = ({ locale = 'fr', fallbackLocales, filter = {} }: Asked) =>
    (contentIn(locale, page, fallbackLocales)[model] as Record<string, unknown>[]).filter((row) =>
      Object.entries(filter).every(([field, wanted]) =>
        'eq' in wanted ? row[field] === wanted.eq : wanted.in?.includes(row[field]),
      ),
    )
  return {
    [model]: (asked: Asked) => find(asked)[0],
    [listOf(model)]: (asked: Asked) => find(asked).slice(0, asked.first ?? 20),
  }
}

/** What the editors leave out is null, and a list is empty. */
const resolve: GraphQLFieldResolver<unknown, unknown> = (...asked) =>
  defaultFieldResolver(...asked) ?? (isListType(getNullableType(asked[3].returnType)) ? [] : null)

function check(query: string) {
  const document = parse(query)
  return { document, faults: validate(schema, document) }
}
/** A long query takes a while to check, and the app's stay the same. */
const checked = new Map<string, ReturnType<typeof check>>()

/** The editors' content service, read by GraphQL. Its token is "local". */
export const contentService: Area = (world) => {
  for (const path of ['/content', '/content/preview'])
    world.outside.post(path, async (c) => {
      if (c.req.header('Authorization') !== 'Bearer local')
        return c.json({ data: [{ id: 'auth', attributes: { code: 'INVALID_AUTHORIZATION_HEADER' } }] }, 401)
      const { operationName, query, variables } = await body(c, operation)
      const page = new URL(c.req.url)
      const { document, faults } = checked.get(query) ?? check(query)
      checked.set(query, { document, faults })
      // The service refuses with the status of a success.
      if (faults.length) return c.json({ errors: faults })
      return c.json(
        await execute({
          schema,
          document,
          operationName,
          variableValues: variables,
          fieldResolver: resolve,
          rootValue: Object.assign({}, ...modelNames.map((model) => answersOf(model, page))),
        }),
      )
    })
}
