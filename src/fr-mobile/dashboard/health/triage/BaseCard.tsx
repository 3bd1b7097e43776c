import type { ReactNode } from 'react'
import { BaseText, Card, HStack, Icon, Tag, VStack, type IconName } from '@/design-system'

interface Props {
  /** 60 by 60. */
  image: ReactNode
  title: string
  traits: { icon: IconName; title: string }[]
  /** Examples of what it is for. */
  tags: string[]
  onPress?: () => void
}

export function BaseCard({ image, title, traits, tags, onPress }: Props) {
  return (
    <Card onPress={onPress}>
      <HStack gap="$px12" sx={{ alignItems: 'center' }}>
        {image}
        <VStack gap="$px4" sx={{ flex: 1 }}>
          <BaseText weight="medium">{title}</BaseText>
          {traits.length > 0 && (
            <HStack sx={{ flexWrap: 'wrap', columnGap: 12 }}>
              {traits.map((trait) => (
                <HStack key={trait.title} gap="$px4" sx={{ alignItems: 'center', flexShrink: 1 }}>
                  <Icon visual={trait.icon} size="size16" color="grey700" />
                  <BaseText size="size14" color="grey700" sx={{ flexShrink: 1 }}>
                    {trait.title}
                  </BaseText>
                </HStack>
              ))}
            </HStack>
          )}
        </VStack>
      </HStack>
      {tags.length > 0 && (
        <HStack gap="$px8" sx={{ flexWrap: 'wrap', marginTop: '$px12' }}>
          {tags.map((tag, index) => (
            // The dots stay with the last tag, and never take a line of their own.
            <HStack key={tag} gap="$px8" sx={{ alignItems: 'flex-end' }}>
              <Tag color="informative">{tag}</Tag>
              {index === tags.length - 1 && (
                <BaseText aria-hidden color="grey700">
                  ...
                </BaseText>
              )}
            </HStack>
          ))}
        </HStack>
      )}
    </Card>
  )
}
