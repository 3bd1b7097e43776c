import type { ComponentProps, ReactNode } from 'react'
import { HeadingNext, Text, VStack } from '@/design-system'
import { BaseLandingAndOnboardingScreen } from '@/features/onboarding/BaseLandingAndOnboardingScreen'

interface Props extends Omit<ComponentProps<typeof BaseLandingAndOnboardingScreen>, 'content'> {
  title: string
  paragraphs: string[]
  /** Has them read out at once. */
  role?: 'alert'
  children?: ReactNode
}

/** A few centred words under the character. */
export function InvitationNotice({ title, paragraphs, role, children, ...screen }: Props) {
  const content = (
    <VStack role={role} gap="$px8">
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
