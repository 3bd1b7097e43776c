import type { ReactNode } from 'react'
import { speakNow } from '@/platform/speaksNow'
import { Box } from '../box/Box'
import type { Sx } from '../box/sx'
import { Button } from '../buttons/Button'
import { ClosingCross } from '../icon/ClosingCross'
import { Icon } from '../icon/Icon'
import { Loader } from '../loader/Loader'
import { TextNext } from '../typography/TextNext'
import { useHasLargeLetters } from '../typography/useHasLargeLetters'

export interface ToastAction {
  label: string
  onPress?: () => void
  /** Stands in for `onPress`. */
  onClick?: () => void
}

export interface ToastProps {
  variant?: keyof typeof leading
  message: ReactNode
  action?: ToastAction
  /** For a toast that would stay: draws a cross. */
  onDismiss?: () => void
}

const leading = {
  informative: <Icon visual="RoundedInfo" color="$grey200" />,
  positive: <Icon visual="RoundedCheck" color="$green500" />,
  negative: <Icon visual="RoundedExclamationMark" color="$red500" />,
  loading: <Loader size="sm" color="light" aria-hidden />,
}

const box: Sx = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: '$px8',
  minHeight: 52,
  padding: '$px12',
  borderRadius: '$px16',
  backgroundColor: '$grey900',
  shadowPreset: 'md',
}

export interface ToastViewProps extends ToastProps {
  renderAction: (action: ToastAction) => ReactNode
}

export function ToastView({
  variant = 'informative',
  message,
  action,
  onDismiss,
  renderAction,
}: ToastViewProps) {
  const isStacked = useHasLargeLetters()
  return (
    <Box sx={{ ...box, flexWrap: isStacked ? 'wrap' : 'nowrap' }}>
      {leading[variant]}
      <TextNext color="$grey0" size="$text200" weight="medium" sx={{ flex: 1 }}>
        {message}
      </TextNext>
      {action && <Box sx={isStacked ? { width: '100%' } : { maxWidth: '45%' }}>{renderAction(action)}</Box>}
      {onDismiss && <ClosingCross color="$grey200" onPress={onDismiss} />}
    </Box>
  )
}

const actionButton = ({ label, onPress, onClick }: ToastAction) => (
  <Button size="xs" variant="secondary" onPress={() => speakNow(() => (onPress ?? onClick)?.())}>
    {label}
  </Button>
)

export const Toast = (props: ToastProps) => <ToastView {...props} renderAction={actionButton} />
