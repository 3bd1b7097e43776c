import { useEffect, useState } from 'react'
import { useApiSdk } from '@/api-sdk/core'
import { createTools } from '@/api-sdk/core/tools'
import { Alert, Box, Button, Screen, Text, VStack } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { refusalText } from '@/shared/common-mobile/papers/choosing/refusalText'
import { isFileRefused } from '@/shared/common-mobile/papers/sending/checkFile'
import { PagesPreview } from '@/shared/common-mobile/papers/looking/PagesPreview'
import { isDuplicate } from '@/shared/common-mobile/papers/sending/duplicate'
import { useAskToDelete } from '@/shared/common-mobile/papers/sending/useAskToDelete'
import { fileExists } from '@/foundation/files'
import { Logger } from '@/foundation/logger'
import { useTypedDispatch } from '../../../store/hooks'
import { useFrNavigation, useT, type FrScreen } from '../../../typed'
import { asPaper } from '../uploads/prepareUpload'
import { purposeOf } from '../uploads/tellKnown'
import { useRetryUpload } from '../uploads/useRetryUpload'
import { DocumentPreview } from './DocumentPreview'
import { areTogether, hasLostItsRequest, pagesOf, stateOf, type FileUpload } from '../uploads/fileUploads'
import { usePendingUploads } from '../uploads/usePendingUploads'
import { usePurpose } from '../uploads/usePurpose'
import { abandonAttemptAction } from '../uploads/queue'

export default function FileUploadPreviewScreen({ route }: FrScreen<'FileUploadPreview'>) {
  const t = useT()
  const fileUpload = route.params?.fileUpload

  useEffect(() => {
    if (fileUpload) return
    Logger.warn('Trying to preview a fileUpload without a fileUpload passed in. This should never happen.')
  }, [fileUpload])

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        alwaysShowTitle
        // Without an answer, nobody knows whether it has arrived.
        title={t(
          fileUpload?.isInDoubt ? 'frShared:upload.tag.checking' : 'app:fileUploadPreviewScreen.title',
        )}
        leftItem={<Screen.BackButton />}
      />
      {fileUpload ? (
        <WaitingFile fileUpload={fileUpload} />
      ) : (
        <Text textAlign="center" sx={{ padding: '$px24' }}>
          {t('app:fileUploadPreviewScreen.noFile')}
        </Text>
      )}
    </Screen.Container>
  )
}

type Status = 'unchecked' | 'exists' | 'missing'

function Preview({ fileUpload, status }: { fileUpload: FileUpload; status: Status }) {
  const { fileUri, mimeType, pages } = fileUpload
  const t = useT()
  if (status === 'missing')
    return (
      <Box sx={{ flex: 1, justifyContent: 'center', padding: '$px24' }}>
        <Text role="alert" color="grey700" textAlign="center">
          {t('app:fileUploadPreviewScreen.imageUnavailable')}
        </Text>
      </Box>
    )
  if (pages) return <PagesPreview pages={pages} />
  return <DocumentPreview fileUri={fileUri} documentType={mimeType} showSpinner={status === 'unchecked'} />
}

/** Another try would be refused like the last. */
function Refusal({ fileUpload }: { fileUpload: FileUpload }) {
  const t = useT()
  const navigation = useFrNavigation()
  const { error } = fileUpload
  const purpose = purposeOf(fileUpload)
  if (isDuplicate(error)) {
    const replacement = { ...purpose, originalDocumentId: error.document_id }
    return (
      <>
        <Alert variant="negative">{t('app:uploadedDuplicateScreen.toast')}</Alert>
        <Button onPress={() => navigation.replace('UploadedDuplicate', replacement)}>
          {t('app:uploadedDuplicateScreen.open')}
        </Button>
      </>
    )
  }
  // With its pages: the member may take out one alone.
  const paper = { ...purpose, ...asPaper(pagesOf(fileUpload)) }
  return (
    <>
      <Alert variant="negative">{refusalText(error, t)}</Alert>
      <Button onPress={() => navigation.replace('UploadPreview', paper)}>
        {t('app:fileUploadPreviewScreen.cta.chooseAgain')}
      </Button>
    </>
  )
}

function WaitingFile({ fileUpload }: { fileUpload: FileUpload }) {
  const { fileUri, error } = fileUpload
  const t = useT()
  const sdk = useApiSdk()
  const dispatch = useTypedDispatch()
  const retry = useRetryUpload()
  const pending = usePendingUploads()
  const close = useCloseScreen()
  const askToDelete = useAskToDelete()
  const [status, setStatus] = useState<Status>('unchecked')
  const [progress, setProgress] = useState(false)
  const isRequestGone = hasLostItsRequest(fileUpload)
  const purpose = usePurpose(fileUpload)

  useEffect(() => {
    void fileExists(fileUri).then((exists) => setStatus(exists ? 'exists' : 'missing'))
  }, [fileUri])

  /** With the other papers of its request: whoever sends one takes the whole for sent. */
  function sendAgain() {
    retry(fileUpload)
    pending
      .filter((one) => one.id !== fileUpload.id && areTogether(one, fileUpload))
      .filter((one) => ['failed', 'checking'].includes(stateOf(one)))
      .forEach(retry)
  }

  function leaveAnd(act: () => unknown) {
    setProgress(true)
    if (close()) act()
  }

  const askToRemove = () =>
    askToDelete(purpose, () => leaveAnd(() => dispatch(abandonAttemptAction(fileUpload, createTools(sdk)))))

  return (
    <>
      {purpose ? (
        <Text color="grey700" textAlign="center" sx={{ padding: '$px12' }}>
          {purpose}
        </Text>
      ) : null}
      <Preview {...{ fileUpload, status }} />
      <Screen.FixedActionArea>
        <VStack gap="$px12">
          {isDuplicate(error) || isFileRefused(error) ? (
            <Refusal fileUpload={fileUpload} />
          ) : (
            <>
              {isRequestGone && (
                <Alert isAnswer variant="warning">
                  {t('app:fileUploadPreviewScreen.requestGone')}
                </Alert>
              )}
              <Button disabled={status !== 'exists'} progress={progress} onPress={() => leaveAnd(sendAgain)}>
                {t(isRequestGone ? 'app:fileUploadPreviewScreen.cta.newRequest' : 'app:cta.retry')}
              </Button>
            </>
          )}
          <Button variant="danger-secondary" progress={progress} onPress={askToRemove}>
            {t('app:fileUploadPreviewScreen.cta.delete')}
          </Button>
        </VStack>
      </Screen.FixedActionArea>
    </>
  )
}
