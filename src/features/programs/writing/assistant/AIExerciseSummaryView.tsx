import { Box, Text, VStack } from '@/design-system'
import type { AIExerciseSummaryItem } from './AIExerciseConversation'

export const AIExerciseSummaryView = ({ summary }: { summary: readonly AIExerciseSummaryItem[] }) => (
  <VStack gap="$px8">
    {summary.map((item, index) => (
      <Box
        key={index}
        sx={{
          gap: '$px4',
          padding: '$px16',
          borderRadius: '$px16',
          borderWidth: 1,
          borderColor: 'grey100',
          backgroundColor: 'white',
        }}
      >
        <Text role="heading" aria-level={2} weight="medium" color="grey900">
          {item.category}
        </Text>
        <Text color="grey800">{item.summary}</Text>
      </Box>
    ))}
  </VStack>
)
