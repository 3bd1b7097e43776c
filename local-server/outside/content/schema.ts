import { buildSchema } from 'graphql'
import { blocks, models, type Model } from './models'

const scalars: Record<string, string> = {
  Text: 'String',
  Flag: 'BooleanType',
  Number: 'FloatType',
  Json: 'JsonField',
  File: 'FileField',
  Color: 'ColorField',
}
export const modelNames = Object.keys(models) as Model[]

const capital = (name: string) => name.charAt(0).toUpperCase() + name.slice(1)

/** "allSpaces" for "space". */
export const listOf = (model: Model) => `all${capital(model).replace(/y$/, 'ie')}s`

/** In the service's language. Some fields need a type of their own. */
const types: string[] = []

/** Of several kinds a query asks by fragments. Where there are none, there are texts, which take no selection. */
function recordOf(kinds: string | undefined, name: string) {
  if (!kinds) return 'String'
  const records = kinds.split('|').map((kind) => `${kind}Record`)
  if (records.length === 1) return records[0]
  types.push(`union ${name} = ${records.join(' | ')}`)
  return name
}

function typeOf(type: string, place: string) {
  const [isRich, held] = /^Rich(?:\((.+)\))?$/.exec(type) ?? []
  if (!isRich) return scalars[type] ?? recordOf(type, `${place}Field`)
  const blocks = recordOf(held, `${place}BlocksField`)
  types.push(`type ${place}Field { value: JsonField! blocks: [${blocks}!]! links: [String!]! }`)
  return `${place}Field`
}

function writeField(kind: string, field: string) {
  const [name = '', type = 'Text'] = field.split(':')
  const place = `${capital(kind)}Model${capital(name)}`
  if (type.startsWith('[')) return `${name}: [${typeOf(type.slice(1, -1), place)}!]!`
  const locales = type === 'File' ? `_all${capital(name)}Locales: [FileFieldMultiLocaleField!]` : ''
  return `${name}: ${typeOf(type, place)} ${locales}`
}

for (const [kind, fields] of Object.entries({ ...models, ...blocks })) {
  const written = fields.split(' ').map((field) => writeField(kind, field))
  types.push(`type ${capital(kind)}Record { id: ItemId! ${written.join(' ')} }`)
}

/** What can be asked for by itself: one record, or a list. Both are picked by their texts. */
const roots = modelNames.map((model) => {
  const [record, filter] = [`${capital(model)}Record`, `${capital(model)}ModelFilter`]
  const texts = models[model].split(' ').filter((field) => !field.includes(':'))
  types.push(`input ${filter} { id: ItemIdFilter ${texts.map((name) => `${name}: StringFilter`).join(' ')} }`)
  const asked = `locale: SiteLocale fallbackLocales: [SiteLocale!] filter: ${filter}`
  return `${model}(${asked}): ${record} ${listOf(model)}(${asked} first: IntType): [${record}!]!`
})

/** What the editors' models make of the content service. A query that asks for anything else is refused. */
export const schema = buildSchema(`
scalar ItemId
scalar BooleanType
scalar IntType
scalar FloatType
scalar JsonField
enum SiteLocale { en es fr nl }
input ItemIdFilter { eq: ItemId in: [ItemId] }
input StringFilter { eq: String in: [String] }

type FileField {
  url: String!
  filename: String!
  md5: String!
  blurhash: String
  height: IntType
  width: IntType
  focalPoint: FocalPoint
  video: UploadVideoField
}
type FocalPoint { x: FloatType! y: FloatType! }
type UploadVideoField { duration: Int streamingUrl: String! thumbnailUrl: String! }
type FileFieldMultiLocaleField { locale: SiteLocale value: FileField }
type ColorField { alpha: IntType! blue: IntType! green: IntType! red: IntType! hex: String! }

${types.join('\n')}
type Query { ${roots.join(' ')} }
`)
