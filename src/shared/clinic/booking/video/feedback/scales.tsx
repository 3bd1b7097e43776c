import { HStack, Pill } from '@/design-system'
import { useT } from '../../../typed'

const FACES = ['😠', '🙁', '😐', '🙂', '😀']
const BEST_FIRST = ['yes_a_lot', 'yes', 'somewhat', 'not_really', 'not_at_all'] as const

interface Props {
  /** The question, for screen readers. */
  label: string
  rating?: number
  setRating(rating: number): void
}

export function EmojiRating({ label, rating, setRating }: Props) {
  const names = useT().list('medicalChat:videoChat.feedback.faces')
  return (
    <HStack role="group" aria-label={label} sx={{ justifyContent: 'space-between' }}>
      {FACES.map((emoji, value) => (
        <Pill
          key={emoji}
          size="md"
          emoji={emoji}
          aria-label={names[value]}
          selected={value === rating}
          onPress={() => setRating(value)}
        />
      ))}
    </HStack>
  )
}

export function EffectivenessRating({ label, rating, setRating }: Props) {
  const t = useT()
  return (
    <HStack role="group" aria-label={label} gap="$px8" sx={{ flexWrap: 'wrap' }}>
      {BEST_FIRST.map((answer, index) => (
        <Pill
          key={answer}
          size="md"
          label={t(`medicalChat:videoChat.feedback.effectiveness.answers.${answer}`)}
          selected={4 - index === rating}
          onPress={() => setRating(4 - index)}
        />
      ))}
    </HStack>
  )
}
