interface Props {
  /** A rich text as JSON, or a plain one. */
  text: string
  size?: '$text300' | '$text200'
  align?: 'right'
  /** Begins with a few lines, and a way to read the rest. */
  showMore?: boolean
  onShowMorePress?(expanded: boolean): void
}

export function RichTextRenderer(_: Props) {
  return null
}
