import { useCurrentUserId } from '@/api-sdk/core'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { Text } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { keeperOf, mayEdit, nameToAsk } from '../../../policy/mayEdit'
import { useT } from '../../../typed'
import { ContactUsLink } from '../../help/support-chat/ContactUsLink'
import { WithPerson, type WithPersonProps } from '../WithPerson'

export function WithEditablePerson({ children, ...who }: WithPersonProps) {
  const userId = useCurrentUserId()
  return (
    <WithPerson {...who}>
      {({ person, family }) =>
        mayEdit(person, family, userId) ? (
          children({ person, family })
        ) : (
          <CannotEditProfile keeper={keeperOf(person, family)} />
        )
      }
    </WithPerson>
  )
}

export function CannotEditProfile({ keeper }: { keeper?: Beneficiary }) {
  const t = useT()
  const owner = nameToAsk(keeper)
  return (
    <StepPage emoji="🔐" title={t('app:updateBeneficiaryProfileScreen.body.unauthorized.title')}>
      <Text>{t('app:updateBeneficiaryProfileScreen.body.unauthorized.first')}</Text>
      {owner ? (
        <Text>{t('app:updateBeneficiaryProfileScreen.body.unauthorized.second', { owner })}</Text>
      ) : null}
      <ContactUsLink display="double-question-mark" />
    </StepPage>
  )
}
