import { useMemo } from 'react'
import { useConfig } from '@/shared/common-mobile/config/ConfigProvider'
import { RichBlocks, type RichLook } from '@/shared/common-mobile/rich-text/RichBlocks'
import { pressOfAddress, RichRun, type PressOf } from '@/shared/common-mobile/rich-text/RichRun'
import { useOpen } from '../../typed'
import { HELP_PAGES } from '../help-pages/helpPages'
import { linkTarget } from './linkTarget'
import { HELP_PAGE_LINK, templateText } from './templateText'

interface Props extends Omit<RichLook, 'pressOf'> {
  text: string
  /** Inside a text of the caller's, whose size and colour it takes. */
  inline?: boolean
  withoutLinks?: boolean
}

/** A server's text in the guarantees' markup, with its links. */
export function TemplatedText({
  text,
  inline,
  withoutLinks,
  size = 'size12',
  color = 'grey800',
  weight,
}: Props) {
  const open = useOpen()
  const site = useConfig().KIVO_COM_HOST
  const nodes = useMemo(() => templateText(text), [text])

  const pressOf: PressOf = (url) => {
    if (withoutLinks) return undefined
    if (url.startsWith(HELP_PAGE_LINK)) {
      const modal = url.slice(HELP_PAGE_LINK.length)
      return Object.hasOwn(HELP_PAGES, modal) ? open('TemplatedTextModal', { modal }) : undefined
    }
    const target = linkTarget(url, site)
    return (target && open(target.name, target.params)) ?? pressOfAddress(url)
  }

  if (inline) return <RichRun nodes={nodes} pressOf={pressOf} />
  return <RichBlocks {...{ nodes, pressOf, size, color, weight }} />
}
