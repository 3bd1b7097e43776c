/*
 * Shows and speaks the technical error, then leaves the member two ways out through the acuity
 * context: `leave` from the close button and `restart` from the main one. The sound starts with
 * the page, and no button waits for it.
 */
import { useWindowDimensions } from 'react-native'
import { BaseText, Box, Button, HeadingNext, isSmallScreen, Plimsy, Screen, VStack } from '@/design-system'
import { useT } from '../../../../typed'
import { useAcuityContext } from '../context'
import { useSoundAutoplay } from '../sounds/useSoundAutoplay'

/** The test has ended without a result. The member may stand three metres away, so the page speaks. */
export default function TestErrorScreen() {
  const t = useT()
  const { leave, restart } = useAcuityContext()
  // The picture takes the smaller of two limits, so that it fits either way up: 390 by 844 gives
  // about 279 from the width, 844 by 390 gives 156 from the height.
  const { width, height } = useWindowDimensions()
  // Without `onComplete` nothing follows the sound, and the page stays until a button is pressed.
  useSoundAutoplay({ sound: 'technicalProblemSound' })

  return (
    <Screen.Container backgroundColor="warning100">
      <Screen.Nav leftItem={<Screen.BackButton visual="Close" onPress={leave} />} />
      <Screen.ScrollView bounces={false}>
        <VStack gap="$px16" sx={{ paddingHorizontal: '$px16', paddingVertical: '$px24' }}>
          <Box sx={{ alignItems: 'center' }}>
            <Plimsy color="orange" expression="sad" size={Math.min(width / 1.4, height / 2.5)} />
          </Box>
          <VStack role="alert" gap="$px8">
            <HeadingNext level="h1" size="lg">
              <BaseText color="warning900HighContrast">{t('eyecare:errors.errorHeadingColor')}</BaseText>
              {` ${t('eyecare:errors.errorHeading')}`}
            </HeadingNext>
            <BaseText size={isSmallScreen ? 'size14' : 'size16'}>{t('eyecare:errors.text')}</BaseText>
          </VStack>
        </VStack>
      </Screen.ScrollView>
      <Screen.FixedActionArea noShadow backgroundColor="warning100">
        <Button size="lg" onPress={restart}>
          {t('eyecare:errors.button')}
        </Button>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
