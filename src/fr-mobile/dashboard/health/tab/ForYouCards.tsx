import { useState } from 'react'
import { View } from 'react-native'
import type { ForYouItem } from '@/api-sdk/fr/forYou'
import { VStack } from '@/design-system'
import { CardComponents } from '../for-you/CardComponents'

/** They need no title: each card says what it is about. */
export function ForYouCards({ items }: { items: ForYouItem[] }) {
  // Some cards draw nothing once they were opened, or without their film. They then take no place between others.
  const [isEmpty, setIsEmpty] = useState(false)
  if (!items.length) return null
  return (
    <View
      style={isEmpty && { position: 'absolute', opacity: 0 }}
      onLayout={({ nativeEvent }) => setIsEmpty(nativeEvent.layout.height === 0)}
    >
      <VStack gap="$px8">
        {items.map((item) => {
          const Card = CardComponents[item.cardStyle]
          return Card && <Card key={item.id} item={item} />
        })}
      </VStack>
    </View>
  )
}
