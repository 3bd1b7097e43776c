import { HStack, Icon, Text, VStack } from '@/design-system'
import { useIsCoveredToday } from '../../../policy/useMyCoverPeriod'
import { useT } from '../../../typed'

const COST = ['HeartCheck', 'eyewear:values.cost'] as const
const ALWAYS = [
  ['TransportationBus', 'eyewear:values.deliveryAndReturnCost'],
  ['Journal', 'eyewear:values.returnPolicy'],
] as const

/** What speaks for glasses from here. */
export function EyewearValuePropositions({ variant }: { variant?: 'vertical' }) {
  const t = useT()
  const values = useIsCoveredToday() ? [COST, ...ALWAYS] : ALWAYS
  if (variant === 'vertical')
    return (
      <VStack gap="$px12">
        {values.map(([icon, text]) => (
          <HStack key={text} gap="$px12" sx={{ alignItems: 'center' }}>
            <Icon visual={icon} color="action500" />
            <Text sx={{ flex: 1 }}>{t(text)}</Text>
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
            {t(text)}
          </Text>
        </VStack>
      ))}
    </HStack>
  )
}
