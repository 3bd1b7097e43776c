import { HStack, Icon, Text, type Color } from '@/design-system'

const NETWORKS = {
  hospital: { name: 'AssurCard', icon: 'Hospital' },
  pharmacy: { name: 'AssurPharma', icon: 'Pill' },
} as const

interface Props {
  network: keyof typeof NETWORKS
  color?: Color
  isLarge?: boolean
}

/** The mark by which a hospital's desk or a pharmacist knows the card. */
export function NetworkLogo({ network, color = 'grey900', isLarge }: Props) {
  const { name, icon } = NETWORKS[network]
  return (
    <HStack gap="$px4" sx={{ alignItems: 'center' }}>
      <Icon visual={icon} color={color} size={isLarge ? 32 : 16} />
      <Text size={isLarge ? 'size24' : 'size12'} weight="bold" color={color} maxFontSizeMultiplier={1}>
        {name}
      </Text>
    </HStack>
  )
}
