import { useState } from 'react'
import { useGetPopularSpecialtiesQuery } from '@/api-sdk/es/medicalNetwork'
import { Box, Screen } from '@/design-system'
import { useIsLoggedIn } from '@/shared/common-mobile/session/LoginContext'
import { IntercomHelpIcon } from '../../../support/IntercomHelpIcon'
import { useT } from '../../../typed'
import { SearchSpecialtyResult } from '../specialties/SearchSpecialtyResult'
import { specialtyName } from '../specialties/specialties'
import { DoctorSearchInput } from './DoctorSearchInput'
import { ResultHeader } from './ResultHeader'
import { SearchBody } from './SearchBody'
import { useVisitorMessenger } from './useVisitorMessenger'

export default function DoctorSearchScreen() {
  const t = useT()
  const { isLoggedIn } = useIsLoggedIn()
  const hasMessenger = useVisitorMessenger()
  const [searchText, search] = useState('')
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        alwaysShowTitle
        title={t(isLoggedIn ? 'app:homeScreenMedicalNetworkTitle' : 'app:landingDiscoverCta')}
        leftItem={<Screen.BackButton />}
        rightItem={hasMessenger && <IntercomHelpIcon />}
      />
      <Box sx={{ paddingHorizontal: '$px16' }}>
        <DoctorSearchInput onSearch={search} />
      </Box>
      <SearchBody searchText={searchText} suggestions={<PopularSpecialties />} />
    </Screen.Container>
  )
}

function PopularSpecialties() {
  const t = useT()
  const { data } = useGetPopularSpecialtiesQuery()
  if (!data?.length) return null
  return (
    <>
      <ResultHeader title={t('app:doctorSearchSuggestionsLabel')} />
      <SearchSpecialtyResult
        specialtiesList={data.map(({ code, name }) => ({ code, name: specialtyName(code, t, name) }))}
      />
    </>
  )
}
