import type { ReactNode } from 'react'
import { Alert, BottomSheet, Button, type ButtonProps } from '@/design-system'

interface Way extends Pick<ButtonProps, 'variant'> {
  label: string
  onPress(): unknown
}

interface StepSheetProps {
  emoji?: string
  title: string
  message?: string
  first: Way
  second?: Way
  /** The first way is under way, and the sheet stays until it has ended. */
  isBusy?: boolean
  /** Shown above the buttons, which a toast would cover. */
  problem?: string
  children?: ReactNode
}

const stay = () => {}

export function StepSheet({
  emoji,
  title,
  message,
  first,
  second,
  isBusy,
  problem,
  children,
}: StepSheetProps) {
  return (
    <BottomSheet.View
      emojis={emoji ? [emoji] : undefined}
      title={title}
      message={message}
      onClose={isBusy ? stay : undefined}
    >
      {children}
      <BottomSheet.Actions>
        {problem ? <Alert variant="negative">{problem}</Alert> : null}
        <Button variant={first.variant} progress={isBusy} onPress={first.onPress}>
          {first.label}
        </Button>
        {second && (
          <Button variant="secondary" disabled={isBusy} onPress={second.onPress}>
            {second.label}
          </Button>
        )}
      </BottomSheet.Actions>
    </BottomSheet.View>
  )
}
