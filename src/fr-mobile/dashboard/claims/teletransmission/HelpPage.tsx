import type { ReactNode } from 'react'
import { HeadingNext, HStack, VStack } from '@/design-system'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'

export function HelpPage({ title, children }: { title: string; children: ReactNode }) {
  return (
    <ScreenContainer title={title}>
      <VStack gap="$px12">{children}</VStack>
    </ScreenContainer>
  )
}

export function HelpHeading({ picture, children }: { picture?: ReactNode; children: string }) {
  return (
    <HStack gap="$px8" sx={{ alignItems: 'center', marginTop: '$px12' }}>
      {picture}
      <HeadingNext level="h2" size="xs" sx={{ flex: 1 }}>
        {children}
      </HeadingNext>
    </HStack>
  )
}
