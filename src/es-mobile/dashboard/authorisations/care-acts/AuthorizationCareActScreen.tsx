import { useHasMadeAuthorizationRequestQuery } from '@/api-sdk/es/authorizations'
import { useContractInfoQuery } from '@/api-sdk/es/contract'
import { useUserDependentsQuery } from '@/api-sdk/es/family'
import { ListDivider } from '@/design-system'
import { OtherCase } from '@/shared/common-mobile/screens/OtherCase'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { WhenLoaded } from '@/shared/common-mobile/screens/PendingPage'
import { useHoldBack } from '@/shared/common-mobile/screens/useHoldBack'
import { useIsInNetwork } from '../../../member/enrollments'
import { DummySearchInput } from '../../../screens/DummySearchInput'
import { ChatWithUs } from '../../../support/ChatWithUs'
import { useOpen, useT } from '../../../typed'
import UnsentAuthorisations from '../UnsentAuthorisations'
import { AuthorizationCareActsList } from './AuthorizationCareActsList'

export default function AuthorizationCareActScreen() {
  const t = useT()
  const open = useOpen()
  const contract = useContractInfoQuery()
  const family = useUserDependentsQuery()
  const earlier = useHasMadeAuthorizationRequestQuery()
  const isHeldBack = useHoldBack(earlier.isLoading)

  // An old notification still leads here. "No authorisation needed" would send them to a clinic that they'd pay.
  if (useIsInNetwork() === false)
    return (
      <ScreenContainer title={t('app:authorization.appointmentsPrompt.cta')}>
        <UnsentAuthorisations />
        <ChatWithUs text={t('app:authorization.careAct.notCovered')} />
      </ScreenContainer>
    )

  const page = (
    <ScreenContainer
      title={t('app:authorization.careAct.title')}
      subtitle={t('app:authorization.careAct.description')}
    >
      <UnsentAuthorisations />
      <OtherCase
        question={t('app:authorization.careAct.several')}
        answer={t('app:authorization.careAct.oneByOne')}
      />
      <DummySearchInput
        placeholder={t('app:authorization.careAct.search')}
        onPress={open('AuthorizationCareActSearch')}
      />
      {/* Nothing here lists earlier requests, and an approval may name another clinic or have run out. */}
      {earlier.data?.hasMadeAuthorizationRequest !== false && (
        <ChatWithUs variant="list" text={t('app:authorization.careAct.alreadyAsked')} />
      )}
      <ListDivider title={t('app:authorization.careAct.frequent')} />
      <AuthorizationCareActsList text="" />
    </ScreenContainer>
  )
  return (
    <WhenLoaded query={family} isWaiting={isHeldBack}>
      {() => <WhenLoaded query={contract}>{() => page}</WhenLoaded>}
    </WhenLoaded>
  )
}
