/*
 * Runs the search screen: a text field, speciality tags and, below them, either the member's own
 * doctors or the results. The field keeps its own copy of what is typed and passes the trimmed
 * text up as a transition. That text filters the tags and, with the labels of the chosen ones,
 * forms the question for the search. Results is mounted only when the text is long enough or a tag
 * is chosen, so its search hook doesn't run before that.
 */
import { startTransition, useCallback, useRef, useState, type Ref } from 'react'
import { Platform } from 'react-native'
import { listedSoFar } from '@/api-sdk/core'
import { useExecutantSpecialitiesQuery } from '@/api-sdk/fr/healthProfessionals'
import type { ExecutantSpeciality } from '@/api-sdk/fr/records/healthProfessional'
import { Screen } from '@/design-system'
import type { TextFieldHandle } from '@/design-system/fields/TextField'
import type { Coordinates } from '@/shared/common-mobile/places/coordinates'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { SearchInput } from '@/shared/common-mobile/search/SearchInput'
import { useT } from '../../../typed'
import { getLocalizedSpecialityLabel } from '../labels'
import {
  PsychologistVideoCallBanner,
  shouldDisplayTherapyInAppPromotionalItem,
} from '../map/PsychologistVideoCallBanner'
import type { HealthProfessionalSearchResult } from '../map/searchResults'
import { useOpticalNetwork } from '../useOpticalNetwork'
import { ExecutantSpecialityTagList } from './ExecutantSpecialityTagList'
import { HealthProfessionalSearchResultList } from './HealthProfessionalSearchResultList'
import { HealthProfessionalsList } from './HealthProfessionalsList'
import { getSpecialityTags, SHORTEST_SEARCH } from './tags'
import { useProfessionalSearch, useSearchOrigin } from './useProfessionalSearch'

interface Props {
  placeholderLabel: string
  /** The member's own doctors, until there is something to search for. */
  showMyDoctors?: boolean
  showTags?: boolean
  /** The specialities chosen at first, by their ids. With it a press on a tag narrows the search down. */
  tagSelection?: string[] | null
  /**
   * Shows in each result how far it is from the search's origin.
   */
  resultsWithDistance?: boolean
  /**
   * Handed on to the search hook along with the question; this component doesn't call it itself.
   */
  onResultsChange?: (results: HealthProfessionalSearchResult[]) => void
  onResultPress: (result: HealthProfessionalSearchResult) => void
  onTagPress?: (speciality: ExecutantSpeciality) => void
}

export function HealthProfessionalSearch(props: Props) {
  const { placeholderLabel, showMyDoctors = true, showTags = true, tagSelection, onTagPress } = props
  const t = useT()
  const field = useRef<TextFieldHandle>(null)
  // Kept stable because the list of doctors is memoised: a new function at each render would
  // redraw it every time.
  const focusField = useCallback(() => field.current?.focus(), [])
  const [text, setText] = useState('')
  // Read on the first render only. A later change of tagSelection doesn't replace what the member
  // has chosen.
  const [selected, setSelected] = useState(tagSelection ?? [])
  const origin = useSearchOrigin()
  const catalogue = useExecutantSpecialitiesQuery()
  const network = useOpticalNetwork().opticalNetworkSpeciality
  // The optical network isn't part of the catalogue's answer, so it is appended here and then
  // filtered, chosen and searched like any other speciality.
  const specialities = [...listedSoFar(catalogue.data), ...(network ? [network] : [])]
  const localize = (label: string) => getLocalizedSpecialityLabel(label, t)
  const tags = getSpecialityTags(specialities, text, localize, { selected })
  // The selection holds ids but the search takes labels. An id that isn't among the loaded
  // specialities yields no label, so until the catalogue arrives a preselected tag doesn't open
  // the results.
  const chosen = specialities.filter(({ id }) => selected.includes(id)).map(({ label }) => label)

  function pressTag(speciality: ExecutantSpeciality) {
    const { id } = speciality
    // An empty array still allows choosing, since it is truthy; only null or undefined turns the
    // tags into plain buttons. Pressing 'b' with ['a', 'b'] chosen leaves ['a'], and pressing it
    // again gives ['a', 'b'].
    if (tagSelection)
      setSelected(selected.includes(id) ? selected.filter((one) => one !== id) : [...selected, id])
    // Called whether the press chose the tag, released it or changed no selection.
    onTagPress?.(speciality)
  }

  return (
    <Screen.ScrollView keyboardDismissMode={Platform.OS === 'web' ? 'none' : 'on-drag'}>
      <Screen.Wrapper padding={{ top: 2, bottom: 6 }}>
        <SearchField ref={field} placeholder={placeholderLabel} onChange={setText} />
        {catalogue.isError && !catalogue.data && (
          <IncompleteNotice message={t('app:executantSpecialtyTagList.failed')} onRetry={catalogue.refetch} />
        )}
        {showTags && (
          <ExecutantSpecialityTagList
            specialities={tags}
            selectedSpecialities={tagSelection ? selected : undefined}
            onPress={pressTag}
          />
        )}
        {text.length < SHORTEST_SEARCH && !chosen.length ? (
          showMyDoctors && <HealthProfessionalsList onAddFavorite={focusField} />
        ) : (
          <>
            {shouldDisplayTherapyInAppPromotionalItem(tags[0]?.label) && <PsychologistVideoCallBanner />}
            <Results {...props} {...{ text, origin }} specialities={chosen} />
          </>
        )}
      </Screen.Wrapper>
    </Screen.ScrollView>
  )
}

interface FieldProps {
  ref: Ref<TextFieldHandle>
  placeholder: string
  onChange: (text: string) => void
}

/** A key redraws the field alone. What lies below it follows, and gives way to the next key. */
function SearchField({ onChange, ...field }: FieldProps) {
  const [typed, setTyped] = useState('')
  function change(text: string) {
    setTyped(text)
    // Only the trimmed text goes up: after "dent", typing a space changes the field but not the
    // search. The field's own update stays outside the transition, as a controlled input must
    // follow each key at once.
    startTransition(() => onChange(text.trim()))
  }
  return (
    <SearchInput {...field} autoFocus value={typed} onChangeText={change} onPressCancel={() => change('')} />
  )
}

interface ResultsProps extends Pick<Props, 'resultsWithDistance' | 'onResultsChange' | 'onResultPress'> {
  text: string
  specialities: string[]
  origin?: Coordinates
}

/**
 * Takes out what only the list needs; the rest, with text, specialities, origin and
 * onResultsChange, goes to the search hook. A failure can come with results, and then the notice
 * stands above the list.
 */
function Results({ resultsWithDistance, onResultPress, ...question }: ResultsProps) {
  const t = useT()
  const { results, isSearching, hasFailed, retry } = useProfessionalSearch(question)
  return (
    <>
      {hasFailed && (
        <IncompleteNotice message={t('app:healthProfessionalSearchResultList.failed')} onRetry={retry} />
      )}
      {/* After a failure, an empty list would read as "nobody is called that". */}
      {(!hasFailed || results.length > 0) && (
        <HealthProfessionalSearchResultList
          {...{ results, isSearching, onResultPress }}
          origin={question.origin}
          withDistance={resultsWithDistance}
        />
      )}
    </>
  )
}
