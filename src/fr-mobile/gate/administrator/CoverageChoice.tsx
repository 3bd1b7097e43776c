import type { ReactNode } from 'react'
import { HeadingNext, Text, VStack } from '@/design-system'
import { getErrorMessage } from '../../identity/apiErrors'
import { useT } from '../../typed'

interface Props {
  title: string
  explanation: string
  failure: unknown
  children: ReactNode
}

/** One of the two ways to be covered. */
export function CoverageChoice({ title, explanation, failure, children }: Props) {
  const t = useT()
  return (
    <VStack gap="$px12" sx={{ marginBottom: '$px24' }}>
      <VStack gap="$px4">
        <HeadingNext level="h2" size="sm">
          {title}
        </HeadingNext>
        <Text color="grey800">{explanation}</Text>
      </VStack>
      {children}
      {failure ? (
        <Text role="alert" color="warning700HighContrast">
          {getErrorMessage(failure, t)}
        </Text>
      ) : null}
    </VStack>
  )
}
