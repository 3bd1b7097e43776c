import type { ReactNode } from 'react'
import { BaseText, Card, HStack, Icon, VStack, type IconName } from '@/design-system'

interface Props {
  visual: IconName
  title: string
  subtitles: ReactNode[]
  onPress?: () => void
}

export function ModalityCTA({ visual, title, subtitles, onPress }: Props) {
  return (
    <Card onPress={onPress}>
      <HStack gap="$px12" sx={{ alignItems: 'center', marginBottom: '$px12' }}>
        <Icon visual={visual} size="size32" color="action500" />
        <BaseText weight="medium" sx={{ flex: 1 }}>
          {title}
        </BaseText>
        <Icon visual="ArrowRightAlt" size="size16" color="grey500" />
      </HStack>
      <VStack gap="$px4">
        {subtitles.map((subtitle, index) => (
          <HStack key={index} gap="$px8" sx={{ alignItems: 'flex-start' }}>
            <BaseText aria-hidden size="size14" weight="bold">
              •
            </BaseText>
            <BaseText size="size14" color="grey700" sx={{ flex: 1 }}>
              {subtitle}
            </BaseText>
          </HStack>
        ))}
      </VStack>
    </Card>
  )
}
