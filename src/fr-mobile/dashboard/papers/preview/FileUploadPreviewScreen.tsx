import { useEffect, useState } from 'react'
import { useApiSdk } from '@/api-sdk/core'
import { createTools } from '@/api-sdk/core/tools'
import { Alert, Box, Button, Screen, Text, VStack } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { isDuplicate, type DuplicateError } from '@/shared/common-mobile/papers/sending/duplicate'
import { useAskToDelete } from '@/shared/common-mobile/papers/sending/useAskToDelete'
import { fileExists } from '@/foundation/files'
import { Logger } from '@/foundation/logger'
import { useTypedDispatch } from '../../../store/hooks'
import { useFrNavigation, useT, type FrScreen } from '../../../typed'
import { purposeOf } from '../uploads/tellKnown'
import { useRetryUpload } from '../uploads/useRetryUpload'
import { DocumentPreview } from './DocumentPreview'
import { areTogether, hasLostItsRequest, stateOf, type FileUpload } from '../uploads/fileUploads'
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

function WaitingFile({ fileUpload }: { fileUpload: FileUpload }) {
  const { fileUri, mimeType, error } = fileUpload
  const t = useT()
  const navigation = useFrNavigation()
  const sdk = useApiSdk()
  const dispatch = useTypedDispatch()
  const retry = useRetryUpload()
  const pending = usePendingUploads()
  const close = useCloseScreen()
  const askToDelete = useAskToDelete()
  const [status, setStatus] = useState<'unchecked' | 'exists' | 'missing'>('unchecked')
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

  const replacement = ({ document_id }: DuplicateError) => ({
    ...purposeOf(fileUpload),
    originalDocumentId: document_id,
  })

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
      {status === 'missing' ? (
        <Box sx={{ flex: 1, justifyContent: 'center', padding: '$px24' }}>
          <Text role="alert" color="grey700" textAlign="center">
            {t('app:fileUploadPreviewScreen.imageUnavailable')}
          </Text>
        </Box>
      ) : (
        <DocumentPreview fileUri={fileUri} documentType={mimeType} showSpinner={status === 'unchecked'} />
      )}
      <Screen.FixedActionArea>
        <VStack gap="$px12">
          {isDuplicate(error) ? (
            <>
              <Alert variant="negative">{t('app:uploadedDuplicateScreen.toast')}</Alert>
              <Button onPress={() => navigation.replace('UploadedDuplicate', replacement(error))}>
                {t('app:uploadedDuplicateScreen.open')}
              </Button>
            </>
          ) : (
            <>
              {isRequestGone && (
                <Alert variant="warning">{t('app:fileUploadPreviewScreen.requestGone')}</Alert>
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
