import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf } from '@test/testApp'
import { keepCallbacks } from '@/shared/common-mobile/navigation/callbacks'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../FrApp'
import type { HealthProfessionalSearchResult } from './map/searchResults'
import { ExecutantSpecialityTagList } from './search/ExecutantSpecialityTagList'
import { HealthProfessionalSearch } from './search/HealthProfessionalSearch'
import { HealthProfessionalSearchResultList } from './search/HealthProfessionalSearchResultList'

jest.setTimeout(60_000)
const server = withLocalServer()
const slowly = { timeout: 20_000 }
const onPress = jest.fn()
const onResultsChange = jest.fn()

async function open(name: string, params?: object, features = FrApp.features) {
  server.signIn(101)
  await renderApp({ ...FrApp, features })
  await screen.findByText('Profile', {}, slowly)
  act(() => rootNavigation.navigate(name, params))
}
const draw = (content: () => ReactNode) =>
  open('Sample', undefined, [...FrApp.features, { routes: { Sample: screenOf(content) } }])

const DISTANCE = /^[\d,.]+\sk?m • /
const laura: HealthProfessionalSearchResult = {
  objectId: 'pp-1',
  displayName: 'Laura Petit',
  executantSpecialityLabel: 'Ophtalmologue',
  street: '3 rue des Lilas',
  city: 'Lyon',
  postalCode: '69003',
  distance: 300,
}

test('specialities that can be chosen narrow the search down', async () => {
  await draw(() => (
    <HealthProfessionalSearch
      placeholderLabel="Name"
      showMyDoctors={false}
      tagSelection={[]}
      resultsWithDistance
      onResultsChange={onResultsChange}
      onResultPress={onPress}
    />
  ))
  const tag = await screen.findByRole('button', { name: 'Eye doctor' }, slowly)
  expect(screen.queryByText('My favourites')).toBeNull()
  fireEvent.press(tag)
  await screen.findAllByText(DISTANCE, {}, slowly)
  const [results] = onResultsChange.mock.lastCall as [HealthProfessionalSearchResult[]]
  expect(new Set(results.map((one) => one.executantSpecialityLabel)).size).toBe(1)
  expect(screen.getAllByText(DISTANCE)).toHaveLength(results.length)

  fireEvent.press(tag)
  await waitFor(() => expect(screen.queryByText(DISTANCE)).toBeNull())
})

test('the map’s results can lead to an estimate', async () => {
  const onResultPressConfiguration = { screen: 'EstimatorParcoursSoins' }
  await open('KivoMap', { tag: 'Ophtalmo', onResultPressConfiguration })
  const results = await screen.findByLabelText('Results', {}, slowly)
  fireEvent.press((await within(results).findAllByRole('button', {}, slowly))[0]!)
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('EstimatorParcoursSoins'), slowly)
  expect(rootNavigation.getCurrentRoute()?.params).toMatchObject({ placeOfPracticeId: expect.any(String) })
})

test('the map of the partner opticians shows them, and nobody else', async () => {
  await open('KivoMap', { searchOpticalNetwork: true })
  const results = await screen.findByLabelText('Results', {}, slowly)
  await within(results).findByText('Krys Bellecour', {}, slowly)
  expect(within(results).getAllByRole('button')).toHaveLength(1)
})

test('a speciality without a text of ours heads its map by the server’s word, unless a link made it up', async () => {
  const tag = 'Opticien partenaire'
  await open('KivoMap', { tag })
  await screen.findByText(tag, {}, slowly)
  act(() => rootNavigation.navigate('KivoMap', { tag, isFromLink: true }))
  await screen.findByText('Health professionals', {}, slowly)
})

test('whoever asks for a place gets it, and without known places it isn’t kept', async () => {
  const onChange = jest.fn()
  const callbacks = keepCallbacks({ onChange })
  await open('LocationSearch', {
    usePredefinedLocations: false,
    initialSearchText: 'Bellecour',
    callbacks,
  })
  const row = await screen.findByText(/Bellecour/, {}, slowly)
  expect(screen.queryByText(/^Home/)).toBeNull()
  fireEvent.press(row)
  expect(onChange).toHaveBeenCalledWith(expect.objectContaining({ isSearchSuggestion: true }))
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('InsuranceTab'))
  act(() => rootNavigation.navigate('LocationSearch'))
  await screen.findByText(/^Home/, {}, slowly)
  expect(screen.queryByText(/Bellecour/)).toBeNull()
})

test('rows say what they are asked to, and folded specialities only what is chosen', async () => {
  const speciality = (label: string) => ({
    id: label,
    label,
    shortLabel: label,
    keywords: [],
    suggestedSearchTagPosition: 1,
    reviewEnabled: false,
  })
  const onTagsToggle = jest.fn()
  await draw(() => (
    <>
      <HealthProfessionalSearchResultList
        title="Nearby"
        results={[laura]}
        isSearching={false}
        withProfession={false}
        onResultPress={onPress}
      />
      <HealthProfessionalSearchResultList
        results={[]}
        isSearching={false}
        emptyPlaceholder="Nobody"
        onResultPress={onPress}
      />
      <ExecutantSpecialityTagList
        specialities={[speciality('Dentiste'), speciality('Kiné')]}
        selectedSpecialities={['Kiné']}
        showToggle
        onTagsToggle={onTagsToggle}
        onPress={onPress}
      />
    </>
  ))
  await screen.findByText('Nobody', {}, slowly)
  screen.getByText('3 rue des Lilas 69003 Lyon')
  screen.getByRole('button', { name: 'Physio' })
  expect(screen.queryByText('Dentist')).toBeNull()
  fireEvent.press(screen.getByText('Choose a specialty'))
  screen.getByText('Dentist')
  expect(onTagsToggle).toHaveBeenCalledWith(true)
})
