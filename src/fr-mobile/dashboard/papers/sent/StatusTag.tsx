import { Box, Tag } from '@/design-system'
import type { DocumentTag } from './documentTags'

/** Where a document, a group or a request stands, under the title of its screen. */
export function StatusTag({ tag }: { tag: DocumentTag | undefined }) {
  if (!tag?.tagText) return null
  return (
    <Box sx={{ marginTop: '$px8' }}>
      <Tag color={tag.tagColor} highContrast>
        {tag.tagText}
      </Tag>
    </Box>
  )
}
