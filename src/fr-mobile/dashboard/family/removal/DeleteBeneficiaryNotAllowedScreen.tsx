import { ListHeader, Text } from '@/design-system'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT, type FrScreen } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'

export default function DeleteBeneficiaryNotAllowedScreen({
  route,
}: FrScreen<'DeleteBeneficiaryNotAllowedModal'>) {
  const { userId, engagementEndDate: date } = route.params
  const t = useT()
  const contactUs = useContactUs()
  const initialMessage = t('app:deleteBeneficiaryNotAllowedModal.body.message')
  const contactLink = (
    <InlineLink
      onPress={() => contactUs({ initialMessage, page: 'delete_beneficiary_not_allowed', userId })}
    />
  )
  return (
    <StepPage title={t('app:deleteBeneficiaryNotAllowedModal.body.title')}>
      <ListHeader title={t('app:deleteBeneficiaryNotAllowedModal.body.header.first')} />
      <Text>{t.rich('app:deleteBeneficiaryNotAllowedModal.body.paragraph.first')}</Text>
      <Text>{t.rich('app:deleteBeneficiaryNotAllowedModal.body.paragraph.second')}</Text>
      <Text>{t.rich('app:deleteBeneficiaryNotAllowedModal.body.paragraph.third')}</Text>
      <Text>
        {t(`app:deleteBeneficiaryNotAllowedModal.body.paragraph.${date ? 'fourth' : 'fourthNoDate'}`, {
          date,
        })}
      </Text>
      <ListHeader title={t('app:deleteBeneficiaryNotAllowedModal.body.header.second')} />
      <Text>{t.rich('app:deleteBeneficiaryNotAllowedModal.body.paragraph.fifth', { contactLink })}</Text>
    </StepPage>
  )
}
