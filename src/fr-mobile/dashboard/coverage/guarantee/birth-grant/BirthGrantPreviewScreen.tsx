import { useRef, useState } from 'react'
import type { Id } from '@/api-sdk/core'
import { Alert, Box, Screen, showToast } from '@/design-system'
import { keepCallbacks } from '@/shared/common-mobile/navigation/callbacks'
import { isDuplicate } from '@/shared/common-mobile/papers/sending/duplicate'
import { useT, type FrScreen } from '../../../../typed'
import { CustomDocumentPreview } from '../../../papers/custom-upload/CustomDocumentPreview'
import { KnownDocumentNotice } from '../../../papers/custom-upload/KnownDocumentNotice'
import { useUploadDocuments } from '../../../papers/custom-upload/useUploadDocuments'

export default function BirthGrantPreviewScreen({
  navigation,
  route,
}: FrScreen<'BirthGrantUploadActionPreview'>) {
  const { previewedDoc, guaranteeTitle, guaranteeEmoji } = route.params
  const t = useT()
  const { uploadDocuments } = useUploadDocuments()
  const [pages, setPages] = useState([previewedDoc])
  const [status, setStatus] = useState<'sending' | 'failed' | 'known'>()
  const groupId = useRef<Id>(undefined)

  const addPage = () =>
    navigation.navigate('UploadDocument', {
      documentCounts: pages.length,
      callbacks: keepCallbacks({
        handleUpload({ fileName, fileUri, mimeType }) {
          const page = { ...previewedDoc, fileName, fileUri, mimeType, pages: [{ fileUri }] }
          // The photos that we know already give way to the new one.
          setPages((now) => (status === 'known' ? [page] : [...now, page]))
          setStatus(undefined)
          navigation.navigate('BirthGrantUploadActionPreview', route.params)
        },
      }),
    })

  const failed = t('coverageTable:healthGuaranteeDetail.views.global.docUpload.failed')

  /** Also to a member who has gone on. */
  function tell(outcome: 'failed' | 'known') {
    setStatus(outcome)
    const message = outcome === 'failed' ? failed : t('frShared:customDocumentUpload.known.title')
    if (!navigation.isFocused()) showToast({ variant: 'negative', message: `${guaranteeTitle}: ${message}` })
  }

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
      return tell('failed')
    }
    // Without a request there is nothing to thank for.
    if (!groupId.current) return tell('known')
    return navigation.replace('LightSuccessfulDocUpload')
  }

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={guaranteeTitle} alwaysShowTitle leftItem={<Screen.BackButton />} />
      {status === 'known' && (
        <Box sx={{ marginHorizontal: '$px16', marginBottom: '$px8' }}>
          <KnownDocumentNotice onRetake={addPage} />
        </Box>
      )}
      {status === 'failed' && (
        <Alert
          variant="negative"
          description={failed}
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
