import { useState } from 'react'
import { HStack, Screen, TextButton } from '@/design-system'
import { useT, type EsScreen } from '../../../typed'
import * as codes from '../specialties/specialties'
import { SpecialtiesGrid } from '../specialties/SpecialtiesGrid'
import { DoctorSearchInput } from './DoctorSearchInput'
import { ResultHeader } from './ResultHeader'
import { SearchBody } from './SearchBody'

const FREQUENT = [
  codes.URGENT_CARE_CODE,
  codes.PSYCHOLOGY,
  codes.PHYSIOTHERAPY_CODE,
  codes.GENERAL_MEDICINE_CODE,
  codes.DENTAL_CODE,
  codes.GYNAECOLOGY_CODE,
  codes.DERMATOLOGY_CODE,
  codes.OPHTHALMOLOGY_CODE,
  codes.TRAUMATOLOGY_CODE,
  codes.RADIOLOGY_CODE,
]

export default function MedicalNetworkSearchScreen({ navigation }: EsScreen<'MedicalNetworkSearch'>) {
  const t = useT()
  const [searchText, search] = useState('')
  return (
    <Screen.Container backgroundColor="white">
      <Screen.FixedContent edges={['top']} style={{ flex: 0, flexBasis: 'auto' }}>
        <HStack gap="$px12" sx={{ alignItems: 'center', paddingHorizontal: '$px16', paddingTop: '$px16' }}>
          <DoctorSearchInput autoFocus style={{ flex: 1 }} onSearch={search} />
          <TextButton size="lg" hitSlop={12} onPress={() => navigation.goBack()}>
            {t('app:doctorSearchCancel')}
          </TextButton>
        </HStack>
      </Screen.FixedContent>
      <SearchBody
        searchText={searchText}
        suggestions={
          <>
            <ResultHeader title={t('app:doctorSearchResultsHeaderFrequentSpecialties')} />
            <SpecialtiesGrid codes={FREQUENT} />
          </>
        }
      />
    </Screen.Container>
  )
}
