import type { CardProps } from '@/design-system'
import type { FullHealthProgram, HealthProgramTask } from '../program/HealthProgram'
import { HealthProgramActiveTaskCardLarge } from './HealthProgramActiveTaskCardLarge'
import { HealthProgramActiveTaskCardSmall } from './HealthProgramActiveTaskCardSmall'

export interface ActiveTaskCardProps extends Pick<CardProps, 'shadow'> {
  program: FullHealthProgram
  task: HealthProgramTask
  /** The words of a button, for a card that needs one. */
  ctaCopy?: string
  onPress?(): void
}

interface Props extends ActiveTaskCardProps {
  /** "locked": the day opens tomorrow, and the card counts down to it. */
  variant: 'large' | 'small' | 'locked'
}

/** One day of a programme. Its caller decides where it leads. */
export const HealthProgramActiveTaskCard = ({ variant, ...props }: Props) =>
  variant === 'large' ? (
    <HealthProgramActiveTaskCardLarge {...props} />
  ) : (
    <HealthProgramActiveTaskCardSmall {...props} isLocked={variant === 'locked'} />
  )
