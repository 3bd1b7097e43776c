import { useState } from 'react'
import { Box, Screen, showToast } from '@/design-system'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { keepCallbacks } from '@/shared/common-mobile/navigation/callbacks'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { useT, type FrScreen } from '../../../../typed'
import { CustomDocumentPreview } from '../../../papers/custom-upload/CustomDocumentPreview'
import { KnownDocumentNotice } from '../../../papers/custom-upload/KnownDocumentNotice'
import { UploadStatus } from '../../../papers/custom-upload/loadedDocuments'
import { KnownPapersError, useGroupRequest } from '../../../papers/custom-upload/useGroupRequest'

export default function BirthGrantPreviewScreen({
  navigation,
  route,
}: FrScreen<'BirthGrantUploadActionPreview'>) {
  const { previewedDoc, guaranteeTitle, guaranteeEmoji } = route.params
  const t = useT()
  const request = useGroupRequest({ title: guaranteeTitle, emoji: guaranteeEmoji })
  const { guard, isSending, isDone, failure } = useSendGuard()
  const [pages, setPages] = useState([previewedDoc])
  useIsUnfinished(true, { isSending, isDone })
  const areKnown =
    failure instanceof KnownPapersError &&
    pages.every(({ fileUri }) => request.statusOf(fileUri) === UploadStatus.Known)

  const addPage = () =>
    navigation.navigate('UploadDocument', {
      documentCounts: pages.length,
      callbacks: keepCallbacks({
        handleUpload({ fileName, fileUri, mimeType }) {
          const page = { ...previewedDoc, fileName, fileUri, mimeType, pages: [{ fileUri }] }
          // The photos that we know already give way to the new one.
          setPages((now) => (areKnown ? [page] : [...now, page]))
          navigation.navigate('BirthGrantUploadActionPreview', route.params)
        },
      }),
    })

  const send = () =>
    guard(async () => {
      const leftOut = (await request.send(pages)).map((page) => pages.indexOf(page) + 1)
      if (leftOut.length) {
        const message = t('coverageTable:healthGuaranteeDetail.views.global.docUpload.sentWithout', {
          count: leftOut.length,
          pages: leftOut.join(', '),
        })
        showToast({ variant: 'informative', message, duration: null })
      }
      navigation.replace('LightSuccessfulDocUpload')
      return DONE
    })

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={guaranteeTitle} alwaysShowTitle leftItem={<Screen.BackButton />} />
      <Box sx={{ marginHorizontal: '$px16', marginBottom: '$px8' }}>
        {areKnown && <KnownDocumentNotice failure={failure} onRetake={addPage} />}
        <SendFailure failure={!(failure instanceof KnownPapersError) && failure}>
          {t('coverageTable:healthGuaranteeDetail.views.global.docUpload.failed')}
        </SendFailure>
      </Box>
      <CustomDocumentPreview
        previewedDocs={pages}
        isUploading={isSending}
        onDocValidated={send}
        onAddPage={addPage}
      />
    </Screen.Container>
  )
}
