/*
 * Downloads a dental form in the member's language and opens it as a PDF in the preview screen.
 * The press goes through the send guard, whose isSending drives the button's progress.
 */
import { useDownloadDentalFormMutation } from '@/api-sdk/be/claims'
import { SessionEndedError } from '@/api-sdk/core'
import { Button } from '@/design-system'
import { Logger } from '@/foundation/logger'
import { useLanguage } from '@/foundation/texts'
import { useSendGuard } from '@/foundation/useSendGuard'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { useBeNavigation, useT } from '../../../typed'

export function DentalFormDownloadButton({ dentalCareActType }: { dentalCareActType: string }) {
  const t = useT()
  const lang = useLanguage()
  const navigation = useBeNavigation()
  const download = useDownloadDentalFormMutation()
  const { guard, isSending } = useSendGuard()

  async function openForm() {
    // Only two form names are ever asked for: 'orthodontic_treatment' keeps its own, and whatever
    // else comes in becomes 'dental_prosthesis'.
    const formName = dentalCareActType === 'orthodontic_treatment' ? dentalCareActType : 'dental_prosthesis'
    try {
      const fileUri = await download.mutateAsync({ formName, lang })
      const title = t('app:postCare.dentalFormDownload.documentPreviewTitle')
      navigation.navigate('DocumentPreview', { fileUri, documentType: 'application/pdf', title })
    } catch (error) {
      // An ended session is neither logged nor told as a failed download. Here as after other
      // failures openForm resolves, so the guard gets no error from it.
      if (error instanceof SessionEndedError) return
      Logger.error('Failed to retrieve dental form', { error })
      tellFailure(error, t('app:postCare.dentalFormDownload.failed'))
    }
  }

  return (
    <Button variant="plain" size="sm" icon="Document" progress={isSending} onPress={() => guard(openForm)}>
      {t('app:postCare.dentalFormDownload.title')}
    </Button>
  )
}
