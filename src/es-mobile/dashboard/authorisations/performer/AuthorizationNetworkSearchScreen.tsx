import { useState } from 'react'
import type { DoctorSearchResult } from '@/api-sdk/es/doctorRecords'
import { ListItem, Screen } from '@/design-system'
import type { Coordinates } from '@/shared/common-mobile/places/coordinates'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { SearchInput } from '@/shared/common-mobile/search/SearchInput'
import { useOpen, useT, type EsScreen } from '../../../typed'
import { formatDistanceTo } from '../../doctors/results/labels'
import { clinicZirIdsOf, isClinic, mergeDoctorSearchResults } from '../../doctors/results/merging'
import {
  getDisplayableAddress,
  getDoctorEmoji,
  joinPresent,
  useDoctorNameFormatter,
} from '../../doctors/results/presentation'
import { useSearchDoctors } from '../../doctors/results/useSearchDoctors'
import { useAuthorization } from '../useAuthorization'
import { SearchOutcome } from '../SearchOutcome'
import { specialtyTagOf } from '../steps'
import { useChoosePlace } from './useChoosePlace'
import { useMemberPosition } from './useMemberPosition'

const KINDS = {
  AuthorizationPerformerSearch: 'performer',
  AuthorizationHospitalSearch: 'hospital',
  AuthorizationDoctorSearch: 'doctor',
} as const

/** Finds whoever offers the care act's specialty, a hospital, or a doctor at the chosen hospital. */
export default function AuthorizationNetworkSearchScreen({ route }: EsScreen<keyof typeof KINDS>) {
  const kind = KINDS[route.name]
  const t = useT()
  const open = useOpen()
  const { careAct, hospital } = useAuthorization().request
  const { isBusy, handleSelectPerformer, chooseHospital, choosePerformer } = useChoosePlace()
  const position = useMemberPosition()
  const [text, setText] = useState('')

  const specialty = careAct && specialtyTagOf(careAct)
  const { filters, choose } = {
    performer: { filters: { specialties: specialty ? [specialty.code] : [] }, choose: handleSelectPerformer },
    hospital: { filters: { hospitalsOnly: true }, choose: chooseHospital },
    doctor: { filters: { clinicZirIds: hospital ? clinicZirIdsOf(hospital) : [] }, choose: choosePerformer },
  }[kind]
  const search = useSearchDoctors({ searchText: text.trim(), position, filters, maxResults: 50 })
  const rows = mergeDoctorSearchResults(search.data)
    .filter((item) => kind !== 'doctor' || !isClinic(item))
    .map((item) => (
      <AuthorizationClinicListItem
        key={item.kivoId}
        item={item}
        position={position}
        onPress={() => choose(item)}
      />
    ))

  const skip = (
    <Screen.NavButton text={t('app:authorization.skip')} onPress={open('AuthorizationInformationForm')} />
  )
  return (
    <ScreenContainer
      title={t(`app:authorization.${kind}Search.title`)}
      navProps={kind === 'doctor' ? { rightItem: skip } : undefined}
    >
      <SearchInput
        placeholder={t('app:authorization.search.byName')}
        value={text}
        progress={search.isLoading || isBusy}
        onChangeText={setText}
        onPressCancel={() => setText('')}
      />
      <SearchOutcome
        // That there is nobody was said of the text before.
        rows={rows.length || !search.isLoading ? rows : undefined}
        hasFailed={search.isError}
        onRetry={search.refetch}
      />
    </ScreenContainer>
  )
}

function AuthorizationClinicListItem(props: {
  item: DoctorSearchResult
  position?: Coordinates
  onPress(): void
}) {
  const { item, position, onPress } = props
  const { format } = useDoctorNameFormatter()
  return (
    <ListItem
      title={format(item)}
      subtitle={joinPresent([getDisplayableAddress(item), formatDistanceTo(item, position)], ' • ')}
      decorProps={{ type: 'emoji', visual: getDoctorEmoji(item) }}
      onPress={onPress}
    />
  )
}
