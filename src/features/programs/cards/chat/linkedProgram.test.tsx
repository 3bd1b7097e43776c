import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { programApp } from '@test/programs'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf } from '@test/testApp'
import { addLogSink } from '@/foundation/logger'
import { chatMessages } from '@/shared/clinic/messages/feature'
import { openLater } from '@/shared/common-mobile/navigation/openLater'
import { programTexts } from '../../program/feature'
import { programCards } from '../feature'
import { MedicalConversationSuggestionCardProgram } from './MedicalConversationSuggestionCardProgram'

const server = withLocalServer()

test('a programme that is gone, or that the link doesn’t name, says so and is logged once; one that fails to load has a retry', async () => {
  const lines: string[] = []
  const stop = addLogSink((_, message, context) => lines.push(JSON.stringify([message, context])))
  const logged = () => lines.filter((line) => line.includes('Unable to find program'))
  const Cards = () =>
    ['gone', 'better-sleep', ''].map((programSlug) => (
      <MedicalConversationSuggestionCardProgram
        key={programSlug}
        suggestionMetadata={{ programSlug }}
        onOpen={() => {}}
      />
    ))
  server.signIn(140)
  server.fault({ path: '/outside/content', status: 400, times: 2 })
  openLater('Cards')
  const app = programApp([chatMessages, programTexts, programCards, { routes: { Cards: screenOf(Cards) } }])
  await renderApp(app)

  await waitFor(() => expect(screen.getAllByText('Try again')).toHaveLength(2))
  expect(logged()).toHaveLength(1)
  for (const retry of screen.getAllByText('Try again')) fireEvent.press(retry)
  expect(await screen.findByText('Discover the programme')).toBeOnTheScreen()
  await waitFor(() => expect(logged()).toHaveLength(2))
  expect(logged().join()).not.toContain('gone')
  expect(screen.getAllByText(/can’t show this suggestion/)).toHaveLength(2)
  stop()
})
