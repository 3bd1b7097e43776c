import { Platform } from 'react-native'
import type { RichNode } from '@/shared/common-mobile/rich-text/tree'

/** Begins the address of a link to one of the help pages. */
export const HELP_PAGE_LINK = 'help-page:'

function link(prefix: string, inside: string): RichNode {
  const [target = '', label = prefix ? '' : target] = inside.split(', ')
  return { type: 'link', url: prefix + target, children: templateText(label) }
}

// The order is part of the format, and so are its quirks: the server's texts are written for them.
const RULES: [pattern: RegExp, toNode: (inside: string) => RichNode][] = [
  [/ul\{([^}]*)\}/, (inside) => ({ type: 'list', items: inside.split('; ').map(templateText) })],
  [/p\{([^}]*)\}/, (inside) => ({ type: 'paragraph', children: templateText(inside) })],
  [/\*{3}([^*]*)\*{3}/, (inside) => ({ type: 'highlight', children: templateText(inside) })],
  [/\*{2}([^*]*)\*{2}/, (inside) => ({ type: 'strong', children: templateText(inside) })],
  [/(:[^:|\s]*:)/, (name) => (Platform.OS === 'android' ? '' : { type: 'emoji', name })],
  [/modalLink\((.*?)\)/, (inside) => link(HELP_PAGE_LINK, inside)],
  [/externalLink\((.*?)\)/, (inside) => link('', inside)],
  [/(<br\/>)/, () => '\n'],
  [/(&nbsp;)/i, () => '\u00a0'],
  [/(&nbthinsp;)/i, () => ' '],
]

function cut(text: string, rule: number): RichNode[] {
  const [pattern, toNode] = RULES[rule] ?? []
  if (!pattern || !toNode) return [text]
  // Each pattern captures once, so every second piece is a match.
  return text.split(pattern).flatMap((piece, index) => (index % 2 ? [toNode(piece)] : cut(piece, rule + 1)))
}

/** Reads a text in the guarantees' markup. What isn't well formed stays as it is written. */
export const templateText = (text: string): RichNode[] => cut(text.replace(/[\r\n]/g, ''), 0).filter(Boolean)
