import type { ReactNode } from 'react'
import { Heading, VStack } from '@/design-system'

export function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <VStack gap="$px12">
      {title ? (
        <Heading variant="sm" marginBottom={0} sx={{ marginTop: '$px8' }}>
          {title}
        </Heading>
      ) : null}
      {children}
    </VStack>
  )
}
