import { useState } from 'react'
import { showToast } from '@/design-system'
import type { LocalFile } from '@/platform/files'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { useHiddenCare } from '../../member/forWhom'
import { useDependentsFirstNames } from '../../member/useDependentsFirstNames'
import { useBeNavigation, useT } from '../../typed'
import { useUploadUserDocument } from '../documents/queue/useUploadUserDocument'

/** One paper about a severe illness. It is handed to the queue, and the member follows it among the documents. */
export function useSendDeclaration() {
  const t = useT()
  const navigation = useBeNavigation()
  const uploadUserDocument = useUploadUserDocument()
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
      const upload = { ...localFile, beneficiaryId: userId, documentType: 'severe_illness_declaration' }
      // It is kept once it waits in the queue, and the transfer goes on alone. Whichever comes first decides.
      const isKept = await new Promise<boolean>((resolve) => {
        void uploadUserDocument({ ...upload, onQueued: () => resolve(true) }).then((document) => {
          resolve(false)
          if (document) tellHidden(userId)
        })
      })
      if (!isKept) return showToast({ variant: 'negative', message: t('app:errorGeneric'), duration: 3000 })
      navigation.navigate('Home', { tab: 'documentsJournal' })
      return DONE
    })

  return { localFile, setLocalFile, sendFor }
}
