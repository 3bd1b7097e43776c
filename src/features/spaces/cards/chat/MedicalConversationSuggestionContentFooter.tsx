import { HeadingNext, HStack, Icon, Text, VStack, type IconName } from '@/design-system'

const looks = {
  light: { title: 'white', subtitle: 'white', icon: 'grey300' },
  dark: { title: 'grey900', subtitle: 'grey700', icon: 'grey700' },
} as const

interface Props {
  title: string
  subtitle: string
  iconVisual: IconName
  variant: keyof typeof looks
}

/** What a card in the chat says under its picture. */
export function MedicalConversationSuggestionContentFooter({ title, subtitle, iconVisual, variant }: Props) {
  const look = looks[variant]
  return (
    <VStack gap="$px4" sx={{ padding: '$px16' }}>
      <HeadingNext level="h3" size="xs" color={look.title}>
        {title}
      </HeadingNext>
      <HStack gap="$px4" sx={{ alignItems: 'center' }}>
        <Icon visual={iconVisual} size="size16" color={look.icon} />
        <Text size="size14" color={look.subtitle} sx={{ flex: 1 }}>
          {subtitle}
        </Text>
      </HStack>
    </VStack>
  )
}
