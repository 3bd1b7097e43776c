import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import { Action } from '@/design-system'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT, type FrScreen } from '../../../typed'
import { NoCover } from './NoCover'
import { OtherInsurerFirst } from './OtherInsurerFirst'
import { coveredAmong } from './stay'
import { isInsuredElsewhereFirst } from '../../../policy/otherInsurer'

export default function HospitalTypeOfVisitDialogScreen({
  navigation,
}: FrScreen<'HospitalTypeOfVisitDialog'>) {
  const t = useT()
  const userId = useCurrentUserId()
  const profile = useInsuranceProfileQuery(userId)
  const household = useBeneficiariesQuery(userId)
  if (profile.data === undefined || !household.data) return <PendingPage queries={[profile, household]} />
  const covered = coveredAmong(household.data, profile.data?.currentPolicy)
  if (!covered.length) return <NoCover />
  if (covered.every(isInsuredElsewhereFirst)) return <OtherInsurerFirst />
  return (
    <StepPage title={t('app:hospitalTypeOfVisitDialogScreen.title')}>
      <Action
        title={t('app:hospitalTypeOfVisitDialogScreen.cta.sameDay.title')}
        subtitle={t('app:hospitalTypeOfVisitDialogScreen.cta.sameDay.subtitle')}
        decorProps={{ type: 'icon', visual: 'Walking', variant: 'yellow-to-orange', size: 'size40' }}
        onPress={() => navigation.navigate('HospitalDayVisitHelp')}
      />
      <Action
        title={t('app:hospitalTypeOfVisitDialogScreen.cta.longerStay.title')}
        subtitle={t('app:hospitalTypeOfVisitDialogScreen.cta.longerStay.subtitle')}
        decorProps={{ type: 'icon', visual: 'MoonSleepy', variant: 'orange-to-purple', size: 'size40' }}
        onPress={() => navigation.navigate('HospitalOvernightVisitHelp')}
      />
    </StepPage>
  )
}
