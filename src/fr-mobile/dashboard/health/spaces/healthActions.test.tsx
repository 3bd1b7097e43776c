import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { useState } from 'react'
import { Text } from 'react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../FrApp'
import { contentTarget } from './opening'
import { hasBabyAmong, useGetSpacesUserDataFR } from '@/uncalled/fr/useGetSpacesUserDataFR'
import { useHealthActions } from '@/uncalled/fr/useHealthActions'

jest.setTimeout(120_000)
const server = withLocalServer()
const slowly = { timeout: 60_000 }

function Caller() {
  const { askForPreventionConsentIfNeeded, goToEmergency } = useHealthActions()
  const [answers, setAnswers] = useState<boolean[]>([])
  return (
    <>
      <Text onPress={() => askForPreventionConsentIfNeeded((one) => setAnswers((all) => [...all, one]))}>
        Ask
      </Text>
      <Text onPress={() => goToEmergency()}>Emergency</Text>
      <Text onPress={() => goToEmergency({ navigationType: 'replace' })}>Emergency instead</Text>
      <Text>{`Answers: ${answers}`}</Text>
    </>
  )
}

const press = async (text: string) =>
  act(async () => fireEvent.press(await screen.findByText(text, {}, slowly)))
const goBack = () => act(() => rootNavigation.goBack())
const showing = (name: string) =>
  waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe(name), slowly)

test('a member is asked once for the consent, and the emergency numbers open on top or instead', async () => {
  server.signIn(140)
  await renderApp({ ...FrApp, features: [...FrApp.features, { routes: { Caller: screenOf(Caller) } }] })
  await screen.findByText('Profile', {}, slowly)
  act(() => rootNavigation.navigate('Caller'))

  await press('Ask')
  await showing('HealthServicesConsentModal')
  goBack()
  await screen.findByText('Answers: ')
  await press('Ask')
  await press('Confirm my choices')
  await screen.findByText('Answers: true', {}, slowly)
  await press('Ask')
  await screen.findByText('Answers: true,true')

  await press('Emergency')
  await showing('EmergencyResources')
  goBack()
  await showing('Caller')
  await press('Emergency instead')
  await showing('EmergencyResources')
  goBack()
  await showing('InsuranceTab')
})

test.each([
  ['article', undefined, 'PreventionArticle', { articleId: 'c', showBack: true, showClose: false }],
  ['article', 'replace', 'PreventionArticle', { articleId: 'c', showBack: false, showClose: true }],
  ['breathing', 'navigate', 'BreathingExercise', { breathingExerciseId: 'c', showBack: true }],
  ['meditation', undefined, 'MeditationExercise', { meditationExerciseId: 'c', showBack: true }],
] as const)('%s opened by %s', (contentType, navigationType, name, params) => {
  const space = { spaceId: 'sp-1', spaceSlug: 'back-pain' }
  const target = contentTarget({ contentId: 'c', contentType, navigationType, ...space })
  expect(target).toMatchObject({ name, params: { ...params, ...space } })
})

test.each([
  ['nobody', [], undefined],
  ['a young partner only', [['partner', 2]], undefined],
  [
    'children of 2 and 9',
    [
      ['child', 9],
      ['child', 2],
    ],
    true,
  ],
  ['a child of 3', [['child', 3]], false],
] as const)('with %s, a space hears of a baby: %s', (_, family, expected) => {
  const year = new Date().getFullYear()
  const people = family.map(([type, age]) => ({ type, birthDate: `${year - age}-01-01` }))
  expect(hasBabyAmong(people)).toBe(expected)
})

test('a space knows the member by first name, once they have loaded', async () => {
  const { result } = renderApiHook(server, () => useGetSpacesUserDataFR(true), { as: 101 })
  expect(result.current).toBeUndefined()
  await waitFor(() => expect(result.current).toEqual({ firstName: 'Camille', gender: 'F', hasBaby: false }))
})
