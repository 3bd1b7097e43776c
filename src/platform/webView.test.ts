import { Linking } from 'react-native'
import { linkInbox } from './linkInbox'
import { webViewProps } from './webView'

type Request = Parameters<typeof webViewProps.onShouldStartLoadWithRequest>[0]

test.each([
  ['https://agency.test/', 'the page', true, [], []],
  ['kivomobile://paid?token=1', 'the app itself', false, ['kivomobile://paid?token=1'], []],
  ['tel:112', 'the system', false, [], ['tel:112']],
  ['intent://x#Intent;end', 'nothing', false, [], []],
])('%s in a web page is opened by %s', async (url, _, isPage, inApp, inSystem) => {
  const received: string[] = []
  const stop = linkInbox.listen(({ uri }) => received.push(uri))
  const openURL = jest.mocked(Linking.openURL).mockClear()
  expect(webViewProps.onShouldStartLoadWithRequest({ url } as Request)).toBe(isPage)
  expect([received, openURL.mock.calls.flat()]).toEqual([inApp, inSystem])
  stop()
})
