/*
 * Replaces the web view with a component that draws nothing and records its props. The tests then
 * act as the native side: they call the handlers that `WebPage` handed over, and check what it
 * posts, passes on or gives to `links.open`.
 */
import { act, render } from '@testing-library/react-native'
import { useImperativeHandle, type Ref } from 'react'
import { Platform } from 'react-native'
import type { WebViewProps } from 'react-native-webview'
import { links } from './links'
import { WebPage } from './WebPage'

const mockPost = jest.fn()
const mockDrawn = jest.fn()
function MockView(props: WebViewProps & { ref: Ref<object> }) {
  mockDrawn(props)
  useImperativeHandle(props.ref, () => ({ postMessage: mockPost }))
  return null
}
jest.mock('react-native-webview', () => ({
  __esModule: true,
  get default() {
    return MockView
  },
}))

const view = () => mockDrawn.mock.lastCall?.[0] as WebViewProps
const OWN = 'https://web.test/eyewear/vto.html?r=1'
/**
 * Loading sets state, and `act` lets the effect that posts the message run before the next line.
 */
const fire = (name: 'onLoad' | 'onMessage', nativeEvent: object) =>
  act(() => view()[name]?.({ nativeEvent } as never))

test('messages pass between the app and pages of that site alone', () => {
  const onMessage = jest.fn()
  const page = (message: string) => <WebPage uri={OWN} label="" message={message} onMessage={onMessage} />
  const { rerender } = render(page('first'))
  expect(mockPost).not.toHaveBeenCalled()

  // The load sends "first" and the change sends "second". The next page of the site gets "second"
  // again, since each load is told anew. The last address only begins like the site: its origin
  // differs, so neither "second" nor "third" goes out.
  fire('onLoad', { url: OWN })
  rerender(page('second'))
  fire('onLoad', { url: 'https://web.test/other' })
  fire('onLoad', { url: 'https://web.test.evil.test/' })
  rerender(page('third'))
  expect(mockPost.mock.calls.flat()).toEqual(['first', 'second', 'second'])

  // Android tells the origin alone, and "null" for a page without one.
  for (const url of [
    'https://web.test',
    OWN,
    'https://evil.test/?https://web.test',
    'http://web.test',
    'null',
    '',
  ])
    fire('onMessage', { url, data: url })
  // Whole origins are compared, so another scheme or the site's name inside a query doesn't pass.
  // "null" and the empty text can't be parsed and have no origin at all.
  expect(onMessage.mock.calls.flat()).toEqual(['https://web.test', OWN])
})

test('only a page that may film gets the camera, and no other site takes its place', () => {
  const open = jest.spyOn(links, 'open').mockResolvedValue(true)
  const { rerender } = render(<WebPage uri={OWN} label="" />)
  expect(view().mediaCapturePermissionGrantType).toBe('deny')

  rerender(<WebPage uri={OWN} label="" mayFilm />)
  expect(view().mediaCapturePermissionGrantType).toBe('grantIfSameHostElseDeny')
  // Without `isTopFrame`, as on Android, a request counts as one for the page itself.
  const loads = (url: string, isTopFrame?: boolean) =>
    view().onShouldStartLoadWithRequest?.({ url, isTopFrame } as never)
  // The third address is of another site, but loads as a part within the page.
  expect([loads(OWN, true), loads('https://web.test/a'), loads('https://help.test/', false)]).toEqual([
    true,
    true,
    true,
  ])
  // Refused in the page, both go to `links.open` instead.
  expect([loads('https://help.test/'), loads('tel:112', true)]).toEqual([false, false])
  expect(open.mock.calls.flat()).toEqual(['https://help.test/', 'tel:112'])
})

test('on Android, a link that asks for a window of its own opens outside the page', () => {
  // Has to come before the render, which reads the platform to decide whether `onOpenWindow` is
  // passed.
  jest.replaceProperty(Platform, 'OS', 'android')
  const open = jest.spyOn(links, 'open').mockResolvedValue(true)
  render(<WebPage uri={OWN} label="" />)
  view().onOpenWindow?.({ nativeEvent: { targetUrl: 'https://terms.test/' } } as never)
  expect(open).toHaveBeenLastCalledWith('https://terms.test/')
})
