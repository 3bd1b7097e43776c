import { useEffect, useState } from 'react'
import type { Id } from '@/api-sdk/core'
import { fileExists, parseMimeType } from '@/foundation/files'
import { useLatest } from '@/foundation/hooks'
import { isEmailValid } from '@/foundation/validation'
import { discard, type PickedDocument } from '../document-picker/pickedFile'
import { useTracking } from '../tracking/TrackingProvider'
import { copyForUpload, removeCopy } from '../uploads/copies'
import {
  useSendAsyncMessageToIntercom,
  useSendVisitorEmailToIntercom,
  type Attachment,
} from './sendToSupport'
import { useVoiceMessage } from './useVoiceMessage'

export interface ContactFormOptions {
  /** Without one, the form asks for an address and sends an e-mail. */
  user?: { id: Id }
  careContext?: object
  initialMessage?: string | null
}

const SEND_BUTTON = 'async_contact_form_send_message'

export function useContactForm({ user, careContext = {}, initialMessage }: ContactFormOptions) {
  const { trackEvent } = useTracking()
  const sendAsMember = useSendAsyncMessageToIntercom()
  const sendAsVisitor = useSendVisitorEmailToIntercom()
  const voice = useVoiceMessage()
  const [fields, setFields] = useState({ email: '', subject: '', message: initialMessage ?? '' })
  const [attachments, setAttachments] = useState<Attachment[]>([])
  const [status, setStatus] = useState<'writing' | 'incomplete' | 'attaching' | 'sending' | 'sent'>('writing')
  const [error, setError] = useState<'documentUploadError' | 'voiceMessageLost' | 'errorRetry'>()

  const attached = useLatest(attachments)
  useEffect(() => () => attached.current.forEach(({ uri }) => void removeCopy(uri)), [attached])

  const [email, subject, message] = [fields.email.trim(), fields.subject.trim(), fields.message.trim()]
  const missing = {
    email: !user && !isEmailValid(email),
    subject: !user && !subject,
    message: !message && !voice.recording,
  }
  const trackAttachment = () =>
    trackEvent({ name: 'form_updated', properties: { form_name: 'async_contact', action: 'attach_file' } })

  async function attach(file: PickedDocument) {
    setError(undefined)
    setStatus('attaching')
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
    setStatus('writing')
  }

  function detach({ uri }: Attachment) {
    setAttachments((all) => all.filter((other) => other.uri !== uri))
    void removeCopy(uri)
  }

  /** Gives what went wrong. A message never leaves without the voice message that it was meant to carry. */
  async function deliver(): Promise<typeof error> {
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

  async function sendMessage() {
    setError(undefined)
    if (Object.values(missing).includes(true)) return setStatus('incomplete')
    trackEvent({ name: 'button_clicked', properties: { name: SEND_BUTTON } })
    setStatus('sending')
    void voice.stopAudio()
    const failure = await deliver().catch(() => 'errorRetry' as const)
    setError(failure)
    setStatus(failure ? 'writing' : 'sent')
    if (!failure) voice.discard()
  }

  const field = (name: keyof typeof fields, complaint: string) => ({
    value: fields[name],
    onChange: (text: string) => setFields((all) => ({ ...all, [name]: text })),
    error: status === 'incomplete' && missing[name] && complaint,
    readOnly: status === 'sending',
  })

  return { field, attachments, attach, detach, voice, status, error, sendMessage }
}
