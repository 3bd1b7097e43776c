/** A text with paragraphs, headings, lists and links, as the storefront stores it. */
export interface RichTextNode {
  type: string
  children?: RichTextNode[]
  value?: string
}

/** Whether a value parsed from JSON is such a document. */
export function isRichText(value: unknown): value is RichTextNode {
  return typeof value === 'object' && value !== null && 'type' in value && value.type === 'root'
}

/** Its plain texts, in reading order. */
export const extractText = (node: RichTextNode): string[] => [
  ...(node.value ? [node.value] : []),
  ...(node.children ?? []).flatMap(extractText),
]
