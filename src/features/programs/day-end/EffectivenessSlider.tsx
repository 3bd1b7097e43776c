import { BaseText, Box, SegmentedSlider } from '@/design-system'
import { useT } from '../typed'
import { getEffectivenessLabel } from './effectiveness'

interface Props {
  /** What is asked, for screen readers. */
  question: string
  rating?: number
  onChange(rating: number): void
}

/** From 0 for much worse to 10 for much better. Nothing is chosen at first. */
export function EffectivenessSlider({ question, rating, onChange }: Props) {
  const t = useT()
  return (
    <Box>
      <SegmentedSlider
        variant="negative-to-positive"
        aria-label={question}
        minimumValue={0}
        maximumValue={10}
        value={rating}
        onChange={onChange}
        labelForValue={(value) => t(getEffectivenessLabel(value))}
        minimumLabel={t(getEffectivenessLabel(0))}
        maximumLabel={t(getEffectivenessLabel(10))}
      />
      {rating === undefined && (
        // Where the level's name will stand.
        <BaseText
          color="grey700"
          align="center"
          sx={{ position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' }}
        >
          {t('healthProgram:postExercise.effectiveness.label.unknown')}
        </BaseText>
      )}
    </Box>
  )
}
