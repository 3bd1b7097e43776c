import type { ReactNode } from 'react'
import { BaseText, Button, Card, HStack, VStack } from '@/design-system'

interface Props {
  picture: ReactNode
  title: string
  description?: string | null
  cta: string
  ctaVariant?: 'flat'
  onPress(): void
}

export const RecommendedActionCard = ({ picture, title, description, cta, ctaVariant, onPress }: Props) => (
  <Card shadow="md">
    <VStack gap="$px16">
      <HStack gap="$px12" sx={{ alignItems: 'center' }}>
        {picture}
        <VStack gap="$px4" sx={{ flex: 1 }}>
          <BaseText weight="medium">{title}</BaseText>
          {description ? (
            <BaseText size="size14" color="grey700">
              {description}
            </BaseText>
          ) : null}
        </VStack>
      </HStack>
      <Button variant={ctaVariant} onPress={onPress}>
        {cta}
      </Button>
    </VStack>
  </Card>
)
