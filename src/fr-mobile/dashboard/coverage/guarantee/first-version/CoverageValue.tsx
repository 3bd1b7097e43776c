import type { HealthGuarantee } from '@/api-sdk/fr/records/guarantee'
import { Box, Text, VStack } from '@/design-system'
import { TemplatedText } from '../../../../policy/markup/TemplatedText'
import { useT } from '../../../../typed'
import { addGuaranteeCellComment, sidesOf } from './valueCell'

export function CoverageValue({ item }: { item: HealthGuarantee }) {
  const t = useT()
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
      {sides.map(({ side, text, isBetter }) => (
        <Box key={side}>
          <Text
            size="size12"
            weight="bold"
            color={isBetter ? 'action' : 'warning700HighContrast'}
            sx={{ textTransform: 'uppercase' }}
          >
            {t(`coverageTable:reimbursementData.reimbursementType.${side}`)}
          </Text>
          <Text size="size14">
            <TemplatedText text={text} inline />
          </Text>
        </Box>
      ))}
    </VStack>
  )
}
