import { BaseText, Card, HStack, Pill, VStack } from '@/design-system'
import { useT } from '../../../typed'

const RATINGS = [1, 2, 3, 4, 5]
/** All five stay in one row, on the narrowest phone too. */
const star = { flex: 1, maxWidth: 56 }

interface Props {
  label: string
  labelSize?: 'size16' | 'size18' | 'size24'
  /** One to five. */
  rating?: number
  cardsLayout?: boolean
  onRate(rating: number): void
}

/** Asks for one to five stars. */
export function FullRatingCTA({ label, labelSize = 'size16', rating = 0, cardsLayout, onRate }: Props) {
  const t = useT()
  const question = (
    <VStack gap="$px12">
      <BaseText size={labelSize} weight="medium">
        {label}
      </BaseText>
      <HStack gap="$px8" role="group" aria-label={label}>
        {RATINGS.map((stars) => (
          <Pill
            key={stars}
            size="md"
            icon="Star"
            aria-label={t('kivoShop:feedback.stars', { count: stars })}
            selected={stars <= rating}
            padding={{ horizontal: 0 }}
            style={star}
            onPress={() => onRate(stars)}
          />
        ))}
      </HStack>
    </VStack>
  )
  return cardsLayout ? <Card>{question}</Card> : question
}
