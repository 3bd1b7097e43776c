import { Box, Button, Text } from '@/design-system'
import { device } from '@/platform/device'
import { ConfettiLayer } from '@/shared/common-mobile/confetti/ConfettiLayer'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { SuccessView } from '@/shared/common-mobile/screens/SuccessView'
import { useOpen, useT } from '../../../typed'

export default function CardSaveSuccessfulScreen() {
  const t = useT()
  const leave = useOpen()('Dashboard')
  usePreventNavigatingBack({ customAndroidHandler: leave })
  return (
    <Box sx={{ flex: 1 }}>
      <ScreenContainer
        title={t('app:cardSaveSuccessful.title')}
        navProps={{ leftItem: null }}
        topElement={<SuccessView />}
      >
        <Text sx={{ marginBottom: '$px24' }}>{t('app:cardSaveSuccessful.paragraph')}</Text>
        <Button size="lg" onPress={leave}>
          {t('app:cardSaveSuccessful.cta')}
        </Button>
      </ScreenContainer>
      {device.os === 'ios' && <ConfettiLayer />}
    </Box>
  )
}
