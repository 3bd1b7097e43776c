/*
 * Renders a whole test app for each case and checks what becomes of a page that is no longer in
 * front: where its late answer leads, how its failed requests are told, and whether work on it
 * survives a way back. Two helpers set the scene, one with a request that hangs until the test
 * settles it, the other with a question above a bill. The cases then compare the root stack,
 * written as route names from bottom to top, or look for a notice and press it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, screenSaying, testApp } from '@test/testApp'
import { Text } from 'react-native'
import { Button, showToast } from '@/design-system'
import { NetworkError } from '@/api-sdk/core'
import { useSendGuard } from '@/foundation/useSendGuard'
import { tellFailure } from '../forms/failures'
import { useForm } from '../forms/useForm'
import { RefusedFileError } from '../papers/sending/checkFile'
import { openAbove } from './openAbove'
import type { ScreenPage } from './OwnPage'
import { rootNavigation } from './rootNavigation'
import { useIsUnfinished } from './unfinished'

const server = withLocalServer()

type Lead = (navigation: ScreenPage['navigation']) => void

/**
 * Settles the request that was sent last. Each call of `send` puts a new function here, so nothing
 * can be answered before the first press, and after a retry it is the retry that gets the answer.
 */
let answer: (result?: Error) => Promise<void>

/** A page whose request is still on its way while the member goes elsewhere. */
async function sendAndThen(lead: Lead, elsewhere: () => void) {
  const send = jest.fn(
    () =>
      new Promise<void>((resolve, reject) => {
        // Settling inside `act` lets the navigation or the notice that follows take effect before
        // the test looks at it.
        answer = (failure) => act(async () => (failure ? reject(failure) : resolve()))
      }),
  )
  function Form({ navigation }: ScreenPage) {
    const { guard } = useSendGuard()
    // `lead` runs only once the request has succeeded. A rejection skips it and reaches the guard.
    const press = () => guard(() => send().then(() => lead(navigation)))
    return (
      <Button size="lg" onPress={press}>
        Send
      </Button>
    )
  }
  const routes = {
    Form: screenOf(Form),
    Thanks: screenSaying('Thanks'),
    Doctor: screenOf(() => <Text>Doctor</Text>),
  }
  server.signIn(101)
  await renderApp(testApp([{ routes }]))
  await screen.findByText('Dashboard')
  await act(async () => rootNavigation.navigate('Form'))
  fireEvent.press(await screen.findByText('Send'))
  // The request is still open here, so the member has gone elsewhere before any answer comes.
  await act(async () => elsewhere())
  return send
}

const openPages = () =>
  rootNavigation
    .getRootState()
    ?.routes.map(({ name }) => name)
    .join(' ')
const readDoctor = () => rootNavigation.navigate('Doctor')
const goBack = () => rootNavigation.goBack()

// The two stacks of a row are the one right after the answer and the one after a single step back.
// In the first row the answer changes nothing while Doctor is in front; going back uncovers Form,
// and only then does Thanks open, which gives "Dashboard Form Thanks".
test.each<[string, Lead, () => void, [meanwhile: string, back: string]]>([
  [
    'opens the next page once the member is back',
    (page) => page.navigate('Thanks'),
    readDoctor,
    ['Dashboard Form Doctor', 'Dashboard Form Thanks'],
  ],
  [
    'is replaced where it lies',
    (page) => page.dispatch({ type: 'REPLACE', payload: { name: 'Thanks' } }),
    readDoctor,
    ['Dashboard Thanks Doctor', 'Dashboard Thanks'],
  ],
  ['closes where it lies', (page) => page.goBack(), readDoctor, ['Dashboard Doctor', 'Dashboard']],
  ['that was left moves nobody', (page) => page.navigate('Thanks'), goBack, ['Dashboard', 'Dashboard']],
  [
    'may take several steps at once',
    (page) => {
      // The first step already takes the page out of the stack, yet the second must still count.
      // That differs from the row above, where the member closed the page and its lead is dropped.
      page.goBack()
      page.navigate('Thanks')
    },
    () => {},
    ['Dashboard Thanks', 'Dashboard'],
  ],
  [
    'may close itself by its key, and lead on',
    (page) => {
      // `getState().key` is the key of the stack that holds the page, so the action is aimed at
      // that stack.
      page.dispatch({ type: 'POP', payload: { count: 1 }, target: page.getState().key })
      page.navigate('Thanks')
    },
    () => {},
    ['Dashboard Thanks', 'Dashboard'],
  ],
])('a page whose answer comes late %s', async (_, lead, elsewhere, [meanwhile, back]) => {
  await sendAndThen(lead, elsewhere)
  await answer()
  expect(openPages()).toBe(meanwhile)
  // With Dashboard alone there is nothing to go back to, so such rows compare the same stack
  // twice.
  if (rootNavigation.canGoBack()) await act(async () => goBack())
  expect(openPages()).toBe(back)
})

