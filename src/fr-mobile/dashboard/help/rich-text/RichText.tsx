import { useMemo } from 'react'
import type { Entry } from '@/platform/contentService'
import { RichBlocks } from '@/shared/common-mobile/rich-text/RichBlocks'
import type { Asset, LinkType } from '../content'
import { RichTextEmailProviders } from './RichTextEmailProviders'
import { RichTextMedia } from './RichTextMedia'
import { toRichNodes, type DocumentNode } from './toRichNodes'

const mediaOf = (asset: Asset | undefined) => asset?.fields && <RichTextMedia {...asset.fields} />

function embed({ nodeType, data }: DocumentNode) {
  if (nodeType === 'embedded-asset-block') return mediaOf(data?.target as Asset | undefined)
  const entry = data?.target as Entry<{ mobileMedia?: Asset; linkType?: LinkType }> | undefined
  switch (entry?.sys?.contentType?.sys?.id) {
    case 'adaptiveMedia':
      return mediaOf(entry.fields?.mobileMedia)
    case 'emailProviders':
      return <RichTextEmailProviders linkType={entry.fields?.linkType} />
    default:
      return null
  }
}

/** The body of a help article. */
export function RichText({ document }: { document: unknown }) {
  const nodes = useMemo(() => toRichNodes(document as DocumentNode, embed), [document])
  return <RichBlocks nodes={nodes} />
}
