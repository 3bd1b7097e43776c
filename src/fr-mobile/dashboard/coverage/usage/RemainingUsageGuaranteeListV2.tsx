import type { HealthGuaranteeV2 } from '@/api-sdk/fr/records/guarantee'
import { Divider, Emoji, HStack, Icon, PressArea, Text } from '@/design-system'
import { inTableOrder } from '../categories/categories'

interface Props {
  healthGuarantees?: readonly HealthGuaranteeV2[]
  onPress(guarantee: HealthGuaranteeV2): void
}

export function RemainingUsageGuaranteeListV2({ healthGuarantees = [], onPress }: Props) {
  return inTableOrder(healthGuarantees).map((item) => (
    <RemainingUsageGuaranteeLineV2 key={item.title} item={item} onPress={() => onPress(item)} />
  ))
}

function RemainingUsageGuaranteeLineV2({ item, onPress }: { item: HealthGuaranteeV2; onPress(): void }) {
  return (
    <>
      <PressArea
        onPress={onPress}
        sx={{ gap: '$px4', paddingVertical: '$px16', pressStyle: { opacity: 0.6 } }}
      >
        <HStack aria-hidden gap="$px8">
          {item.emojis.map((emoji) => (
            <Emoji key={emoji} visual={emoji} size="size16" />
          ))}
        </HStack>
        <HStack gap="$px12" sx={{ alignItems: 'center' }}>
          <Text weight="medium" sx={{ flex: 1 }}>
            {item.title}
          </Text>
          <Icon visual="ArrowRightAlt" variant="secondary" size="size16" />
        </HStack>
      </PressArea>
      <Divider />
    </>
  )
}
