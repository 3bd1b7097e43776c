import { useCallback, useEffect, useRef, useState } from 'react'
import type { Id } from '@/api-sdk/core'
import { showToast } from '@/design-system'
import type { LocalFile, NamedFile } from '@/platform/files'
import { fileExists } from '@/foundation/files'
import { useIsMounted, useLatest } from '@/foundation/hooks'
import { keepAttachment } from '../papers/choosing/keepAttachment'
import { useTracking } from '../tracking/TrackingProvider'
import { removeCopy } from '../papers/sending/copies'
import type { NewRequest } from '../papers/sending/queue/requests'
import { useRequests } from '../papers/sending/queue/useRequests'
import { useAfterLeaving } from '../papers/sending/useAfterLeaving'
import { messageQueue, useSendAsyncMessageToIntercom, useSendVisitorEmailToIntercom } from './sendToSupport'
import { useT } from './typed'
import { nameOfMessage } from './UnsentMessages'
import { useVoiceMessage } from './useVoiceMessage'

export interface Sender {
  /** Without one, the form asks for an address and sends an e-mail. */
  user?: { id: Id; email?: string | null }
  careContext?: object
}

type Written = Record<'email' | 'subject' | 'message', string>

const SEND_BUTTON = 'async_contact_form_send_message'

/** What goes with a message to the support, files and a recording, and the way it takes. */
export function useSupportMessage({ user, careContext = {} }: Sender) {
  const t = useT()
  const { trackEvent } = useTracking()
  const isMounted = useIsMounted()
  const requests = useRequests(messageQueue)
  const afterLeaving = useAfterLeaving(messageQueue)
  const sendRequest = (request: NewRequest) =>
    requests.send(request, { anyKind: true, onQueued: afterLeaving.onQueued })
  const sendAsMember = useSendAsyncMessageToIntercom(sendRequest)
  const sendAsVisitor = useSendVisitorEmailToIntercom(sendRequest)
  /** Its files are needed until the queue has copied them, and the member may leave before. */
  const sending = useRef<Promise<unknown>>(Promise.resolve())
  const whenSent = useCallback(() => sending.current, [])
  const voice = useVoiceMessage(whenSent)
  const [attachments, setAttachments] = useState<NamedFile[]>([])
  const [isAttaching, setIsAttaching] = useState(false)
  const [error, setError] = useState<'documentUploadError' | 'voiceMessageLost' | 'errorRetry'>()

  const attached = useLatest(attachments)
  useEffect(
    () => () =>
      void whenSent().then(() => attached.current.forEach(({ fileUri }) => void removeCopy(fileUri))),
    [attached, whenSent],
  )

  const trackAttachment = () =>
    trackEvent({ name: 'form_updated', properties: { form_name: 'async_contact', action: 'attach_file' } })

  async function attach(file: LocalFile) {
    setError(undefined)
    setIsAttaching(true)
    try {
      const attachment = await keepAttachment(file)
      setAttachments((others) => [attachment, ...others])
      trackAttachment()
    } catch {
      setError('documentUploadError')
    }
    setIsAttaching(false)
  }

  function detach({ fileUri }: NamedFile) {
    setAttachments((all) => all.filter((other) => other.fileUri !== fileUri))
    void removeCopy(fileUri)
  }

  /** Gives what went wrong. A message never leaves without the voice message that it was meant to carry. */
  async function deliver({ email, subject, message }: Written): Promise<typeof error> {
    const files = [...attachments]
    if (user && voice.recording) {
      trackEvent({
        name: 'button_clicked',
        properties: { name: SEND_BUTTON, content: 'upload_voice_message' },
      })
      if (!(await fileExists(voice.recording.uri))) return 'voiceMessageLost'
      files.unshift({
        fileUri: voice.recording.uri,
        fileName: 'voice_message.wav',
        mimeType: 'audio/wav',
      })
      trackAttachment()
    }
    if (user) await sendAsMember({ userId: user.id, message, careContext, files })
    else await sendAsVisitor({ email, subject, message, files })
    return undefined
  }

  /** To a member who has left the form. */
  const report = (failure: typeof error, written: Written) =>
    failure
      ? afterLeaving.tellFailure(nameOfMessage(written.message, t))
      : showToast({ message: t('commonMobile:asyncContactForm.sent.title') })

  /** Tells whether the message has left. */
  async function send(written: Written) {
    setError(undefined)
    trackEvent({ name: 'button_clicked', properties: { name: SEND_BUTTON } })
    void voice.stopAudio()
    const delivery = deliver(written).catch(() => 'errorRetry' as const)
    sending.current = delivery
    const failure = await delivery
    if (!isMounted.current) report(failure, written)
    setError(failure)
    if (!failure) voice.discard()
    return !failure
  }

  return { attachments, attach, detach, isAttaching, voice, error, send }
}
