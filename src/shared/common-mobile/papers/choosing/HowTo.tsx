import { Button, Emoji, Text, VStack } from '@/design-system'

interface Props {
  emoji: string
  message: string
  buttonLabel: string
  progress?: boolean
  /** Stands below the button, and says what the phone’s settings can do. */
  settingsMessage?: string
  onPress(): void
}

export function HowTo({ emoji, message, buttonLabel, progress, settingsMessage, onPress }: Props) {
  return (
    <VStack gap="$px16" sx={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center', margin: 56 }}>
      <Emoji visual={emoji} size="size40" />
      <Text color="grey600" textAlign="center">
        {message}
      </Text>
      <Button size="lg" progress={progress} onPress={() => onPress()}>
        {buttonLabel}
      </Button>
      {settingsMessage ? (
        <Text size="size12" color="grey600" textAlign="center">
          {settingsMessage}
        </Text>
      ) : null}
    </VStack>
  )
}
