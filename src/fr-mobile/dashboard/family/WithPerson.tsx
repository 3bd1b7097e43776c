import { Fragment, type ReactNode } from 'react'
import { isSameId, useCurrentUserId, type Id } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useT } from '../../typed'
import { ErrorScreen } from '../claims/error-screen/ErrorScreen'

export interface PersonProps {
  person: Beneficiary
  family: Beneficiary[]
}

type Props = ({ insuranceProfileId: Id } | { userId: Id }) & {
  children(props: PersonProps): ReactNode
}

/** Draws a page about one person of the household, once they are known. */
export function WithPerson({ children, ...who }: Props) {
  const t = useT()
  const query = useBeneficiariesQuery(useCurrentUserId())
  const { data: family, refetch } = query
  if (!family) return <PendingPage queries={[query]} />

  const person = family.find((one) =>
    'userId' in who
      ? isSameId(one.userId, who.userId)
      : isSameId(one.insuranceProfileId, who.insuranceProfileId),
  )
  if (person) return <Fragment key={person.id}>{children({ person, family })}</Fragment>
  // A saved household may be older than the person's arrival.
  if (query.isFetching) return <LoadingScreenContainer />
  return <ErrorScreen message={t('app:beneficiaryProfileScreen.unknownPerson')} onPress={refetch} />
}
