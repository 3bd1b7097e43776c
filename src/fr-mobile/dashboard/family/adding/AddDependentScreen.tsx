import { useState } from 'react'
import { useUpdateDependentsMutation } from '@/api-sdk/fr/beneficiary/adding'
import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import { BottomSheet, Button, Li, RadioInput, Text, Ul, VStack } from '@/design-system'
import { useSendGuard } from '@/foundation/useSendGuard'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { getErrorMessage } from '../../../identity/apiErrors'
import { useT, type FrScreen } from '../../../typed'
import { useAddBeneficiaryContext } from './context'

const TEXTS = 'onboarding:addDependentScreen'

export default function AddDependentScreen({ navigation }: FrScreen<'AddDependent'>) {
  const t = useT()
  const user = useCurrentUser()
  const { isOnboarding } = useAddBeneficiaryContext()
  const updateDependents = useUpdateDependentsMutation()
  const { guard, isSending } = useSendGuard()
  const [hasPartner, setHasPartner] = useState<boolean | null>(null)
  const [hasChildren, setHasChildren] = useState<boolean | null>(null)
  const [isHelpVisible, setIsHelpVisible] = useState(false)

  async function submitUpdateDependent() {
    try {
      await updateDependents.mutateAsync({ userId: user.id, data: { hasPartner, hasChildren } })
    } catch (error) {
      tellFailure(error, getErrorMessage(error, t))
      return
    }
    const end = isOnboarding ? 'EmployeeOnboardingFinished' : 'UserProfileTab'
    navigation.navigate(hasPartner || hasChildren ? 'AddBeneficiaryHome' : end)
  }

  const footer = (
    <Button
      disabled={hasPartner === null || hasChildren === null}
      progress={isSending}
      onPress={() => guard(submitUpdateDependent)}
    >
      {t('onboarding:addBeneficiary.continue')}
    </Button>
  )
  return (
    <StepPage emoji="🏡" title={t(`${TEXTS}.title`)} footer={footer}>
      <VStack gap="$px24">
        <Question label={t(`${TEXTS}.hasPartner`)} answer={hasPartner} onAnswer={setHasPartner} />
        <Question label={t(`${TEXTS}.hasChildren`)} answer={hasChildren} onAnswer={setHasChildren} />
        <Button variant="plain" onPress={() => setIsHelpVisible(true)}>
          {t(`${TEXTS}.help.link`)}
        </Button>
      </VStack>
      <DependentInfoModal isVisible={isHelpVisible} setIsVisible={setIsHelpVisible} />
    </StepPage>
  )
}

function Question(props: { label: string; answer: boolean | null; onAnswer(answer: boolean): void }) {
  const { label, answer, onAnswer } = props
  const t = useT()
  return (
    <VStack role="radiogroup" aria-label={label} gap="$px12">
      <Text weight="medium">{label}</Text>
      <RadioInput label={t('app:cta.yes')} checked={answer === true} onPress={() => onAnswer(true)} />
      <RadioInput label={t('app:cta.no')} checked={answer === false} onPress={() => onAnswer(false)} />
    </VStack>
  )
}

function DependentInfoModal(props: { isVisible: boolean; setIsVisible(isVisible: boolean): void }) {
  const t = useT()
  return (
    <BottomSheet.Modal
      visible={props.isVisible}
      label={t(`${TEXTS}.help.link`)}
      closeButton="close"
      onClose={() => props.setIsVisible(false)}
    >
      <VStack gap="$px12">
        <Text color="grey800">{t(`${TEXTS}.help.title`)}</Text>
        <Ul color="grey800">
          <Li>{t(`${TEXTS}.help.items.conjoint`)}</Li>
          <Li>{t(`${TEXTS}.help.items.concubin`)}</Li>
          <Li>{t(`${TEXTS}.help.items.pacs`)}</Li>
        </Ul>
      </VStack>
    </BottomSheet.Modal>
  )
}
