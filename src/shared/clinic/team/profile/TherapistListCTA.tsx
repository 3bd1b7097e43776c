import { Button, Screen, Text, VStack } from '@/design-system'
import { useT } from '../../typed'

export function TherapistListCTA({ message, onPress }: { message: string; onPress(): void }) {
  const t = useT()
  return (
    <Screen.FixedActionArea>
      <VStack gap="$px8">
        <Button size="lg" onPress={onPress}>
          {t('medicalChat:hpProfile.actions.seeTherapists')}
        </Button>
        <Text size="size14" color="grey700" textAlign="center">
          {message}
        </Text>
      </VStack>
    </Screen.FixedActionArea>
  )
}
