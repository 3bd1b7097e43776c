import { Fragment } from 'react'
import { A, Em, Emoji, Highlight, Strike, Strong, Text, type TextProps } from '@/design-system'
import { APP_SCHEMES } from '@/platform/linkInbox'
import { openLink } from '../deep-links/openLink'
import { toRun, type InlineNode, type RichNode } from './tree'

/** What pressing a link to this address does. With nothing, its label is plain text. */
export type PressOf = (url: string) => (() => void) | undefined

const SCHEMES = ['http', 'https', 'mailto', 'tel', 'sms', ...Object.values(APP_SCHEMES)]

/** Only pages, mails, calls and the app's own links open. */
export const pressOfAddress: PressOf = (url) => {
  const address = url.trim()
  const isKnown = SCHEMES.some((scheme) => address.toLowerCase().startsWith(`${scheme}:`))
  return isKnown ? () => void openLink(address) : undefined
}

const Code = (props: TextProps) => <Text {...props} sx={{ backgroundColor: 'grey100' }} />
const marks = { strong: Strong, emphasis: Em, highlight: Highlight, strike: Strike, code: Code }
const noPress: PressOf = () => undefined

function draw(node: InlineNode, pressOf: PressOf) {
  if (typeof node === 'string') return node
  if (node.type === 'emoji') return <Emoji visual={node.name} size="size24" />
  if (node.type === 'link') {
    const press = node.children.some(Boolean) && pressOf(node.url)
    // Links don't nest.
    const label = <RichRun nodes={node.children} pressOf={press ? noPress : pressOf} />
    if (!press) return label
    return (
      <A onPress={press} sx={{ textDecorationLine: 'underline' }}>
        {label}
      </A>
    )
  }
  const Mark = marks[node.type]
  return (
    <Mark>
      <RichRun nodes={node.children} pressOf={pressOf} />
    </Mark>
  )
}

/** Rich text inside a text of the caller's, whose size and colour it takes. */
export function RichRun({ nodes, pressOf = pressOfAddress }: { nodes: RichNode[]; pressOf?: PressOf }) {
  return toRun(nodes).map((node, index) => <Fragment key={index}>{draw(node, pressOf)}</Fragment>)
}
