import { useCurrentUserId } from '@/api-sdk/core'
import { useContractInfoQuery } from '@/api-sdk/es/contract'
import type { InsuranceAddOn } from '@/api-sdk/es/enrollments'
import { useUserDependentsQuery, type EsDependent } from '@/api-sdk/es/family'
import { Action, VStack } from '@/design-system'
import { useMayLackSomebody } from '@/shared/common-mobile/family/useMayLackSomebody'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { CoverageBanner } from '../../member/CoverageBanner'
import { useEnrollmentTypes } from '../../member/enrollments'
import { useMayClaim } from '../../member/reimbursementAccess'
import { useCoverToCome } from '../../member/useCoverToCome'
import { ChatWithUs } from '../../support/ChatWithUs'
import { TopNavigationItems } from '../../screens/TopNavigationItems'
import { WhenLoaded } from '@/shared/common-mobile/screens/PendingPage'
import { useEsNavigation, useT } from '../../typed'
import { useResetClaim } from './context'
import { offeredSpecialties, type ReimbursementSpecialtyEntry } from './specialties'
import { afterSpecialty } from './steps'
import UnsentClaims from './UnsentClaims'

export default function ReimbursementSpecialtyScreen() {
  const family = useUserDependentsQuery({ refetchOnMount: 'always' })
  const { mayLackSomebody, isHeldBack } = useMayLackSomebody(family)
  const contract = useContractInfoQuery()
  const types = useEnrollmentTypes()
  // An old reminder still leads here after the end of the cover, which may leave no contract, or the last one.
  if (useMayClaim() === false) return <Specialties family={[]} mayLackSomebody={false} addOns={[]} />
  return (
    <WhenLoaded query={family} isWaiting={isHeldBack}>
      {(dependents) => {
        const specialties = (addOns: InsuranceAddOn[]) => (
          <Specialties family={dependents} mayLackSomebody={mayLackSomebody} addOns={addOns} />
        )
        // That product alone pays the same care whatever the contract adds.
        if (types.includes('kivo_dravo') && !types.includes('kivo_tirvela')) return specialties([])
        return (
          <WhenLoaded query={contract}>
            {({ options }) => specialties(options.map(({ type }) => type))}
          </WhenLoaded>
        )
      }}
    </WhenLoaded>
  )
}

interface Props {
  family: EsDependent[]
  mayLackSomebody: boolean
  addOns: InsuranceAddOn[]
}

function Specialties({ family, mayLackSomebody, addOns }: Props) {
  const t = useT()
  const navigation = useEsNavigation()
  const userId = useCurrentUserId()
  const reset = useResetClaim()
  const specialties = offeredSpecialties(useEnrollmentTypes(), addOns)
  // Until the cover starts, a bill can only be for an earlier one, whose rules these rows don't know.
  const paysNothingYet = useCoverToCome() !== undefined || !specialties.length

  function start(specialty: ReimbursementSpecialtyEntry) {
    if (!userId) return
    // The invoice of an abandoned claim may be somebody else's.
    reset()
    navigation.navigate(...afterSpecialty(specialty, family, userId, mayLackSomebody))
  }

  return (
    <ScreenContainer
      title={t('app:postCare.reimbursementSpecialty.title')}
      navProps={{ rightItem: <TopNavigationItems />, banner: <CoverageBanner /> }}
    >
      <UnsentClaims />
      {paysNothingYet && <ChatWithUs text={t('app:payments.nothingToClaim')} />}
      <VStack gap="$px8">
        {specialties.map((specialty) => (
          <Action
            key={specialty.key}
            title={t(`app:postCare.reimbursementSpecialty.specialties.${specialty.key}`)}
            decorProps={{ type: 'emoji', visual: specialty.emoji }}
            onPress={() => start(specialty)}
          />
        ))}
      </VStack>
      {/* An earlier cover may have paid more than these, and today's pays some care that has no row. */}
      {!paysNothingYet && (
        <ChatWithUs
          text={t('app:postCare.reimbursementSpecialty.other')}
          displayPlimsy={false}
          size="size14"
        />
      )}
    </ScreenContainer>
  )
}
