import { useState } from 'react'
import { showToast } from '@/design-system'
import type { LocalFile } from '@/platform/files'
import { Logger } from '@/foundation/logger'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { useBeNavigation, useT } from '../../typed'
import { useStartUpload } from '../documents/queue/useStartUpload'

/** One paper about a severe illness. It is handed to the queue, and the member follows it among the documents. */
export function useSendDeclaration() {
  const t = useT()
  const navigation = useBeNavigation()
  const startUpload = useStartUpload()
  const { guard } = useSendGuard()
  const [localFile, setLocalFile] = useState<LocalFile>()

  const sendFor = (userId: number | undefined) =>
    guard(() => {
      if (!localFile) return undefined
      try {
        startUpload({ localFile, userId, userDocumentType: 'severe_illness_declaration' })
      } catch (error) {
        Logger.error('Failed to upload the severe illness declaration', { error })
        return showToast({ variant: 'negative', message: t('app:errorGeneric'), duration: 3000 })
      }
      navigation.navigate('Home', { tab: 'documentsJournal' })
      return DONE
    })

  return { localFile, setLocalFile, sendFor }
}
