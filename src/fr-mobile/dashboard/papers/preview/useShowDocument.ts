import { SessionEndedError } from '@/api-sdk/core'
import { Logger } from '@/foundation/logger'
import { useSendGuard } from '@/foundation/useSendGuard'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { useFrNavigation, useT } from '../../../typed'

/** Downloads a PDF and shows it. */
export function useShowDocument(title: string, failureLog: string) {
  const t = useT()
  const navigation = useFrNavigation()
  const { guard, isSending: isBusy } = useSendGuard()

  async function show(download: () => Promise<string>) {
    try {
      const fileUri = await download()
      navigation.navigate('DocumentPreview', { fileUri, documentType: 'application/pdf', title })
    } catch (error) {
      if (error instanceof SessionEndedError) return
      Logger.info(failureLog, { error })
      tellFailure(error, t('app:userProfileTabScreen.downloadFailed'))
    }
  }

  return { isBusy, showDocument: (download: () => Promise<string>) => guard(() => show(download)) }
}
