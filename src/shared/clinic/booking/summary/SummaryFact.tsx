/*
 * Sets an icon beside a capitalized title, with optional details below it, so that the facts of a
 * summary line up alike; the text column takes the remaining width.
 */
import type { ReactNode } from 'react'
import { capitalizeFirst, HStack, Icon, Text, VStack, type IconName } from '@/design-system'

export function SummaryFact({
  icon,
  title,
  children,
}: {
  icon: IconName
  title: string
  children?: ReactNode
}) {
  return (
    <HStack gap="$px12">
      <Icon visual={icon} size="size24" color="action500" />
      <VStack gap="$px4" sx={{ flex: 1, alignItems: 'flex-start' }}>
        <Text weight="medium" color="grey900">
          {capitalizeFirst(title)}
        </Text>
        {children}
      </VStack>
    </HStack>
  )
}
