/** @jest-environment jsdom */
import { act, createRef, type RefObject } from 'react'
import type { View } from 'react-native'
import { createRoot } from 'react-dom/client'
import { useFocusOnArrival } from './useFocusOnArrival.web'

const screen = createRef<HTMLElement>()

function Page({ isLoaded }: { isLoaded?: boolean }) {
  useFocusOnArrival(screen as unknown as RefObject<View | null>, true)
  return (
    <main ref={screen}>
      {isLoaded ? <div>Your glasses</div> : <h1>Your glasses</h1>}
      {isLoaded && <h1>Your new glasses</h1>}
    </main>
  )
}

test('the focus goes on from the title of the bar to that of the content, which comes later', async () => {
  const root = createRoot(document.body.appendChild(document.createElement('div')))
  await act(async () => root.render(<Page />))
  expect(document.activeElement?.textContent).toBe('Your glasses')
  await act(async () => root.render(<Page isLoaded />))
  expect(document.activeElement?.textContent).toBe('Your new glasses')
  await act(async () => root.unmount())
})
