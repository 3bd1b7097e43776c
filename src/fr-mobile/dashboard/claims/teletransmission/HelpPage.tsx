import type { ReactNode } from 'react'
import { HeadingNext, HStack, Screen, VStack } from '@/design-system'

export function HelpPage({ title, children }: { title: string; children: ReactNode }) {
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Screen.Title title={title} />
        <VStack gap="$px12" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          {children}
        </VStack>
      </Screen.ScrollView>
    </Screen.Container>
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
