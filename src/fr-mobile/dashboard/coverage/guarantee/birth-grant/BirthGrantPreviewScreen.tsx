import { useState } from 'react'
import { DocumentCategory } from '@/api-sdk/fr/insurance/documentRecognition'
import { Box, Screen } from '@/design-system'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import type { LocalFile } from '@/platform/files'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { PagesBackButton } from '@/shared/common-mobile/papers/choosing/PagesBackButton'
import { refusalText } from '@/shared/common-mobile/papers/choosing/refusalText'
import { isFileRefused } from '@/shared/common-mobile/papers/sending/checkFile'
import { useT, type FrScreen } from '../../../../typed'
import { CustomDocumentPreview } from '../../../papers/pages/CustomDocumentPreview'
import { KnownDocumentNotice } from '../../../papers/pages/KnownDocumentNotice'
import { newPaper } from '../../../papers/pages/paper'
import { KnownPapersError, useGroupRequest } from '../../../papers/pages/useGroupRequest'
import { usePickPage } from '../../../papers/pages/usePickPage'

export default function BirthGrantPreviewScreen({
  navigation,
  route,
}: FrScreen<'BirthGrantUploadActionPreview'>) {
  const { previewedDoc, guaranteeTitle, guaranteeEmoji } = route.params
  const t = useT()
  const { papers, pagesOnlyHere, stateOf, choose, send } = useGroupRequest<'grant'>(
    { title: guaranteeTitle, emoji: guaranteeEmoji },
    () => ({ grant: newPaper([previewedDoc], DocumentCategory.Other) }),
  )
  const { guard, isSending, isDone, failure } = useSendGuard()
  useIsUnfinished(true, { isSending, isDone })
  const paper = papers.grant!
  const [triedSlot, setTriedSlot] = useState(paper.slot)
  const isKnown = stateOf(paper) === 'known'
  const setPages = (pages: LocalFile[]) => choose('grant', newPaper(pages, paper.category))
  // A photo that we know already gives way to the new one.
  const pick = usePickPage((page) => setPages(isKnown ? [page] : [...paper.pages, page]))
  const addPage = () => pick(paper.pages.length)

  const confirm = () =>
    guard(async () => {
      setTriedSlot(paper.slot)
      await send()
      navigation.replace('LightSuccessfulDocUpload')
      return DONE
    })

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        title={guaranteeTitle}
        alwaysShowTitle
        leftItem={<PagesBackButton count={isSending ? 0 : pagesOnlyHere} onBack={navigation.goBack} />}
      />
      <Box sx={{ marginHorizontal: '$px16', marginBottom: '$px8' }}>
        {failure instanceof KnownPapersError && isKnown && (
          <KnownDocumentNotice failure={failure} onRetake={addPage} />
        )}
        {/* Other pages are another try. */}
        <SendFailure failure={triedSlot === paper.slot && !(failure instanceof KnownPapersError) && failure}>
          {isFileRefused(failure)
            ? refusalText(failure, t)
            : t('coverageTable:healthGuaranteeDetail.views.global.docUpload.failed')}
        </SendFailure>
      </Box>
      <CustomDocumentPreview
        previewedDocs={paper.pages}
        isUploading={isSending}
        onDocValidated={confirm}
        onAddPage={addPage}
        onTakeOut={(fileUri) => setPages(paper.pages.filter((page) => page.fileUri !== fileUri))}
      />
    </Screen.Container>
  )
}
