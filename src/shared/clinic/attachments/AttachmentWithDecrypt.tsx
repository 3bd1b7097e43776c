import { useState } from 'react'
import type { MedicalConversationAttachment } from '@/api-sdk/clinic/records'
import { Box, Loader } from '@/design-system'
import { useT } from '../typed'
import { AttachmentViewer } from './AttachmentViewer'
import { ATTACHMENT_WIDTH, FailedAttachment, FileRow, ROW_HEIGHT, Thumbnail, THUMBNAIL_HEIGHT } from './faces'
import { MobileAudioPlayer } from './MobileAudioPlayer'
import { typeOf, useDecryptedAttachment, type DecryptedFile } from './useDecryptedAttachment'

interface Props {
  attachment: MedicalConversationAttachment
  /** The bubble is the member's own, which is dark. */
  isOwn: boolean
  /** A plain press opens the file, so this leads to what else can be done with its message. */
  onLongPress?(): void
}

/** What a bubble holds in place of a text: a picture, a voice note or a document. It reaches the bubble's edges. */
export function AttachmentWithDecrypt({ attachment, isOwn, onLongPress }: Props) {
  const t = useT()
  const { file, failure, retry } = useDecryptedAttachment(attachment)
  const isPicture = typeOf(attachment).startsWith('image/')

  function content() {
    if (failure) return <FailedAttachment failure={failure} isOwn={isOwn} onRetry={retry} />
    if (!file)
      // As high as what is to come, so that the conversation doesn't jump.
      return (
        <Loader
          size="sm"
          color={isOwn ? 'white' : 'dark'}
          aria-label={t('medicalChat:attachment.loading')}
          sx={{ height: isPicture ? THUMBNAIL_HEIGHT : ROW_HEIGHT }}
        />
      )
    // The key leaves the state of the former file behind.
    const openable = (
      <Openable key={file.uri} file={file} isPicture={isPicture} isOwn={isOwn} onLongPress={onLongPress} />
    )
    if (!file.mimeType.startsWith('audio/')) return openable
    return (
      <MobileAudioPlayer key={file.uri} audioPath={file.uri}>
        {openable}
      </MobileAudioPlayer>
    )
  }

  return <Box sx={{ width: ATTACHMENT_WIDTH, maxWidth: '100%' }}>{content()}</Box>
}

type OpenableProps = Omit<Props, 'attachment'> & { file: DecryptedFile; isPicture: boolean }

function Openable({ file, isPicture, isOwn, onLongPress }: OpenableProps) {
  const t = useT()
  const [isOpen, setIsOpen] = useState(false)
  // A picture that this device can't draw may still be shared with an app that can.
  const [hasThumbnail, setHasThumbnail] = useState(isPicture)
  // The member's own files left under a made-up name.
  const title = isOwn ? t(`medicalChat:attachment.${isPicture ? 'yourPicture' : 'yourDocument'}`) : file.name
  const face = { title, onPress: () => setIsOpen(true), onLongPress }
  function showOptions() {
    setIsOpen(false)
    onLongPress?.()
  }
  return (
    <>
      {hasThumbnail ? (
        <Thumbnail {...face} uri={file.uri} onError={() => setHasThumbnail(false)} />
      ) : (
        <FileRow {...face} isOwn={isOwn} />
      )}
      {isOpen && (
        <AttachmentViewer
          file={file}
          title={title}
          onClose={() => setIsOpen(false)}
          onShowOptions={isOwn ? showOptions : undefined}
        />
      )}
    </>
  )
}
