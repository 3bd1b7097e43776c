import { BaseText, Emoji, HStack, VStack } from '@/design-system'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT } from '../../../../typed'
import { useContactUs } from '../../../help/support-chat/useContactUs'

const TEXTS = 'eyewear:returnHelp'
const STEPS = [
  ['1️⃣', 'step1'],
  ['2️⃣', 'step2'],
  ['3️⃣', 'step3'],
] as const

/** How a return works, for whoever has nothing to send back now. */
export function ReturnHelp() {
  const t = useT()
  const contactUs = useContactUs()
  const write = () => contactUs({ page: 'eyewear_return_glasses', initialMessage: t(`${TEXTS}.message`) })
  return (
    <StepPage title={t(`${TEXTS}.title`)} subtitle={t(`${TEXTS}.subtitle`)}>
      <VStack gap="$px16">
        <BaseText>{t(`${TEXTS}.itsSimple`)}</BaseText>
        {STEPS.map(([digit, step]) => (
          <HStack key={step} gap="$px12">
            <Emoji visual={digit} size={24} />
            <BaseText sx={{ flex: 1 }}>{t(`${TEXTS}.${step}`)}</BaseText>
          </HStack>
        ))}
        <BaseText>
          {t(`${TEXTS}.needHelp`)} <InlineLink onPress={write}>{t(`${TEXTS}.contactUs`)}</InlineLink>
        </BaseText>
      </VStack>
    </StepPage>
  )
}
