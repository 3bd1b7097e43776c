import { RichBlocks, type RichLook } from '@/shared/common-mobile/rich-text/RichBlocks'
import type { RichNode } from '@/shared/common-mobile/rich-text/tree'
import { pressOfLink } from './markup'

export const RichText = ({ nodes, ...look }: RichLook & { nodes: RichNode[] | null | undefined }) =>
  nodes ? <RichBlocks nodes={nodes} {...look} pressOf={pressOfLink} /> : null
