import { BaseText, HStack } from '@/design-system'

interface Props {
  label: string
  value: string
  isBold?: boolean
}

export function LabelWithValue({ label, value, isBold = false }: Props) {
  return (
    <HStack gap="$px12" sx={{ alignItems: 'baseline', flexWrap: 'wrap' }}>
      <BaseText size="$text200" color="$grey700">
        {label}
      </BaseText>
      <BaseText size="$text200" weight={isBold ? 'medium' : 'regular'} color="$grey900">
        {value}
      </BaseText>
    </HStack>
  )
}
