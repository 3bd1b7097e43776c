import { useState } from 'react'
import { useWindowDimensions } from 'react-native'
import { Box } from '@/design-system'
import type { Size } from '@/platform/pictureSize'
import { DocumentPreview } from '../papers/preview/DocumentPreview'

/** For a scrolling page: a picture gets the height that it needs at the window's width. */
export function PrevoyanceDocumentPreview({ fileUri, mimeType }: { fileUri: string; mimeType: string }) {
  const width = Math.max(useWindowDimensions().width - 40, 1)
  const [picture, setPicture] = useState<Size>()
  const minHeight = picture?.width ? (picture.height * width) / picture.width : 350
  return (
    <Box sx={{ flex: 1, minHeight }}>
      <DocumentPreview
        fileUri={fileUri}
        documentType={mimeType}
        onImageLoad={({ source }) => setPicture(source)}
      />
    </Box>
  )
}
