import { useState, type ReactNode } from 'react'
import { BottomSheet } from '@/design-system'
import { InlineLink } from './InlineLink'

interface Props {
  /** In which the few whom it concerns recognise themselves. */
  question: string
  answer: ReactNode
}

/** What holds for some alone, and no fact of ours tells for whom: everybody else reads one short line. */
export function OtherCase({ question, answer }: Props) {
  const [isOpen, setIsOpen] = useState(false)
  return (
    <>
      <InlineLink onPress={() => setIsOpen(true)}>{question}</InlineLink>
      <BottomSheet.Modal
        visible={isOpen}
        closeButton="close"
        title={question}
        message={answer}
        onClose={() => setIsOpen(false)}
      />
    </>
  )
}
