import { StepsHill } from './StepsHill'

interface Props {
  steps: number
  berriesAvailable?: boolean
}

/** The day's hill, small enough for a card. */
export const RiveStepCounterWidget = (props: Props) => <StepsHill {...props} width={120} />
