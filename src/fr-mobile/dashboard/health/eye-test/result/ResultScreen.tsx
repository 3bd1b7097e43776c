/*
 * Shows the outcome that the acuity context holds, as advice with one main action. `hasPassed`
 * picks the title, the text and the button together: a pass leads out of the test, a failure to
 * the search for an ophthalmologist. The only state kept here is whether the retake sheet is open,
 * and the restart itself happens in that sheet.
 */
import { useState } from 'react'
import { Button, HeadingNext, Plimsy, Screen, Text, VStack } from '@/design-system'
import { useT } from '../../../../typed'
import { useAcuityContext } from '../context'
import { AcuityRetakeVisionTestModal } from './AcuityRetakeVisionTestModal'

/** What the test advises. It never says how well somebody sees. */
export default function ResultScreen() {
  const t = useT()
  const { hasPassed, userNeedsYearlyCheckup, leave, findOphthalmologist } = useAcuityContext()
  const [isRetaking, setIsRetaking] = useState(false)
  // Counts only after a pass: with a yearly checkup due, the text becomes
  // `eyecare:results.success.textWithCheckup`. After a failure there is a single text, whatever
  // this holds.
  const advice = userNeedsYearlyCheckup ? 'textWithCheckup' : 'text'

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav leftItem={<Screen.BackButton visual="Close" onPress={leave} />} />
      <Screen.ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <VStack
          gap="$px8"
          sx={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: '$px24' }}
        >
          <Plimsy expression="glasses" size={160} sx={{ marginBottom: '$px16' }} />
          <HeadingNext level="h1" size="md" align="center">
            {t(hasPassed ? 'eyecare:results.success.title' : 'eyecare:results.failure.title')}
          </HeadingNext>
          <Text color="grey800" textAlign="center">
            {t(hasPassed ? `eyecare:results.success.${advice}` : 'eyecare:results.failure.text')}
          </Text>
          <Text color="grey800" textAlign="center">
            {t('eyecare:urgent')}
          </Text>
        </VStack>
      </Screen.ScrollView>
      <Screen.FixedActionArea>
        <VStack gap="$px12">
          <Button size="lg" onPress={hasPassed ? leave : findOphthalmologist}>
            {t(hasPassed ? 'eyecare:results.finish' : 'eyecare:results.findOphthalmologist')}
          </Button>
          <Button size="lg" variant="secondary" onPress={() => setIsRetaking(true)}>
            {t('eyecare:results.retake')}
          </Button>
        </VStack>
      </Screen.FixedActionArea>
      <AcuityRetakeVisionTestModal isVisible={isRetaking} onClose={() => setIsRetaking(false)} />
    </Screen.Container>
  )
}
