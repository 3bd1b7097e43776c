import { useContractInfoQuery } from '@/api-sdk/es/contract'
import { useUserDependentsQuery } from '@/api-sdk/es/family'
import { ListDivider } from '@/design-system'
import { UnsentRequests } from '@/shared/common-mobile/papers/sending/UnsentRequests'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { requestQueue } from '../../../member/requests'
import { DummySearchInput } from '../../../screens/DummySearchInput'
import { WhenLoaded } from '@/shared/common-mobile/screens/PendingPage'
import { useOpen, useT } from '../../../typed'
import { useAuthorization } from '../useAuthorization'
import { AuthorizationCareActsList } from './AuthorizationCareActsList'

export default function AuthorizationCareActScreen() {
  const t = useT()
  const open = useOpen()
  const { careAct, dependentId, files } = useAuthorization().request
  const contract = useContractInfoQuery()
  const family = useUserDependentsQuery()
  // A saved list of one may lack somebody who was added since, and would skip the question who it is for.
  const mayBeOutdated = family.data?.length === 1 && family.isFetching && !family.isFetchedAfterMount

  const page = (
    <ScreenContainer
      title={t('app:authorization.careAct.title')}
      subtitle={t('app:authorization.careAct.description')}
    >
      <UnsentRequests
        queue={requestQueue}
        // One that failed in the form is still there, as long as the app runs.
        isShown={({ kind, fields }) =>
          kind === 'authorisation' &&
          !(files.length && careAct?.kivoId === fields.service_id && dependentId === fields.dependent_id)
        }
        describe={({ subject }) => subject ?? ''}
      />
      <DummySearchInput
        placeholder={t('app:authorization.careAct.search')}
        onPress={open('AuthorizationCareActSearch')}
      />
      <ListDivider title={t('app:authorization.careAct.frequent')} />
      <AuthorizationCareActsList text="" />
    </ScreenContainer>
  )
  return (
    <WhenLoaded query={family} isWaiting={mayBeOutdated}>
      {() => <WhenLoaded query={contract}>{() => page}</WhenLoaded>}
    </WhenLoaded>
  )
}
