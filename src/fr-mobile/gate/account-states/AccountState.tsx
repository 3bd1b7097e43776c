import type { ReactNode } from 'react'
import { Button, HeadingNext, Text, VStack } from '@/design-system'
import { NoPolicy } from './NoPolicy'

interface Props {
  picture: ReactNode
  title: string
  message: ReactNode
  /** What else the member can do than write to us. */
  action?: ReactNode
  question: string
  contactLabel: string
  onContactPressed(): void
}

/** Why an account has no dashboard, in the middle, and the way to support at the foot. */
export function AccountState(props: Props) {
  const { picture, title, message, action, question, contactLabel, onContactPressed } = props
  return (
    <NoPolicy>
      <VStack
        gap="$px24"
        sx={{ flexGrow: 1, justifyContent: 'center', alignItems: 'center', padding: '$px16' }}
      >
        {picture}
        <VStack gap="$px8" sx={{ alignItems: 'center' }}>
          <HeadingNext level="h1" size="md" align="center">
            {title}
          </HeadingNext>
          <Text textAlign="center">{message}</Text>
        </VStack>
        {action}
      </VStack>
      <VStack gap="$px8" sx={{ alignItems: 'center', padding: '$px16' }}>
        <Text weight="bold" textAlign="center">
          {question}
        </Text>
        <Button variant="secondary" onPress={onContactPressed}>
          {contactLabel}
        </Button>
      </VStack>
    </NoPolicy>
  )
}
