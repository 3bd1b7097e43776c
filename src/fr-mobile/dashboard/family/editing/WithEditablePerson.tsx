import { useCurrentUserId } from '@/api-sdk/core'
import { Text } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { keeperOf, mayEdit } from '../../../policy/mayEdit'
import { useT } from '../../../typed'
import { WithPerson, type WithPersonProps } from '../WithPerson'

export function WithEditablePerson({ children, ...who }: WithPersonProps) {
  const userId = useCurrentUserId()
  return (
    <WithPerson {...who}>
      {({ person, family }) =>
        mayEdit(person, family, userId) ? (
          children({ person, family })
        ) : (
          <CannotEditProfile ownerFirstName={keeperOf(person, family)?.firstName} />
        )
      }
    </WithPerson>
  )
}

export function CannotEditProfile({ ownerFirstName: owner }: { ownerFirstName?: string | null }) {
  const t = useT()
  return (
    <StepPage emoji="🔐" title={t('app:updateBeneficiaryProfileScreen.body.unauthorized.title')}>
      <Text>{t('app:updateBeneficiaryProfileScreen.body.unauthorized.first')}</Text>
      <Text>{t('app:updateBeneficiaryProfileScreen.body.unauthorized.second', { owner })}</Text>
    </StepPage>
  )
}
