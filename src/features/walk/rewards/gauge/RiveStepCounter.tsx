import { Plimsy, PressArea } from '@/design-system'
import { useT } from '../../typed'

interface Props {
  steps: number
  /** The character holds them until it is tapped. */
  berriesAvailable?: boolean
  /** Says what a tap does. */
  withTooltip?: boolean
  onPress?(): void
}

/** The character on its way through the day's steps. */
export function RiveStepCounter({ berriesAvailable = false, onPress }: Props) {
  const t = useT()
  return (
    <PressArea aria-label={t('walkingChallenge:gauge.tooltip')} disabled={!onPress} onPress={onPress}>
      <Plimsy expression={berriesAvailable ? 'love' : 'happy'} size={160} />
    </PressArea>
  )
}
