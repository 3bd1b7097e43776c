import { useEffect, useState } from 'react'
import type { Id } from '@/api-sdk/core'
import { fileExists, parseMimeType } from '@/foundation/files'
import { useLatest } from '@/foundation/hooks'
import { discard, type PickedDocument } from '../document-picker/pickedFile'
import { useTracking } from '../tracking/TrackingProvider'
import { copyForUpload, removeCopy } from '../uploads/copies'
import {
  useSendAsyncMessageToIntercom,
  useSendVisitorEmailToIntercom,
  type Attachment,
} from './sendToSupport'
import { useVoiceMessage } from './useVoiceMessage'

export interface Sender {
  /** Without one, the form asks for an address and sends an e-mail. */
  user?: { id: Id }
  careContext?: object
}

type Written = Record<'email' | 'subject' | 'message', string>

const SEND_BUTTON = 'async_contact_form_send_message'

/** What goes with a message to the support, files and a recording, and the way it takes. */
export function useSupportMessage({ user, careContext = {} }: Sender) {
  const { trackEvent } = useTracking()
  const sendAsMember = useSendAsyncMessageToIntercom()
  const sendAsVisitor = useSendVisitorEmailToIntercom()
  const voice = useVoiceMessage()
  const [attachments, setAttachments] = useState<Attachment[]>([])
  const [isAttaching, setIsAttaching] = useState(false)
  const [error, setError] = useState<'documentUploadError' | 'voiceMessageLost' | 'errorRetry'>()

  const attached = useLatest(attachments)
  useEffect(() => () => attached.current.forEach(({ uri }) => void removeCopy(uri)), [attached])

  const trackAttachment = () =>
    trackEvent({ name: 'form_updated', properties: { form_name: 'async_contact', action: 'attach_file' } })

  async function attach(file: PickedDocument) {
    setError(undefined)
    setIsAttaching(true)
    try {
      const copy = await copyForUpload({ ...file, fileUri: file.imageUrl })
      const name = file.fileName || copy.fileName
      const type = file.mimeType || parseMimeType(copy.fileName)
      setAttachments((others) => [{ uri: copy.fileUri, name, type }, ...others])
      trackAttachment()
    } catch {
      setError('documentUploadError')
    }
    void discard(file.imageUrl)
    setIsAttaching(false)
  }

  function detach({ uri }: Attachment) {
    setAttachments((all) => all.filter((other) => other.uri !== uri))
    void removeCopy(uri)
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
      files.unshift({ uri: voice.recording.uri, name: 'voice_message.wav', type: 'audio/wav' })
      trackAttachment()
    }
    if (user) await sendAsMember({ userId: user.id, message, careContext, files })
    else await sendAsVisitor({ email, subject, message, files })
    return undefined
  }

  /** Tells whether the message has left. */
  async function send(written: Written) {
    setError(undefined)
    trackEvent({ name: 'button_clicked', properties: { name: SEND_BUTTON } })
    void voice.stopAudio()
    const failure = await deliver(written).catch(() => 'errorRetry' as const)
    setError(failure)
    if (!failure) voice.discard()
    return !failure
  }

  return { attachments, attach, detach, isAttaching, voice, error, send }
}
