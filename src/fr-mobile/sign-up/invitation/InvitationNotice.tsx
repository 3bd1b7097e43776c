import type { ComponentProps, ReactNode } from 'react'
import { HeadingNext, Text, VStack } from '@/design-system'
import { BaseLandingAndOnboardingScreen } from '@/features/onboarding/BaseLandingAndOnboardingScreen'

interface Props extends Omit<ComponentProps<typeof BaseLandingAndOnboardingScreen>, 'content'> {
  title: string
  paragraphs: string[]
  children?: ReactNode
}

/** A few centred words under the character. */
export function InvitationNotice({ title, paragraphs, children, ...screen }: Props) {
  const content = (
    <VStack gap="$px8">
      <HeadingNext level="h1" size="md" align="center">
        {title}
      </HeadingNext>
      {paragraphs.map((paragraph) => (
        <Text key={paragraph} color="grey800" textAlign="center">
          {paragraph}
        </Text>
      ))}
      {children}
    </VStack>
  )
  return <BaseLandingAndOnboardingScreen {...screen} content={content} />
}
