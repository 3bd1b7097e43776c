import { useRef, useState } from 'react'
import type { Id } from '@/api-sdk/core'
import { Alert, Screen } from '@/design-system'
import { keepCallbacks } from '@/shared/common-mobile/navigation/callbacks'
import { isDuplicate } from '@/shared/common-mobile/papers/sending/duplicate'
import { useT, type FrScreen } from '../../../../typed'
import { CustomDocumentPreview } from '../../../papers/custom-upload/CustomDocumentPreview'
import { useUploadDocuments } from '../../../papers/custom-upload/useUploadDocuments'

export default function BirthGrantPreviewScreen({
  navigation,
  route,
}: FrScreen<'BirthGrantUploadActionPreview'>) {
  const { previewedDoc, guaranteeTitle, guaranteeEmoji } = route.params
  const t = useT()
  const { uploadDocuments } = useUploadDocuments()
  const [pages, setPages] = useState([previewedDoc])
  const [status, setStatus] = useState<'sending' | 'failed'>()
  const groupId = useRef<Id>(undefined)

  const addPage = () =>
    navigation.navigate('UploadDocument', {
      documentCounts: pages.length,
      callbacks: keepCallbacks({
        handleUpload({ fileName, fileUri, mimeType }) {
          setPages((now) => [...now, { ...previewedDoc, fileName, fileUri, mimeType, pages: [{ fileUri }] }])
          navigation.navigate('BirthGrantUploadActionPreview', route.params)
        },
      }),
    })

  /** A second try sends only the pages that haven't arrived, into the same group. */
  async function send() {
    if (status === 'sending') return
    setStatus('sending')
    const result = await uploadDocuments(guaranteeTitle, guaranteeEmoji, pages, groupId.current).catch(
      () => undefined,
    )
    if (result) groupId.current = result.documentGroupId
    const unsent = pages.filter((_, index) => {
      const upload = result?.uploads[index]
      return !upload || (upload.status === 'rejected' && !isDuplicate(upload.reason.error))
    })
    if (unsent.length) {
      setPages(unsent)
      setStatus('failed')
    } else if (navigation.isFocused()) navigation.replace('LightSuccessfulDocUpload')
    else setStatus(undefined)
  }

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={guaranteeTitle} alwaysShowTitle leftItem={<Screen.BackButton />} />
      {status === 'failed' && (
        <Alert
          variant="negative"
          description={t('coverageTable:healthGuaranteeDetail.views.global.docUpload.failed')}
          sx={{ marginHorizontal: '$px16', marginBottom: '$px8' }}
        />
      )}
      <CustomDocumentPreview
        previewedDocs={pages}
        isUploading={status === 'sending'}
        onDocValidated={send}
        onAddPage={addPage}
      />
    </Screen.Container>
  )
}
