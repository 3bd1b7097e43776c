import type { HealthSpace } from '@/api-sdk/content/spaces'
import { Card, HStack, Icon, Text, VStack } from '@/design-system'
import { SpaceIcon } from './SpaceIcon'

interface Props {
  space: Pick<HealthSpace, 'icon' | 'title' | 'description'>
  onPress(): void
}

export const SpaceCard = ({ space: { icon, title, description }, onPress }: Props) => (
  <Card onPress={onPress}>
    <HStack gap="$px12" sx={{ alignItems: 'center' }}>
      <SpaceIcon icon={icon} size={40} />
      <VStack sx={{ flex: 1 }}>
        <Text weight="medium">{title}</Text>
        {description ? (
          <Text size="size14" color="grey700" numberOfLines={2}>
            {description}
          </Text>
        ) : null}
      </VStack>
      <Icon visual="ArrowRightAlt" size="size16" color="grey500" />
    </HStack>
  </Card>
)
