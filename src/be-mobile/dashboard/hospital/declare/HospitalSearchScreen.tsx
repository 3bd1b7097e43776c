/*
 * Lets the member look up a hospital and gives the tapped one as the answer of this step. The
 * search input reports hits or a failure into one outcome state, and the list, the notices and the
 * spoken count are all drawn from it. The list starts with the hospital chosen earlier, if there
 * is one. Pressing a row hands that hit to goOn, which stores it and opens the next step.
 */
import { useState } from 'react'
import { Box, ListItem, Screen, Text } from '@/design-system'
import { ScreenFlatList } from '@/design-system/screen/lists'
import { Say } from '@/shared/common-mobile/chat/Say'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { DoctorSearchInput } from '@/shared/common-mobile/search/DoctorSearchInput'
import { ContactUsLink } from '../../../support/ContactUsLink'
import { useT } from '../../../typed'
import { StayAbroadHint } from '../../coverage/travel/StayAbroadHint'
import { useHospitalStep } from './context'
import { useHospitalSearchClient, type HospitalSearchHit } from './useHospitalSearchClient'

/**
 * At most one of the two is set, as each update replaces the whole object: a failure takes the old
 * rows away, and new hits take the failure notice away.
 */
interface Outcome {
  hits?: HospitalSearchHit[] | null
  retry?(): Promise<void>
}

export default function HospitalSearchScreen() {
  const t = useT()
  const { answers, goOn } = useHospitalStep()
  const searchClient = useHospitalSearchClient()
  // After a step back, the earlier choice is the single row. Without one, hits is undefined rather
  // than empty, so the message for no result stays away.
  const [{ hits, retry }, setOutcome] = useState<Outcome>({ hits: answers.hospital && [answers.hospital] })
  const title = t(answers.roomType === 'home' ? 'app:hospitalSearchTitleHome' : 'app:hospitalSearchTitle')

  // The count is spoken only if the first hit isn't the stored answer itself, so the prefilled row
  // isn't announced as a result. An empty array brings the message and the contact link, undefined
  // or null brings neither. Typing clears the outcome only while there are no rows.
  const header = (
    <>
      <Screen.Title title={title} />
      <Box sx={{ paddingHorizontal: '$px16', paddingBottom: '$px8' }}>
        <DoctorSearchInput
          placeholder={t('app:hospitalSearchPlaceholder')}
          searchClient={searchClient}
          onSearchResults={(hits) => setOutcome({ hits })}
          onSearchFailed={(retry) => setOutcome({ retry })}
          // A notice is about the text before.
          onSearchTextChanged={() => !hits?.length && setOutcome({})}
        />
        {retry && <IncompleteNotice message={t('app:hospitalSearchFailed')} onRetry={retry} />}
        <Box role="status" sx={{ position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0 }}>
          {hits?.[0] && hits[0] !== answers.hospital && (
            <Say key={hits[0].id} words={t('app:hospitalSearchResults', { count: hits.length })} />
          )}
        </Box>
        {hits?.length === 0 && (
          <>
            <Text role="status" color="grey700" sx={{ marginTop: '$px16' }}>
              {t('app:hospitalSearchNoResult')} <StayAbroadHint />
            </Text>
            {/* Without a hospital from the list, a stay can't be declared here. */}
            <ContactUsLink
              title={t('app:hospitalization.question')}
              careContext={{ dependent_id: answers.dependent?.user.id }}
            />
          </>
        )}
      </Box>
    </>
  )
  // With "handled", a tap on a row chooses it while the keyboard is open, instead of only closing
  // the keyboard.
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} />
      <ScreenFlatList
        data={hits ?? []}
        keyExtractor={({ id }) => id}
        ListHeaderComponent={header}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        renderItem={({ item: hospital }) => (
          <Box sx={{ paddingHorizontal: '$px16' }}>
            <ListItem
              title={hospital.siteName}
              subtitle={[hospital.city, hospital.postalCode].filter(Boolean).join(', ')}
              decorProps={{ type: 'emoji', visual: '🏥' }}
              onPress={() => goOn({ hospital })}
            />
          </Box>
        )}
      />
    </Screen.Container>
  )
}
