import { ScrollView, useWindowDimensions } from 'react-native'
import { baseNumber, Text, VStack } from '@/design-system'
import type { AssistantT } from './useAssistantT'

/** Each with the first name that signs it. The words stand among the texts, and one without any isn't drawn. */
const TESTIMONIES = [
  ['first', ''],
  ['second', ''],
  ['third', ''],
] as const
const GAP = 2 * baseNumber

export function Testimonies({ t }: { t: AssistantT }) {
  const width = useWindowDimensions().width * 0.9
  const told = TESTIMONIES.flatMap(([place, author]) => {
    const words = t(`medicalChat:conversation.nuo.presentation.testimonies.${place}`)
    return words ? { place, author, words } : []
  })
  if (!told.length) return null
  return (
    <ScrollView
      horizontal
      tabIndex={0}
      showsHorizontalScrollIndicator={false}
      snapToInterval={width + GAP}
      snapToAlignment="start"
      decelerationRate="fast"
      contentContainerStyle={{ gap: GAP, paddingHorizontal: 4 * baseNumber }}
    >
      {told.map(({ place, author, words }) => (
        <VStack
          key={place}
          gap="$px8"
          sx={{ width, padding: '$px16', borderRadius: '$px16', backgroundColor: 'warning50' }}
        >
          <Text sx={{ flexGrow: 1 }}>{words}</Text>
          <Text size="size14" weight="medium" color="grey800" textAlign="right">
            {author}
          </Text>
        </VStack>
      ))}
    </ScrollView>
  )
}
