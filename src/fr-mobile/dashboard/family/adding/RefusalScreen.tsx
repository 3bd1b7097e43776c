import { Button, Screen, Text } from '@/design-system'
import { useTmpBeneficiary } from '../../../store/tmpBeneficiary'
import { useT, type FrScreen } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'
import { AddBeneficiaryWrapper } from './AddBeneficiaryWrapper'
import { reasonOf } from './steps'

const TEXTS = 'onboarding:addBeneficiary.apiError'

export default function RefusalScreen({ navigation, route }: FrScreen<'AddBeneficiaryError'>) {
  const t = useT()
  const contactUs = useContactUs()
  const { type, firstName = '' } = useTmpBeneficiary()
  const reason = reasonOf(route.params?.apiError)

  const message = {
    alreadyEnrolled: t(`${TEXTS}.alreadyEnrolled`),
    alreadyCoveredAsIndividual: t(`${TEXTS}.alreadyCoveredAsIndividual`, { firstName }),
    ssnAlreadyExists: t(
      `${TEXTS}.ssnAlreadyExists.${type === 'partner' || type === 'child' ? type : 'default'}`,
    ),
    unknown: t('frShared:apiError.unknownError'),
  }[reason]
  const canSupportHelp = reason === 'ssnAlreadyExists' || reason === 'unknown'
  const close = () => (navigation.getState().index ? navigation.popToTop() : navigation.goBack())

  return (
    <AddBeneficiaryWrapper
      emoji="😕"
      title={t('onboarding:addBeneficiaryErrorScreen.title', { firstName })}
      leftItem={<Screen.BackButton visual="Close" onPress={close} />}
    >
      <Text color="grey800">{message}</Text>
      {canSupportHelp && (
        <Button onPress={() => contactUs({ page: 'add_beneficiary', preventDocumentUpload: true })}>
          {t('onboarding:addBeneficiaryErrorScreen.cta')}
        </Button>
      )}
    </AddBeneficiaryWrapper>
  )
}
