import { useState } from 'react'
import { ApiError, SessionEndedError } from '@/api-sdk/core'
import { Button, Screen, VStack } from '@/design-system'
import { Logger } from '@/foundation/logger'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { discard } from '@/shared/common-mobile/papers/choosing/accepting'
import { DocumentPreview } from '@/shared/common-mobile/papers/looking/DocumentPreview'
import { callbacksOf } from '@/shared/common-mobile/navigation/callbacks'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { MedicalConversationEncryptedWithOldKeyBottomSheet } from '../conversation/sheets/MedicalConversationEncryptedWithOldKeyBottomSheet'
import { useT, type ClinicScreen } from '../typed'
import { MissingKeyError } from '../useEncryptionForKivoClinicMember'
import { useSendAttachment } from './useSendAttachment'

export default function MedicalConversationAttachmentUploadPreview({
  route,
}: ClinicScreen<'MedicalConversationAttachmentUploadPreview'>) {
  const { fileUri, mimeType, callbacks } = route.params
  const t = useT()
  const sendAttachment = useSendAttachment(route.params)
  const { guard, isSending, isDone, failure } = useSendGuard()
  useIsUnfinished(true, { isSending, isDone })
  // It was withdrawn on another device. The conversation asks for it before a file is chosen.
  const hasNoConsent = failure instanceof ApiError && failure.status === 403
  const [areKeysMissing, setAreKeysMissing] = useState(false)
  const close = useCloseScreen('MedicalConversationAttachmentUploadPicker')

  function report(error: unknown): never {
    if (error instanceof SessionEndedError) throw error
    Logger.error('Could not send the attachment', { error })
    setAreKeysMissing(error instanceof MissingKeyError)
    throw error
  }

  async function send() {
    const medicalConversationId = await sendAttachment().catch(report)
    callbacksOf(callbacks)?.onCreated(medicalConversationId)
    // Left in the stack, this screen would offer the same file again.
    close()
    void discard(fileUri)
    return DONE
  }

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        alwaysShowTitle
        title={t('medicalChat:documentUpload.title')}
        leftItem={<Screen.BackButton />}
      />
      <DocumentPreview
        fileUri={fileUri}
        documentType={mimeType}
        unsupportedDocTypeErrorMessage={t('medicalChat:documentUpload.unsupportedDocTypeErrorMessage')}
      />
      <Screen.FixedActionArea>
        <VStack gap="$px12">
          <SendFailure failure={failure}>
            {t(
              hasNoConsent
                ? 'medicalChat:documentUpload.consentMissing'
                : 'medicalChat:documentUpload.errorMessage',
            )}
          </SendFailure>
          <Button size="lg" progress={isSending} onPress={() => guard(send)}>
            {t(`medicalChat:documentUpload.${failure ? 'tryAgain' : 'sendButton'}`)}
          </Button>
        </VStack>
      </Screen.FixedActionArea>
      <MedicalConversationEncryptedWithOldKeyBottomSheet
        visible={areKeysMissing}
        onClose={() => setAreKeysMissing(false)}
      />
    </Screen.Container>
  )
}
