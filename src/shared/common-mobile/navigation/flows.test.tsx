import { act, fireEvent, screen } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, screenSaying, testApp } from '@test/testApp'
import { useEffect, useState } from 'react'
import { NetworkError } from '@/api-sdk/core'
import { Button } from '@/design-system'
import { useSendGuard } from '@/foundation/useSendGuard'
import { openWhenReady } from './openLater'
import type { ScreenPage } from './OwnPage'
import { rootNavigation } from './rootNavigation'
import { Stack } from './Stack'
import { StayHere } from './StayHere'
import { useIsUnfinished } from './unfinished'

const server = withLocalServer()
const settle = () => act(async () => new Promise((resolve) => setTimeout(resolve, 200)))
const inFront = () => rootNavigation.getCurrentRoute()?.name
let first: ScreenPage['navigation']

function KeepFirst({ navigation }: ScreenPage) {
  useEffect(() => void (first = navigation), [navigation])
  return null
}

async function start(routes: object) {
  server.signIn(101)
  await renderApp(testApp([{ routes } as never]))
  await screen.findByText('Dashboard')
}
async function openFlow() {
  await start({
    Flow: screenOf(() => <Stack />),
    Order: { load: screenOf(KeepFirst), in: 'Flow' },
    Form: { load: screenSaying('Form'), in: 'Flow' },
  })
  for (const name of ['Order', 'Form']) {
    act(() => rootNavigation.navigate(name))
    await settle()
  }
}

test('the first page of a flow that closes late leaves the member on the second', async () => {
  await openFlow()
  act(() => first.goBack())
  expect(inFront()).toBe('Form')
})

test('a notification for a page that lies below in the same flow doesn’t close the form above it', async () => {
  await openFlow()
  act(() => openWhenReady('Order'))
  await settle()
  expect(inFront()).toBe('Order')
  act(() => rootNavigation.goBack())
  expect(inFront()).toBe('Form')
})

test('a flow that opens a second time still keeps the work on its first page', async () => {
  function Bill() {
    useIsUnfinished(true)
    return null
  }
  await start({
    Flow: screenOf(() => <Stack />),
    Bill: { load: screenOf(Bill), in: 'Flow' },
  })
  for (const _ of ['first', 'second']) {
    act(() => rootNavigation.navigate('Bill'))
    await settle()
    // Nothing may close it, since it holds work.
    act(() => rootNavigation.navigate('Dashboard'))
    await settle()
    expect(inFront()).toBe('Bill')
    act(() => rootNavigation.goBack())
    await settle()
  }
})

test('what fails after its sheet was closed is told, though its page is in front', async () => {
  let fail: (reason: Error) => void = () => {}
  function Sheet() {
    const { guard } = useSendGuard()
    return <Button onPress={() => guard(() => new Promise((_, reject) => (fail = reject)))}>Send</Button>
  }
  function Page() {
    const [isOpen, setIsOpen] = useState(true)
    return (
      <>
        {isOpen && <Sheet />}
        <Button onPress={() => setIsOpen(false)}>Close</Button>
      </>
    )
  }
  await start({ Page: screenOf(Page) })
  act(() => rootNavigation.navigate('Page'))
  fireEvent.press(await screen.findByText('Send'))
  fireEvent.press(screen.getByText('Close'))
  await act(async () => fail(new NetworkError()))
  await screen.findByText('Try again')
})

test.each([true, false])(
  'a page that can’t be left keeps its flow from being swiped away (otherwise possible: %s)',
  async (gestureEnabled) => {
    await start({
      Flow: { load: screenOf(() => <Stack />), options: { gestureEnabled } },
      Order: { load: screenSaying('Order'), in: 'Flow' },
      Question: { load: screenOf(StayHere), in: 'Flow' },
    })
    const canSwipeFlow = () =>
      screen.UNSAFE_root.findAll(({ props }: { props: { screenId?: string } }) =>
        props.screenId?.startsWith('Flow-'),
      )[0]?.props.gestureEnabled

    act(() => rootNavigation.navigate('Order'))
    await settle()
    expect(canSwipeFlow()).toBe(gestureEnabled)
    act(() => rootNavigation.navigate('Question'))
    await settle()
    expect(canSwipeFlow()).toBe(false)
    act(() => rootNavigation.goBack())
    await settle()
    expect(canSwipeFlow()).toBe(gestureEnabled)
  },
)
