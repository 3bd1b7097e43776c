import { HStack, Icon, Text, VStack } from '@/design-system'
import { costLabel, useGlassesPrice } from '../../../shopping/glasses/useGlassesPrice'
import { useT } from '../../../typed'

interface Props {
  variant?: 'vertical'
  /** Chosen for a child. */
  forKid?: boolean
}

/** What speaks for glasses from here. */
export function EyewearValuePropositions({ variant, forKid }: Props) {
  const t = useT()
  const cost = costLabel(useGlassesPrice({ forKid }), t)
  const values = [
    ...(cost ? [['HeartCheck', cost] as const] : []),
    ['TransportationBus', t('eyewear:values.deliveryAndReturnCost')],
    ['Journal', t('eyewear:values.returnPolicy')],
  ] as const
  if (variant === 'vertical')
    return (
      <VStack gap="$px12">
        {values.map(([icon, text]) => (
          <HStack key={text} gap="$px12" sx={{ alignItems: 'center' }}>
            <Icon visual={icon} color="action500" />
            <Text sx={{ flex: 1 }}>{text}</Text>
          </HStack>
        ))}
      </VStack>
    )
  return (
    <HStack gap="$px12">
      {values.map(([icon, text]) => (
        <VStack key={text} gap="$px4" sx={{ flex: 1, alignItems: 'center' }}>
          <Icon visual={icon} color="action500" />
          <Text size="size14" color="grey700" sx={{ textAlign: 'center' }}>
            {text}
          </Text>
        </VStack>
      ))}
    </HStack>
  )
}
