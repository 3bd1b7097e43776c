import { useRef, useState } from 'react'
import { Keyboard, Platform } from 'react-native'
import type { NamedFile } from '@/platform/files'
import { Box, HStack, Icon, IconButton, PressArea, type Sx, type TextFieldHandle } from '@/design-system'
import { Composer } from '@/shared/common-mobile/chat/Composer'
import { AttachmentPicker } from '@/shared/common-mobile/papers/choosing/AttachmentPicker'
import { useT } from '../../../../typed'
import { DocumentDisplay } from '../bubbles/DocumentDisplay'
import { MAX_FILE_UPLOAD } from '../conversation/messages'
import { useAttachments } from './useAttachments'

interface Props {
  placeholder: string
  text: string
  /** The assistant is at work. */
  readOnly: boolean
  onTextChange(text: string): void
  onSend(files: NamedFile[]): void
}

/** The margin centres it on a field of one line. */
const square: Sx = { width: 44, height: 44, marginBottom: 2, borderRadius: '$px16' }

/** It owns its files. The text stays with whoever draws it. */
export function MobileTextField({ placeholder, text, readOnly, onTextChange, onSend }: Props) {
  const t = useT()
  const field = useRef<TextFieldHandle>(null)
  const { attachments, isAttaching, attach, detach, take } = useAttachments()
  const [isPicking, setIsPicking] = useState(false)
  const canAttach = !readOnly && !isAttaching && attachments.length < MAX_FILE_UPLOAD

  function send() {
    // A browser has moved the focus to the button, which is about to go.
    if (Platform.OS === 'web') field.current?.focus()
    else Keyboard.dismiss()
    onSend(take())
  }

  return (
    <Box sx={{ gap: '$px8' }}>
      {attachments.length > 0 && (
        <HStack gap="$px8" sx={{ flexWrap: 'wrap', paddingTop: '$px8', paddingLeft: 52 }}>
          {attachments.map((file) => (
            <DocumentDisplay key={file.fileUri} file={file} removeFile={() => detach(file)} />
          ))}
        </HStack>
      )}
      <HStack gap="$px8" sx={{ alignItems: 'flex-end' }}>
        <PressArea
          aria-label={t('commonMobile:asyncContactForm.attach')}
          disabled={!canAttach}
          onPress={() => setIsPicking(true)}
          sx={{ ...square, alignItems: 'center', justifyContent: 'center', pressStyle: { opacity: 0.5 } }}
        >
          <Icon visual="Paperclip" size="size32" color={canAttach ? 'action500' : 'grey400'} />
        </PressArea>
        <Composer ref={field} {...{ text, placeholder, readOnly }} onTextChanged={onTextChange} />
        {text.trim() ? (
          <IconButton
            visual="ArrowUp"
            accessibilityLabel={t('app:automatedAnswer.input.send')}
            disabled={readOnly || isAttaching}
            onPress={send}
            sx={square}
          />
        ) : null}
      </HStack>
      {isPicking && <AttachmentPicker onPicked={attach} onClose={() => setIsPicking(false)} />}
    </Box>
  )
}
