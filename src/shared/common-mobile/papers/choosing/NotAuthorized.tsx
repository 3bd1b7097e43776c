import { Platform } from 'react-native'
import { Button, Emoji, isSmallScreen, Text, VStack } from '@/design-system'
import { links } from '@/platform/links'
import { useT } from './typed'

interface Props {
  message: string
  buttonLabel?: string
  onOpenSettings?(): void
}

export function NotAuthorized({ message, buttonLabel, onOpenSettings }: Props) {
  const t = useT()
  function openSettings() {
    onOpenSettings?.()
    void links.openSettings()
  }
  return (
    <VStack
      gap="$px16"
      sx={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: isSmallScreen ? 8 : 16 }}
    >
      <Emoji visual="disappointed_face" size="size40" />
      <Text role="alert" size="size14" color="grey600" textAlign="center">
        {message}
      </Text>
      {/* iOS ends an app whose permissions change, and what is being written or chosen ends with it. */}
      {Platform.OS === 'ios' && (
        <Text size="size14" color="grey600" textAlign="center">
          {t('commonMobile:documentPicker.camera.restart')}
        </Text>
      )}
      <Button size={isSmallScreen ? 'sm' : 'md'} sx={{ marginTop: '$px8' }} onPress={openSettings}>
        {buttonLabel ?? t('commonMobile:documentPicker.camera.openSettings')}
      </Button>
    </VStack>
  )
}
