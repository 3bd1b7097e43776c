import type { Document, Node } from 'datocms-structured-text-utils'
import { Fault, list, number, oneOf, optional, record, text, whole, type Field, type ValueOf } from './fields'

type NodeType = Exclude<Node['type'], 'root' | 'inlineBlock'>

const nodes = (...types: NodeType[]) =>
  list<Node>({
    read(value, tell) {
      const type = (value as Node | null)?.type as NodeType
      return types.includes(type) ? (shapes[type].read(value, tell) as Node | Fault) : new Fault('')
    },
    selection: () => '',
  })

const meta = optional(list(record({ id: text, value: text })))
const style = optional(text)
const inline = nodes('span', 'link', 'itemLink', 'inlineItem')
const item = text

const shapes: Record<NodeType, Field<unknown>> = {
  paragraph: record({ style, children: inline }),
  heading: record({ level: oneOf(1, 2, 3, 4, 5, 6), style, children: inline }),
  list: record({ style: oneOf('bulleted', 'numbered'), children: nodes('listItem') }),
  listItem: record({ children: nodes('list', 'paragraph') }),
  code: record({ code: text, language: optional(text), highlight: optional(list(number)) }),
  blockquote: record({ attribution: optional(text), children: nodes('paragraph') }),
  block: record({ item }),
  thematicBreak: record({}),
  span: record({ value: text, marks: optional(list(text)) }),
  link: record({ url: text, meta, children: nodes('span') }),
  itemLink: record({ item, meta, children: nodes('span') }),
  inlineItem: record({ item }),
}

const topNodes = nodes('paragraph', 'heading', 'list', 'code', 'blockquote', 'block', 'thematicBreak')

/** A record that stands in a text. Its further fields depend on its kind. */
export interface ContentBlockRef {
  __typename: string
  id: string
}

const value = whole(
  record({
    schema: oneOf('dast'),
    document: record({ type: oneOf('root'), children: topNodes }) as unknown as Field<Document['document']>,
  }),
)

/** Rich text, in the content service's own format. `block` says what is asked of the records that stand in it. */
export const structuredTextWith = <Block>(block: Field<Block>) =>
  record({ value, blocks: optional(list(block)) })

/** Without the records in it: where a text may hold none, the service refuses to be asked for them. */
export const structuredText = record({ value })
export type StructuredTextValue<Block = ContentBlockRef> = ValueOf<
  ReturnType<typeof structuredTextWith<Block>>
>
