import { useState } from 'react'
import { useWindowDimensions } from 'react-native'
import { usePublicUriQuery } from '@/api-sdk/be/documents'
import type { UserDocument } from '@/api-sdk/be/records/document'
import { Box, Loader } from '@/design-system'
import { DocumentPreview } from '@/shared/common-mobile/papers/looking/DocumentPreview'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { useT } from '../../typed'

const USUAL_HEIGHT = 350

/** A picture fills the width at its own proportions. */
export function UserDocumentFile({ document }: { document: UserDocument }) {
  const t = useT()
  const { width } = useWindowDimensions()
  const [heightToWidth, setHeightToWidth] = useState(0)
  const { data: fileUri, isError, refetch } = usePublicUriQuery(document.id, document.type)

  if (!fileUri && isError)
    return <IncompleteNotice message={t('app:userDocument.fileFailed')} onRetry={refetch} />
  return (
    <Box sx={{ flexGrow: 1, minHeight: heightToWidth * width || USUAL_HEIGHT, marginVertical: '$px16' }}>
      {fileUri ? (
        <DocumentPreview
          fileUri={fileUri}
          documentType={document.contentType}
          onImageLoad={({ source }) => setHeightToWidth(source.width && source.height / source.width)}
        />
      ) : (
        <Loader color="brand" sx={{ marginVertical: '$px24' }} />
      )}
    </Box>
  )
}
