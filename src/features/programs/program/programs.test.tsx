import { act, fireEvent, screen } from '@testing-library/react-native'
import { Button, Text } from 'react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import { useFeatureFlagsQuery } from '@/api-sdk/fr/featureFlags'
import { changeLocale } from '@/foundation/texts'
import { openLater } from '@/shared/common-mobile/navigation/openLater'
import { healthProgramReducer, healthProgramsShape } from '../state/healthPrograms'
import { programTexts } from './feature'
import { useAvailablePrograms, useStartedPrograms } from './useAvailablePrograms'
import { useFormatProgramString } from './useFormatProgramString'
import { useProgramStatus } from './useProgramStatus'
import { useProgramWithSlug } from './useProgramWithSlug'
import { useRecommendedPrograms } from './useRecommendedPrograms'

const server = withLocalServer()

const titles = (programs: { title: string }[]) => programs.map(({ title }) => title).join(', ') || 'none'

function Programs() {
  const [backPain, ...rest] = useAvailablePrograms({ programSlugs: ['back-pain', 'unknown'] })
  const recommended = useRecommendedPrograms('medium')
  const started = useStartedPrograms()
  const { updateProgramStatus } = useProgramStatus()
  if (!backPain) return <Text>Loading</Text>
  return (
    <>
      <Text>{`Recommended: ${titles(recommended)}`}</Text>
      <Text>{`Started: ${titles(started)}`}</Text>
      <Text>{`Others: ${titles(rest)}`}</Text>
      <Button title="Start" onPress={() => updateProgramStatus(backPain, 'enrolled')} />
      <BackPain />
    </>
  )
}

function BackPain() {
  const program = useProgramWithSlug('back-pain')
  return program ? <Card program={program} /> : null
}

function Card({ program }: { program: NonNullable<ReturnType<typeof useProgramWithSlug>> }) {
  const format = useFormatProgramString(program)
  return (
    <Text>
      {format('{{ name }}, {{ child_name }}, {{ coach_name }}, {{ nth_day }}: ') +
        program.matchingSegmentSlugs.join()}
    </Text>
  )
}

async function open(as: number) {
  server.signIn(as)
  openLater('Programs')
  const app = testApp([{ routes: { Programs: screenOf(Programs) } }, programTexts])
  const store = {
    ...app.store,
    reducers: { ...app.store.reducers, healthPrograms: healthProgramReducer },
    saved: { ...app.store.saved, healthPrograms: healthProgramsShape },
  }
  await renderApp({ ...app, store, useFlagsQuery: useFeatureFlagsQuery })
  await screen.findByText('Others: none')
}

test('once her back programme is started, only the one for her sleep is recommended, in her language', async () => {
  await open(101)
  expect(await screen.findByText('Recommended: My back, Sleep better')).toBeOnTheScreen()
  fireEvent.press(screen.getByText('Start'))
  expect(await screen.findByText('Recommended: Sleep better')).toBeOnTheScreen()
  expect(screen.getByText('Started: My back')).toBeOnTheScreen()
  expect(await screen.findByText('Camille, your baby, Noé, 1st: lower-back')).toBeOnTheScreen()

  await act(() => changeLocale('fr-FR'))
  expect(await screen.findByText('Recommended: Mieux dormir')).toBeOnTheScreen()
  expect(await screen.findByText('Camille, votre bébé, Noé, 1er: lower-back')).toBeOnTheScreen()
  await act(() => changeLocale('en-FR'))
})