/** A question that was opened above a bill, and the bill from its claim. */
async function askAboutBill({ isUnfinished, lead }: { isUnfinished: boolean; lead: Lead }) {
  function Bill() {
    useIsUnfinished(isUnfinished)
    return <Text>Bill</Text>
  }
  const Question = ({ navigation }: ScreenPage) => <Button onPress={() => lead(navigation)}>Lead on</Button>
  const routes = {
    Claim: screenSaying('Claim'),
    Bill: screenOf(Bill),
    Question: screenOf(Question),
    Answer: screenSaying('Answer'),
  }
  server.signIn(101)
  await renderApp(testApp([{ routes }]))
  await screen.findByText('Dashboard')
  // One `act` for each page lets the Bill mount and its effect register the unfinished work before
  // Question covers it. The stack is "Dashboard Claim Bill Question" when the lead is pressed.
  for (const name of ['Claim', 'Bill', 'Question']) await act(async () => rootNavigation.navigate(name))
  await act(async () => fireEvent.press(await screen.findByText('Lead on')))
}

// Each way is tried with unfinished work on the Bill and without. For Claim, the router first goes
// back to the Bill, "Dashboard Claim Bill", then moves Claim to the top: "Dashboard Bill Claim".
// Dashboard can't move like that, so there the way ends at the Bill.
test.each<[string, Lead, [withWork: string, without: string]]>([
  ['home', (page) => page.navigate('Dashboard'), ['Dashboard Claim Bill', 'Dashboard']],
  ['to a page below', (page) => page.navigate('Claim'), ['Dashboard Bill Claim', 'Dashboard Claim']],
  [
    'back to a page below',
    (page) => page.dispatch({ type: 'POP_TO', payload: { name: 'Claim' } }),
    ['Dashboard Bill Claim', 'Dashboard Claim'],
  ],
  ['to the top', (page) => page.dispatch({ type: 'POP_TO_TOP' }), ['Dashboard Claim Bill', 'Dashboard']],
  ['that no page leads', () => rootNavigation.navigate('Dashboard'), ['Dashboard Claim Bill', 'Dashboard']],
  [
    'on',
    (page) => page.navigate('Answer'),
    ['Dashboard Claim Bill Question Answer', 'Dashboard Claim Bill Question Answer'],
  ],
])('the way %s closes no page that holds work', async (_, lead, [withWork, without]) => {
  await askAboutBill({ isUnfinished: true, lead })
  expect(openPages()).toBe(withWork)
  // A reset isn't among the actions that the router turns aside for unfinished work, so this one
  // does close the Bill.
  await act(async () => rootNavigation.reset({ routes: [{ name: 'Dashboard' }] }))
  screen.unmount()
  await askAboutBill({ isUnfinished: false, lead })
  expect(openPages()).toBe(without)
})

test('whoever is kept from the tabs by unfinished work is told so, and may leave it', async () => {
  await askAboutBill({ isUnfinished: true, lead: (page) => page.navigate('Dashboard') })
  // The action is sent again with the Bill as its source. Only pages below the Bill are then
  // searched for unfinished work, and as there is none, the way to Dashboard is free.
  fireEvent.press(await screen.findByText('Leave anyway'))
  await act(async () => {})
  expect(openPages()).toBe('Dashboard')
})

test('whom the same press leads on from unfinished work is told nothing of it', async () => {
  const lead: Lead = (page) => {
    // This step ends at the Bill and asks for the notice, but that waits for a microtask. By then
    // the next step has put Answer in front, so the notice isn't shown.
    page.navigate('Dashboard')
    page.navigate('Answer')
  }
  await askAboutBill({ isUnfinished: true, lead })
  expect(openPages()).toBe('Dashboard Claim Bill Answer')
  expect(screen.queryByText('Leave anyway')).toBeNull()
})

test('a link to a tab leaves unfinished work open, also in front', async () => {
  await askAboutBill({ isUnfinished: true, lead: (page) => page.goBack() })
  // No page is the source of this action, so the Bill counts as lying below it although it is in
  // front. `openAbove` asks for no pop, but the router pops for Dashboard regardless, which would
  // close the Bill.
  await act(async () => openAbove(rootNavigation, 'Dashboard'))
  expect(openPages()).toBe('Dashboard Claim Bill')
  await screen.findByText('Leave anyway')
  await act(async () => goBack())
  expect(screen.queryByText('Leave anyway')).toBeNull()
})

test('the notice of unfinished work goes once another page lies above it', async () => {
  await askAboutBill({ isUnfinished: true, lead: (page) => page.navigate('Dashboard') })
  // The notice has to stand first, since the listener that drops it is added together with it.
  await screen.findByText('Leave anyway')
  await act(async () => rootNavigation.navigate('Answer'))
  await waitFor(() => expect(screen.queryByText('Leave anyway')).toBeNull())
})

test('after a double tap, Back goes back', async () => {
  const Row = ({ navigation }: ScreenPage) => <Button onPress={() => navigation.navigate('Next')}>Row</Button>
  server.signIn(101)
  await renderApp(testApp([{ routes: { List: screenOf(Row), Next: screenSaying('Next') } }]))
  await screen.findByText('Dashboard')
  await act(async () => rootNavigation.navigate('List'))
  const row = await screen.findByText('Row')
  fireEvent.press(row)
  await screen.findByText('Next')
  // This press comes from List while it lies below Next. Were it kept for the member's return,
  // like the late answer in the first table, going back would end at "Dashboard List Next".
  fireEvent.press(row)
  await act(async () => goBack())
  expect(openPages()).toBe('Dashboard List')
})

