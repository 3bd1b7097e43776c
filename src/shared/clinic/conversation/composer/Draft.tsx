import { useRef, useState } from 'react'
import { useT } from '../../typed'
import { InputToolbar, type InputToolbarProps } from './InputToolbar'

interface Props extends Pick<InputToolbarProps, 'isSending' | 'suggestions' | 'onCameraPress' | 'onSend'> {
  defaultMessage?: string
  /** Runs its argument once the member may write, or never. */
  whenAllowed(write: () => void): void
  onTyping(): void
}

/** Holds what is being written, so that typing redraws nothing of the conversation. */
export function Draft({
  defaultMessage = '',
  whenAllowed,
  onTyping,
  onSend,
  onCameraPress,
  ...toolbar
}: Props) {
  const t = useT()
  const [text, setText] = useState(defaultMessage)
  // A second press can come before the render that empties the field.
  const unsent = useRef(text)

  function write(next: string) {
    unsent.current = next
    setText(next)
  }

  function send() {
    const message = unsent.current.trim()
    if (!message) return
    write('')
    onSend(message)
  }

  return (
    <InputToolbar
      {...toolbar}
      text={text}
      placeholder={t('medicalChat:conversation.composer.placeholder')}
      onTextChanged={(next) => {
        write(next)
        onTyping()
      }}
      onCameraPress={() => whenAllowed(onCameraPress)}
      onSend={() => whenAllowed(send)}
    />
  )
}
