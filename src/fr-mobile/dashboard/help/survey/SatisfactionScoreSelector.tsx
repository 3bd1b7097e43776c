import { HStack, Pill } from '@/design-system'
import { useT } from '../../../typed'

const FACES = ['😠', '🙁', '😐', '😀', '🤩']

interface Props {
  /** From 1 to 5. */
  score?: number
  onScoreChanged(score: number): void
}

export function SatisfactionScoreSelector({ score, onScoreChanged }: Props) {
  const t = useT()
  return (
    <HStack
      gap="$px12"
      role="group"
      aria-label={t('app:npsSurveyModal.satisfaction')}
      sx={{ justifyContent: 'center' }}
    >
      {FACES.map((face, index) => (
        <Pill
          key={face}
          size="md"
          emoji={face}
          aria-label={t('app:npsSurveyModal.scoreOutOf', { score: index + 1, best: FACES.length })}
          selected={index + 1 === score}
          padding={{ horizontal: 0 }}
          style={{ flex: 1, maxWidth: 56 }}
          onPress={() => onScoreChanged(index + 1)}
        />
      ))}
    </HStack>
  )
}
