import { SegmentedSlider } from '@/design-system'
import { useT } from '../../typed'
import { getEffectivenessRatingFromPosition } from './effectivenessRating'

/** Where members stand before a programme, from 0 for no complaint to 1. */
export const BEFORE = 0.7
/** Enough for the knob to follow the finger, and few enough for the arrow keys. */
const STEPS = 20

interface Props {
  question: string
  /** As before, until the member moves it. */
  position?: number
  onChange(position: number): void
}

/** How much the member is troubled now, and what that means beside the beginning. */
export function ComplaintSlider({ question, position = BEFORE, onChange }: Props) {
  const t = useT()
  const nameOf = (step: number) =>
    t(`healthProgram:offBoarding.rating.${getEffectivenessRatingFromPosition(BEFORE, step / STEPS)}`)
  return (
    <SegmentedSlider
      variant="positive-to-negative"
      aria-label={question}
      minimumValue={0}
      maximumValue={STEPS}
      value={Math.round(position * STEPS)}
      onChange={(step) => onChange(step / STEPS)}
      labelForValue={nameOf}
      minimumLabel={t('healthProgram:offBoarding.noComplaint')}
      maximumLabel={t('healthProgram:offBoarding.strongComplaint')}
    />
  )
}
