import { useState } from 'react'
import { showToast } from '@/design-system'
import type { LocalFile } from '@/platform/files'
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
    guard(async () => {
      if (!localFile) return undefined
      const isKept = await startUpload({ localFile, userId, userDocumentType: 'severe_illness_declaration' })
      if (!isKept) return showToast({ variant: 'negative', message: t('app:errorGeneric'), duration: 3000 })
      navigation.navigate('Home', { tab: 'documentsJournal' })
      return DONE
    })

  return { localFile, setLocalFile, sendFor }
}
