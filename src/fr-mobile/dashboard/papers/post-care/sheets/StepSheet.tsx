import type { ReactNode } from 'react'
import { Alert, BottomSheet, Button, type ButtonProps } from '@/design-system'
import { usePostCareActionsV2Context } from '../context'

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
  /** The first way is under way. Closing the sheet then leaves the whole request, which goes on by itself. */
  isBusy?: boolean
  /** Shown above the buttons, which a toast would cover. */
  problem?: string
  children?: ReactNode
}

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
  const { leave } = usePostCareActionsV2Context()
  return (
    <BottomSheet.View
      emojis={emoji ? [emoji] : undefined}
      title={title}
      message={message}
      onClose={isBusy ? leave : undefined}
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
