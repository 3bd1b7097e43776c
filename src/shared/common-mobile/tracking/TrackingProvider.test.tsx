import { render, renderHook } from '@testing-library/react-native'
import { memo, type ReactNode } from 'react'
import { TrackingProvider, useTracking, type TrackEvent } from './TrackingProvider'

test('an event carries the latest data of all scopes, the innermost winning, and nothing renders again for it', () => {
  const dispatch = jest.fn()
  const renders: TrackEvent[] = []
  const Child = memo(() => void renders.push(useTracking().trackEvent))
  const tree = (screen: string) => (
    <TrackingProvider dispatch={dispatch} data={() => ({ screen, category: 'app', content: 'outer' })}>
      <TrackingProvider data={{ category: 'shop', content: 'inner' }}>
        <Child />
      </TrackingProvider>
    </TrackingProvider>
  )
  render(tree('Home')).rerender(tree('Cart'))
  renders[0]?.({ name: 'button_clicked', properties: { content: 'own' } })

  expect(renders).toHaveLength(1)
  expect(dispatch.mock.calls).toEqual([
    [{ name: 'button_clicked', properties: { screen: 'Cart', category: 'shop', content: 'own' } }],
  ])
})

test('the anonymous channel gets an event once, however deep the scopes are', () => {
  const anonymous = jest.fn()
  const wrapper = ({ children }: { children: ReactNode }) => (
    <TrackingProvider dispatchAnonymous={anonymous} enableAnonymousTracking>
      <TrackingProvider>{children}</TrackingProvider>
    </TrackingProvider>
  )
  renderHook(useTracking, { wrapper }).result.current.trackEvent({ name: 'link_clicked' })
  expect(anonymous).toHaveBeenCalledTimes(1)
})
