import type { ReactNode } from 'react'
import { BaseText, VStack } from '@/design-system'

/** A group of the testers' pages, whose texts are in English only. */
export const DebugSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <VStack gap="$px8" sx={{ paddingBottom: '$px24' }}>
    <BaseText role="heading" aria-level={2} size="size14" weight="medium">
      {title.toUpperCase()}
    </BaseText>
    {children}
  </VStack>
)

export const DebugLine = ({ label, value }: { label: string; value: ReactNode }) => (
  <BaseText>
    {`${label}: `}
    <BaseText weight="medium">{value}</BaseText>
  </BaseText>
)
