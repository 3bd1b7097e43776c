import type { ReactNode } from 'react'
import { Alert, capitalizeFirst, type AlertProps } from '@/design-system'
import { formatDayTime, type DateValue } from '@/foundation/dates'

interface Props extends Pick<AlertProps, 'variant'> {
  /** Of an appointment that is no longer booked, or the new hour of one that was moved. */
  start: DateValue
  message: string
  /** Whom to ask. */
  children?: ReactNode
  onRead(): void
}

/** Stands among the appointments in place of one that others have cancelled, and above one that they have moved. */
export const ChangeNotice = ({ variant = 'warning', start, message, children, onRead }: Props) => (
  <Alert
    variant={variant}
    highContrast
    title={capitalizeFirst(formatDayTime(start))}
    description={message}
    onClose={onRead}
  >
    {children}
  </Alert>
)