test('a failure is told after the page was left, and what was sent can be sent again', async () => {
  const send = await sendAndThen(() => {}, goBack)
  await answer(new NetworkError())
  // Another word to the member mustn't cost them the only way to try again.
  await act(async () => showToast({ message: 'Something else' }))
  fireEvent.press(await screen.findByText('Something else'))
  fireEvent.press(await screen.findByText('Try again'))
  // The retry has called `send` again and so replaced `answer`; this settles the second request.
  await answer()
  fireEvent.press(await screen.findByText('Done.'))
  expect(screen.queryByText('Try again')).toBeNull()
  expect(send).toHaveBeenCalledTimes(2)
})

test('a file that would be refused like before isn’t offered again', async () => {
  await sendAndThen(() => {}, goBack)
  await answer(new RefusedFileError('tooLarge'))
  // Waiting for the message first gives the next check its meaning: before any notice stands, the
  // button would be missing anyway.
  await screen.findByText('What you just sent wasn’t accepted.')
  expect(screen.queryByText('Try again')).toBeNull()
})

test('what a field would show as its refusal is told to whoever has left the form', async () => {
  // The first try fails for want of a network and can be repeated; each later one fails with an
  // error that `refusals` turns into "Taken".
  const onSubmit = jest
    .fn(async () => Promise.reject(new Error('taken')))
    .mockRejectedValueOnce(new NetworkError())
  function Form() {
    const refusals = { email: (failure: unknown) => !(failure instanceof NetworkError) && 'Taken' }
    const form = useForm({ initialValues: { email: '' }, refusals, onSubmit })
    return <Button onPress={form.submit}>Save</Button>
  }
  server.signIn(101)
  await renderApp(testApp([{ routes: { Form: screenOf(Form) } }]))
  await screen.findByText('Dashboard')
  await act(async () => rootNavigation.navigate('Form'))
  const button = await screen.findByText('Save')
  // Press and way back share one `act`, so the form is left before its failure is handled.
  await act(async () => {
    fireEvent.press(button)
    goBack()
  })
  fireEvent.press(await screen.findByText('Try again'))
  // The retry is refused when there is no field left to show it, so a general message stands in,
  // and the refusal mustn't pass for success.
  await screen.findByText('What you just sent wasn’t accepted.')
  expect(screen.queryByText('Done.')).toBeNull()
})

test('what was said of a failure goes with the next try', async () => {
  // Only the first press tells a failure. The second does nothing of its own, so if the text goes,
  // it is the new run of the guard that removed it.
  const lock = jest
    .fn()
    .mockReturnValueOnce(tellFailure)
    .mockReturnValue(() => {})
  function Card() {
    const { guard } = useSendGuard()
    return <Button onPress={() => guard(async () => lock()(undefined, 'Not locked'))}>Lock</Button>
  }
  server.signIn(101)
  await renderApp(testApp([{ routes: { Card: screenOf(Card) } }]))
  await screen.findByText('Dashboard')
  await act(async () => rootNavigation.navigate('Card'))
  const button = await screen.findByText('Lock')
  await act(async () => fireEvent.press(button))
  await screen.findByText('Not locked')
  await act(async () => fireEvent.press(button))
  expect(screen.queryByText('Not locked')).toBeNull()
})

test('of two things that failed on a page that was left, each can be sent again', async () => {
  const send = jest.fn(async (_what: string) => {
    // Gives `goBack` time to run, so that the check below already finds the list closed. Calls one
    // and two then fail, and the retries, as calls three and four, succeed.
    await Promise.resolve()
    if (openPages() === 'Dashboard' && send.mock.calls.length < 3) throw new NetworkError()
  })
  function Row({ what }: { what: string }) {
    const { guard } = useSendGuard()
    // Every row has a guard of its own, so the two requests can be on their way together.
    return <Button onPress={() => guard(() => send(what))}>{what}</Button>
  }
  const List = () => ['Photo', 'Address'].map((what) => <Row key={what} what={what} />)
  server.signIn(101)
  await renderApp(testApp([{ routes: { List: screenOf(List) } }]))
  await screen.findByText('Dashboard')
  await act(async () => rootNavigation.navigate('List'))
  await screen.findByText('Photo')
  await act(async () => {
    for (const what of ['Photo', 'Address']) fireEvent.press(screen.getByText(what))
    goBack()
  })
  fireEvent.press(await screen.findByText('Try again'))
  fireEvent.press(await screen.findByText('Done.'))
  fireEvent.press(await screen.findByText('Try again'))
  await screen.findByText('Done.')
  // The failure told last is offered first: Address is sent again before Photo, which turns up
  // once the "Done." above it has been pressed.
  expect(send.mock.calls.flat()).toEqual(['Photo', 'Address', 'Address', 'Photo'])
})
