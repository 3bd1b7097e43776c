import type { ForYouItem } from '@/api-sdk/fr/forYou'
import { VStack } from '@/design-system'
import { CardComponents } from '../for-you/CardComponents'

/** They need no title: each card says what it is about. */
export function ForYouCards({ items }: { items: ForYouItem[] }) {
  if (!items.length) return null
  return (
    <VStack gap="$px8">
      {items.map((item) => {
        const Card = CardComponents[item.cardStyle]
        return Card && <Card key={item.id} item={item} />
      })}
    </VStack>
  )
}
