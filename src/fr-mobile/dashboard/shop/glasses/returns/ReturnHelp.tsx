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

/** How a return works or, once it is registered, how to get the label for it. */
export function ReturnHelp({ isUnderWay }: { isUnderWay: boolean }) {
  const t = useT()
  const contactUs = useContactUs()
  const initialMessage = t(`${TEXTS}.${isUnderWay ? 'labelMessage' : 'message'}`)
  const write = () => contactUs({ page: 'eyewear_return_glasses', initialMessage })
  return (
    <StepPage
      title={t(`${TEXTS}.${isUnderWay ? 'underWay' : 'title'}`)}
      subtitle={t(`${TEXTS}.${isUnderWay ? 'underWaySubtitle' : 'subtitle'}`)}
    >
      <VStack gap="$px16">
        {isUnderWay ? (
          <InlineLink onPress={write}>{t(`${TEXTS}.askForLabel`)}</InlineLink>
        ) : (
          <>
            <Steps />
            <BaseText>
              {t(`${TEXTS}.needHelp`)} <InlineLink onPress={write}>{t(`${TEXTS}.contactUs`)}</InlineLink>
            </BaseText>
          </>
        )}
      </VStack>
    </StepPage>
  )
}

function Steps() {
  const t = useT()
  return (
    <>
      <BaseText>{t(`${TEXTS}.itsSimple`)}</BaseText>
      {STEPS.map(([digit, step]) => (
        <HStack key={step} gap="$px12">
          <Emoji visual={digit} size={24} />
          <BaseText sx={{ flex: 1 }}>{t(`${TEXTS}.${step}`)}</BaseText>
        </HStack>
      ))}
    </>
  )
}
