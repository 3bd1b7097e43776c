import { ScrollView, useWindowDimensions } from 'react-native'
import { baseNumber, Text, VStack } from '@/design-system'
import type { AssistantT } from './useAssistantT'

const AUTHORS = [
  ['first', 'Inès'],
  ['second', 'Thomas'],
  ['third', 'Maëlle'],
] as const
const GAP = 2 * baseNumber

export function Testimonies({ t }: { t: AssistantT }) {
  const width = Math.min(useWindowDimensions().width * 0.9, 400)
  return (
    <ScrollView
      horizontal
      role="group"
      tabIndex={0}
      aria-label={t('medicalChat:conversation.nuo.presentation.testimonies.title')}
      showsHorizontalScrollIndicator={false}
      snapToInterval={width + GAP}
      snapToAlignment="start"
      decelerationRate="fast"
      contentContainerStyle={{ gap: GAP, paddingHorizontal: 4 * baseNumber }}
    >
      {AUTHORS.map(([place, author]) => (
        <VStack
          key={place}
          gap="$px8"
          sx={{ width, padding: '$px16', borderRadius: '$px16', backgroundColor: 'warning50' }}
        >
          <Text sx={{ flexGrow: 1 }}>
            {t(`medicalChat:conversation.nuo.presentation.testimonies.${place}`)}
          </Text>
          <Text size="size14" weight="medium" color="grey800" textAlign="right">
            {author}
          </Text>
        </VStack>
      ))}
    </ScrollView>
  )
}
