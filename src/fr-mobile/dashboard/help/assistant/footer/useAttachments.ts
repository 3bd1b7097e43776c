import { useEffect, useState } from 'react'
import type { LocalFile, NamedFile } from '@/platform/files'
import { useLatest } from '@/foundation/hooks'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { keepAttachment } from '@/shared/common-mobile/papers/choosing/keepAttachment'
import { removeCopy } from '@/shared/common-mobile/papers/sending/copies'
import { useT } from '../../../../typed'
import { ATTACHMENT_PREFIX } from '../conversation/contact'

/** The files of the message that is being written. They go with it, or with the screen. */
export function useAttachments() {
  const t = useT()
  const [attachments, setAttachments] = useState<NamedFile[]>([])
  const [isAttaching, setIsAttaching] = useState(false)
  const unsent = useLatest(attachments)
  useEffect(() => () => unsent.current.forEach(({ fileUri }) => void removeCopy(fileUri)), [unsent])

  async function attach(picked: LocalFile) {
    setIsAttaching(true)
    try {
      const attachment = await keepAttachment(picked, { prefix: ATTACHMENT_PREFIX })
      setAttachments((others) => [...others, attachment])
    } catch (error) {
      tellFailure(error, t('app:automatedAnswer.input.notAttached'))
    }
    setIsAttaching(false)
  }

  function detach({ fileUri }: NamedFile) {
    setAttachments((all) => all.filter((other) => other.fileUri !== fileUri))
    void removeCopy(fileUri)
  }

  function take() {
    setAttachments([])
    return attachments
  }

  return { attachments, isAttaching, attach, detach, take }
}
