import { useEffect, useRef } from 'react'
import type { View } from 'react-native'
import { Box, Button, Screen } from '@/design-system'
import { moveFocus } from '@/platform/focus'
import { SuccessView } from '../screens/SuccessView'
import { useT } from './typed'

export function MessageSent({ onClose }: { onClose(): void }) {
  const t = useT()
  const words = useRef<View>(null)
  // The button that held the focus has gone.
  useEffect(() => moveFocus(words.current), [])

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav leftItem={<Screen.BackButton onPress={onClose} />} />
      <Screen.ScrollView>
        <SuccessView />
        <Box ref={words} accessible tabIndex={-1}>
          <Screen.Title
            centered
            title={t('commonMobile:asyncContactForm.sent.title')}
            subtitle={t('commonMobile:asyncContactForm.sent.body')}
          />
        </Box>
      </Screen.ScrollView>
      <Screen.FixedActionArea noShadow>
        <Button size="lg" onPress={onClose}>
          {t('commonMobile:asyncContactForm.close')}
        </Button>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
