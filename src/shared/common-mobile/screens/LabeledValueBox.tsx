import type { ReactNode } from 'react'
import { HStack, Text, VStack, type Color } from '@/design-system'
import { useHasLargeLetters } from '@/design-system/typography/useHasLargeLetters'
import { LegendColor } from '../charts/LegendColor'
import { useT } from '../typed'

interface Props {
  label: string
  value?: string | null
  /** Words in place of `value`. */
  children?: ReactNode
  legendColor?: Color
  RightElement?: ReactNode
}

/** One fact, with its name above it. */
export function LabeledValueBox({ label, value, children, legendColor, RightElement }: Props) {
  const t = useT()
  return (
    <VStack gap="$px4">
      <HStack gap="$px8" sx={{ alignItems: 'center', justifyContent: 'space-between' }}>
        <Text
          size="size12"
          weight="bold"
          color="grey700"
          numberOfLines={useHasLargeLetters() ? undefined : 1}
          sx={{ flexShrink: 1, textTransform: 'uppercase' }}
        >
          {label}
        </Text>
        {RightElement}
      </HStack>
      <HStack gap="$px4" sx={{ alignItems: 'center' }}>
        {legendColor && <LegendColor color={legendColor} />}
        <Text size="size16" sx={{ flexShrink: 1 }}>
          {children ?? value ?? t('commonMobile:labeledValueBox.value')}
        </Text>
      </HStack>
    </VStack>
  )
}
