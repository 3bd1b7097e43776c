import { Button, Emoji, Text, VStack } from '@/design-system'

interface Props {
  emoji: string
  message: string
  buttonLabel: string
  progress?: boolean
  onPress(): void
}

export function HowTo({ emoji, message, buttonLabel, progress, onPress }: Props) {
  return (
    <VStack gap="$px16" sx={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center', margin: 56 }}>
      <Emoji visual={emoji} size="size40" />
      <Text color="grey600" textAlign="center">
        {message}
      </Text>
      <Button size="lg" progress={progress} onPress={() => onPress()}>
        {buttonLabel}
      </Button>
    </VStack>
  )
}
