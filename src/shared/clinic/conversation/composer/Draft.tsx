import { useEffect, useEffectEvent, useRef, useState, type RefObject } from 'react'
import { useT } from '../../typed'
import { saveDrafts } from './drafts'
import { InputToolbar, type InputToolbarProps } from './InputToolbar'

interface Props extends Pick<InputToolbarProps, 'isSending' | 'suggestions' | 'onCameraPress' | 'onSend'> {
  /** What is typed. It lies with the conversation, since the field goes while that can't be loaded. */
  unsentRef: RefObject<string>
  /** A question that a link or an article brings. A page that is already open takes it over too. */
  prepared?: string
  /** Runs `write` once the member may write, and `otherwise` if they may not. */
  whenAllowed(write: () => void, otherwise?: () => void): void
  onTyping(): void
}

/** Holds what is being written, so that typing redraws nothing of the conversation. */
export function Draft({
  unsentRef,
  prepared,
  whenAllowed,
  onTyping,
  onSend,
  onCameraPress,
  ...toolbar
}: Props) {
  const t = useT()
  // Read once, when the field comes back.
  // oxlint-disable-next-line react/refs
  const [text, setText] = useState(() => unsentRef.current)
  const [isHeldBack, setIsHeldBack] = useState(false)

  function write(next: string) {
    unsentRef.current = next
    setText(next)
    setIsHeldBack(false)
  }

  // The sign-in may end while the page is open, so also when the first words come, or the last have gone.
  const hasText = text.trim() !== ''
  useEffect(() => saveDrafts, [hasText])

  const lastPrepared = useRef(prepared)
  const takeOver = useEffectEvent(() => {
    if (prepared && prepared !== lastPrepared.current && !unsentRef.current.trim()) write(prepared)
    lastPrepared.current = prepared
  })
  useEffect(() => takeOver(), [prepared])

  // A second press can come before the render that empties the field.
  function send() {
    const message = unsentRef.current.trim()
    if (!message) return
    write('')
    onSend(message)
  }

  return (
    <InputToolbar
      {...toolbar}
      text={text}
      notice={isHeldBack ? t('medicalChat:conversation.composer.notSent') : undefined}
      placeholder={t('medicalChat:conversation.composer.placeholder')}
      onTextChanged={(next) => {
        write(next)
        onTyping()
      }}
      onCameraPress={() => whenAllowed(onCameraPress)}
      onSend={() => whenAllowed(send, () => setIsHeldBack(true))}
    />
  )
}
