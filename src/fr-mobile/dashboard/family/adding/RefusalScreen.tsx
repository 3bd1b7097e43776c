import { Button, Screen, Text } from '@/design-system'
import { useTmpBeneficiary } from '../../../store/tmpBeneficiary'
import { useT, type FrScreen } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'
import { AddBeneficiaryWrapper } from './AddBeneficiaryWrapper'
import { useAskToComeBack, useJoiningFromStart } from './comeBack'
import { reasonOf } from './steps'
import { useFindLeaving, useWasCovered } from './useFamily'

const TEXTS = 'onboarding:addBeneficiary.apiError'

export default function RefusalScreen({ navigation, route }: FrScreen<'AddBeneficiaryError'>) {
  const t = useT()
  const contactUs = useContactUs()
  const person = useTmpBeneficiary()
  const leaving = useFindLeaving()(person)
  const wasCovered = useWasCovered()(person)
  const askToComeBack = useAskToComeBack()
  const fromStart = useJoiningFromStart()
  const { type, firstName = '' } = person
  const refusal = wasCovered ? 'wasCovered' : reasonOf(route.params?.apiError, person)
  const reason = leaving ? 'leaving' : refusal

  const message = {
    leaving: t(`${TEXTS}.leaving`, { firstName, endDate: leaving?.endDate }),
    alreadyEnrolled: t(`${TEXTS}.alreadyEnrolled`),
    alreadyCoveredAsIndividual: t(`${TEXTS}.alreadyCoveredAsIndividual`, { firstName }),
    wasCovered: t(`${TEXTS}.${fromStart ? 'wasCoveredFromStart' : 'wasCovered'}`, {
      firstName,
      ...fromStart,
    }),
    ssnAlreadyExists: t(
      `${TEXTS}.ssnAlreadyExists.${type === 'partner' || type === 'child' ? type : 'default'}`,
    ),
    extended: t(`${TEXTS}.extended`, { firstName }),
    unknown: t('frShared:apiError.unknownError'),
  }[reason]
  const close = () => (navigation.getState().index ? navigation.popToTop() : navigation.goBack())

  return (
    <AddBeneficiaryWrapper
      emoji="😕"
      title={t('onboarding:addBeneficiaryErrorScreen.title', { firstName })}
      leftItem={<Screen.BackButton visual="Close" onPress={close} />}
    >
      <Text color="grey800">{message}</Text>
      {leaving ? (
        <Button
          onPress={() =>
            navigation.navigate('BeneficiaryProfile', { insuranceProfileId: leaving.insuranceProfileId })
          }
        >
          {t('onboarding:addBeneficiaryErrorScreen.seeRemoval')}
        </Button>
      ) : (
        <Button
          onPress={() =>
            reason === 'wasCovered'
              ? askToComeBack([person])
              : contactUs({ page: 'add_beneficiary', preventDocumentUpload: true })
          }
        >
          {t('onboarding:addBeneficiaryErrorScreen.cta')}
        </Button>
      )}
    </AddBeneficiaryWrapper>
  )
}
