import { IconButton, Text, VStack, type IconName } from '@/design-system'

interface Props {
  icon: IconName
  label: string
  onPress?: () => void
  isLoading?: boolean
  success?: boolean
}

export function CardActionButton({ icon, label, onPress, isLoading, success }: Props) {
  return (
    <VStack gap="$px8" sx={{ flex: 1, alignItems: 'center' }}>
      <IconButton
        visual={icon}
        accessibilityLabel={label}
        variant="secondary"
        size="lg"
        progress={isLoading}
        success={success}
        onPress={onPress}
      />
      <Text aria-hidden size="$text200" color="$grey900" textAlign="center">
        {label}
      </Text>
    </VStack>
  )
}
