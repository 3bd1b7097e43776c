import { useState } from 'react'
import { Button, Emoji, HeadingNext, Screen, Text, VStack } from '@/design-system'
import { StepForm } from '@/features/onboarding/StepForm'
import { textRecognition } from '@/platform/textRecognition'
import { useT, type FrScreen } from '../../../typed'
import { useLeaveOnceOnboarded } from '../finishing'
import { NEW_MEMBER_HELP, OnboardingScreenHelpButton } from '../OnboardingScreenHelpButton'
import { SSNScan } from './SSNScan'

const TEXTS = 'onboarding:onboardingSSNScanScreen'

export default function EmployeeOnboardingSSNScan({ navigation }: FrScreen<'EmployeeOnboardingSSNScan'>) {
  useLeaveOnceOnboarded()
  const t = useT()
  const [reader, setReader] = useState(textRecognition)
  const help = <OnboardingScreenHelpButton helpSection={NEW_MEMBER_HELP} />
  const type = () => navigation.navigate('EmployeeOnboardingName')

  // Where no text can be read, the step says what to have at hand.
  if (!reader)
    return (
      <StepForm
        emoji="EmojiconVitale"
        title={t(`${TEXTS}.withoutCamera.title`)}
        description={t(`${TEXTS}.withoutCamera.body`)}
        navRightItem={help}
        cta={t(`${TEXTS}.cta`)}
        onSubmit={type}
      />
    )
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav leftItem={<Screen.BackButton />} rightItem={help} />
      <SSNScan
        reader={reader}
        onUnavailable={() => setReader(null)}
        onScanSuccess={(card) => navigation.navigate('EmployeeOnboardingSSNScanResult', card)}
      />
      {/* Large letters scroll here, and leave the picture its half. */}
      <Screen.ScrollView edges={[]} style={{ flexGrow: 0, maxHeight: '40%' }}>
        <VStack gap="$px16" sx={{ paddingHorizontal: '$px16', paddingTop: '$px16' }}>
          <Emoji visual="EmojiconVitale" size="size48" />
          <HeadingNext level="h1" size="md">
            {t(`${TEXTS}.title`)}
          </HeadingNext>
          <Text color="grey800">{t(`${TEXTS}.body.paragraph.first`)}</Text>
        </VStack>
      </Screen.ScrollView>
      <Screen.FixedActionArea noShadow>
        <Button variant="secondary" onPress={type}>
          {t(`${TEXTS}.cta`)}
        </Button>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
