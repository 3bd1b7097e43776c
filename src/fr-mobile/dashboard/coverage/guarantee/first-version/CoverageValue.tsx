import type { HealthGuarantee } from '@/api-sdk/fr/records/guarantee'
import { Box, Text, VStack } from '@/design-system'
import { TemplatedText } from '../../../../policy/markup/TemplatedText'
import { addGuaranteeCellComment, sidesOf } from './valueCell'

export function CoverageValue({ item }: { item: HealthGuarantee }) {
  const sides = sidesOf(item)
  if (!sides.length) {
    return (
      <Box sx={{ marginVertical: '$px4' }}>
        <TemplatedText text={addGuaranteeCellComment(item.templatedClaim, item)} size="size12" />
      </Box>
    )
  }
  return (
    <VStack gap="$px12">
      {sides.map(({ title, text, isBetter }) => (
        <Box key={title}>
          <Text
            size="size12"
            weight="bold"
            color={isBetter ? 'action' : 'warning700HighContrast'}
            sx={{ textTransform: 'uppercase' }}
          >
            {title}
          </Text>
          <Text size="size14">
            <TemplatedText text={text} inline />
          </Text>
        </Box>
      ))}
    </VStack>
  )
}
