import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { useSearchDoctorConfig } from '@/api-sdk/es/medicalNetwork'
import { BottomSheet, Pill } from '@/design-system'
import { useT } from '../../../typed'
import type { DoctorWithSlots } from '../results/ordering'
import { useSearchDoctors } from '../results/useSearchDoctors'
import { isUrgentCare } from '../specialties/specialties'
import {
  FILTERABLE_LANGUAGES,
  filterableLanguagesOf,
  filterDoctorByTimeFilters,
  placeLabel,
  TIMES_OF_DAY,
  toIndexFilters,
} from './filterRules'
import { LocationSelectionContent } from './LocationSelectionContent'
import { SwitchesSheet } from './SwitchesSheet'
import { setFilters, useDoctorSearchFilters } from './useDoctorSearchFilters'

/** The filter bar. The time of day is offered only with results that have slots to choose among. */
export function DoctorSearchFilters({
  doctorsAndAvailabilities,
}: {
  doctorsAndAvailabilities?: DoctorWithSlots[]
}) {
  const t = useT()
  const { medicalSpecialty, onlineBooking, topRated } = useDoctorSearchFilters()
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      // The sheets lie inside it, and a press on a place must reach its row while the keyboard is open.
      keyboardShouldPersistTaps="handled"
      style={styles.bar}
      contentContainerStyle={styles.buttons}
    >
      <PlaceFilter />
      {!isUrgentCare(medicalSpecialty) && (
        <>
          <Pill
            label={t('app:doctorFilters.onlineBooking.title')}
            selected={onlineBooking}
            onPress={() => setFilters({ onlineBooking: !onlineBooking, time: [] })}
          />
          {doctorsAndAvailabilities && <TimeFilter items={doctorsAndAvailabilities} />}
        </>
      )}
      <Pill
        label={t('app:doctorFilters.ratings.title')}
        selected={topRated}
        onPress={() => setFilters({ topRated: !topRated })}
      />
      <DoctorLanguageFilter />
    </ScrollView>
  )
}

function useFilterSheet(isSet: boolean) {
  const [visible, setVisible] = useState(false)
  return {
    pill: { icon: 'ArrowDropdown' as const, selected: isSet, onPress: () => setVisible(true) },
    sheet: { visible, onClose: () => setVisible(false) },
  }
}

function PlaceFilter() {
  const t = useT()
  const { selectedLocation: place } = useDoctorSearchFilters()
  const { maxLocationLabelLength } = useSearchDoctorConfig().data
  const { pill, sheet } = useFilterSheet(!!place)
  return (
    <>
      <Pill
        {...pill}
        label={
          place
            ? placeLabel(place, maxLocationLabelLength) || t('app:locationSelection.aroundMe')
            : t('app:doctorFilters.location.title')
        }
      />
      <BottomSheet.Modal
        {...sheet}
        avoidKeyboard
        closeButton="close"
        minHeight="80%"
        title={t('app:where_should_we_look_appointments')}
      >
        <LocationSelectionContent onLocationSelected={sheet.onClose} />
      </BottomSheet.Modal>
    </>
  )
}

function TimeFilter({ items }: { items: DoctorWithSlots[] }) {
  const t = useT()
  const { time, onlineBooking } = useDoctorSearchFilters()
  const { pill, sheet } = useFilterSheet(time.length > 0)
  return (
    <>
      <Pill {...pill} label={time.map((value) => t(`app:filter_${value}`)).join(', ') || t('app:time')} />
      <SwitchesSheet
        {...sheet}
        title={t('app:time_preference')}
        options={TIMES_OF_DAY.map((value) => ({
          value,
          title: t(`app:filter_${value}`),
          subtitle: t(`app:filter_${value}_sublabel`),
        }))}
        applied={time}
        // While online booking is off, clinics stand for their doctors, whose slots nobody has asked for.
        countFor={onlineBooking ? (choice) => filterDoctorByTimeFilters(items, choice).length : undefined}
        onApply={(choice) => setFilters({ time: choice, onlineBooking: onlineBooking || choice.length > 0 })}
      />
    </>
  )
}

/** Offers the languages that somebody nearby speaks, and always those that are chosen. */
function DoctorLanguageFilter() {
  const t = useT()
  const filters = useDoctorSearchFilters()
  const { data: settings, isInitialLoading } = useSearchDoctorConfig()
  const { pill, sheet } = useFilterSheet(filters.languages.length > 0)
  const { data: speakers } = useSearchDoctors({
    enabled: !isInitialLoading,
    position: filters.selectedLocation?.geocode,
    aroundRadius: settings.searchDoctorRadiusKm * 1000,
    filters: { ...toIndexFilters(filters), languages: FILTERABLE_LANGUAGES },
  })
  const offered = [...new Set([...filterableLanguagesOf(speakers), ...filters.languages])]
  return (
    <>
      {offered.length > 0 && <Pill {...pill} label={t('app:doctorFilters.languages.title')} />}
      <SwitchesSheet
        {...sheet}
        title={t('app:doctorFilters.languages.title')}
        options={offered.map((value) => ({ value, title: t.fromServer(`app:language.${value}`) }))}
        applied={filters.languages}
        onApply={(languages) => setFilters({ languages })}
      />
    </>
  )
}

const styles = StyleSheet.create({
  bar: { flexGrow: 0, flexShrink: 0 },
  buttons: { gap: 4, paddingVertical: 8, paddingLeft: 16, paddingRight: 20 },
})
