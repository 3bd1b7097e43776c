/*
 * Collects the pages of the first document and has them read. The pages live in the shared
 * request, which changes through `update`, while the joining and reading run in `useReadPages`,
 * whose answer decides the screen that follows. One of three views is drawn: the progress of a
 * running read, an invitation to add a page while there is none, or the preview of the pages.
 */
import { useEffect, useEffectEvent } from 'react'
import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import { Alert, Button, Screen, VStack } from '@/design-system'
import { keepCallbacks } from '@/shared/common-mobile/navigation/callbacks'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { InvalidIbanAlert } from '../iban/InvalidIbanAlert'
import { useReimbursedParent } from '../../../../policy/useReimbursedParent'
import { useOpen, useT, type FrScreen } from '../../../../typed'
import { CustomDocumentPreview } from '../../pages/CustomDocumentPreview'
import { usePostCareActionsV2Context } from '../context'
import { toPage, withoutPage, withPage } from '../request'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { afterReading } from '../steps'
import { ReadingProgress } from './ReadingProgress'
import { useReadPages } from './useReadPages'

export default function PagesScreen({ navigation, route }: FrScreen<'PostCareActionsV2Home'>) {
  const t = useT()
  const open = useOpen()
  const user = useCurrentUser()
  const isIbanMissing = !useReimbursedParent() && !user.currentSettlementIban
  const { request, update } = usePostCareActionsV2Context()
  const { previewedDocs, documentSource } = request
  const reading = useReadPages((read) => navigation.navigate(afterReading(read)))

  const handleAddPage = () =>
    navigation.navigate('UploadDocument', {
      documentCounts: previewedDocs.length,
      documentSource,
      callbacks: keepCallbacks({
        handleUpload(file, source) {
          // Works on the request as it is when the file arrives, not as it was when the picker
          // opened. A file whose URI is already among the pages isn't added twice, but its source
          // is still taken over.
          update((now) => ({ ...withPage(now, toPage(file)), documentSource: source }))
          reading.forgetProblem()
          navigation.navigate('PostCareActionsV2Home')
        },
      }),
    })

  // The picker opens by itself on arrival, unless the route says `isRestart`. As an effect event
  // it reads the current params and handler, though the effect runs only on mount.
  const begin = useEffectEvent(() => route.params?.isRestart || handleAddPage())
  useEffect(() => void begin(), [])

  function goBack() {
    // Compared with undefined, since a read that has just begun stands at 0. Going back then only
    // stops it and leaves the member with the pages; a second time it asks about cancelling, or
    // leaves if there are no pages.
    if (reading.progress !== undefined) reading.stop()
    else if (previewedDocs.length) navigation.navigate('CancelRequest')
    else navigation.goBack()
  }
  usePreventNavigatingBack({ customAndroidHandler: goBack })
  const back = <Screen.BackButton onPress={goBack} />

  if (reading.progress !== undefined)
    return (
      <StepPage title={t('frShared:postCareActionsScreenV2.home.reading')} leftItem={back}>
        <ReadingProgress pageCount={previewedDocs.length} progress={reading.progress} />
      </StepPage>
    )

  const alerts = (
    <>
      {reading.problem ? <Alert variant="negative">{reading.problem}</Alert> : null}
      {isIbanMissing && <InvalidIbanAlert ibanOwnerUserId={String(user.id)} open={open} />}
    </>
  )
  if (!previewedDocs.length)
    return (
      <StepPage
        title={t('frShared:postCareActionsScreenV2.home.title')}
        subtitle={t('frShared:postCareActionsScreenV2.home.subtitle')}
        leftItem={back}
        footer={
          <Button size="lg" onPress={handleAddPage}>
            {t('frShared:postCareActionsScreenV2.home.add')}
          </Button>
        }
      >
        {alerts}
      </StepPage>
    )

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        title={t('frShared:postCareActionsScreenV2.home.preview')}
        alwaysShowTitle
        leftItem={back}
      />
      <VStack gap="$px8" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px8' }}>
        {alerts}
      </VStack>
      <CustomDocumentPreview
        previewedDocs={previewedDocs}
        onDocValidated={reading.start}
        onAddPage={handleAddPage}
        onTakeOut={(fileUri) => {
          // Also drops the joined file, so that the next read joins the pages that are left.
          update((now) => withoutPage(now, fileUri))
          reading.forgetProblem()
        }}
      />
    </Screen.Container>
  )
}
