import { useState } from 'react'
import { useCapabilitiesQuery } from '@/api-sdk/be/profile'
import { Screen, TabList } from '@/design-system'
import { useT, type BeScreen } from '../../../typed'
import { WithDependent } from '../WithDependent'
import { HospitalCardDetail } from './HospitalCardDetail'
import { PharmacyCardDetail } from './PharmacyCardDetail'

export default function CardDetailsScreen({ route }: BeScreen<'CardDetails'>) {
  const t = useT()
  const { data: capabilities } = useCapabilitiesQuery()
  const [index, setIndex] = useState(0)
  const hasHospitalCard = !!capabilities?.hospitalization && !capabilities.waitingPeriod
  const tabs = [{ title: t('app:cards.pharmacyTabTitle') }, { title: t('app:cards.hospitalTabTitle') }]
  const CardDetail = hasHospitalCard && index === 1 ? HospitalCardDetail : PharmacyCardDetail

  return (
    <WithDependent userId={route.params.userId}>
      {({ dependent }) => (
        <Screen.Container backgroundColor="white">
          <Screen.Nav leftItem={<Screen.BackButton />} />
          <Screen.ScrollView>
            {hasHospitalCard && <TabList items={tabs} selectedIndex={index} onPress={setIndex} />}
            <CardDetail dependent={dependent} />
          </Screen.ScrollView>
        </Screen.Container>
      )}
    </WithDependent>
  )
}
