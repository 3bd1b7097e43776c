import { useState } from 'react'
import { showToast } from '@/design-system'
import type { LocalFile } from '@/platform/files'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { useHiddenCare } from '../../member/forWhom'
import { useDependentsFirstNames } from '../../member/useDependentsFirstNames'
import { useBeNavigation, useT } from '../../typed'
import { useStartUpload } from '../documents/queue/useStartUpload'

/** One paper about a severe illness. It is handed to the queue, and the member follows it among the documents. */
export function useSendDeclaration() {
  const t = useT()
  const navigation = useBeNavigation()
  const startUpload = useStartUpload()
  const isHidden = useHiddenCare()
  const { userFirstNames } = useDependentsFirstNames()
  const { guard, isDone } = useSendGuard()
  const [localFile, setLocalFile] = useState<LocalFile>()
  useIsUnfinished(Boolean(localFile) && !isDone)

  /** Its row among the documents goes as it arrives, and would seem lost. */
  function tellHidden(userId: number | undefined) {
    if (!userId || !isHidden(userId)) return
    showToast({ message: t('app:preCare.documents.hidden', { firstName: userFirstNames.get(userId) }) })
  }

  const sendFor = (userId: number | undefined) =>
    guard(async () => {
      if (!localFile) return undefined
      const isKept = await startUpload({
        localFile,
        userId,
        userDocumentType: 'severe_illness_declaration',
        onArrived: () => tellHidden(userId),
      })
      if (!isKept) return showToast({ variant: 'negative', message: t('app:errorGeneric'), duration: 3000 })
      navigation.navigate('Home', { tab: 'documentsJournal' })
      return DONE
    })

  return { localFile, setLocalFile, sendFor }
}
