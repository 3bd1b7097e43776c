import { act, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, screenSaying, testApp } from '@test/testApp'
import { TextCamera } from '@/platform/TextCamera'
import { textRecognition } from '@/platform/textRecognition'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { SSNScan } from './SSNScan'

jest.mock('@/platform/camera', () => ({ requestCameraPermission: async () => 'granted' }))

withLocalServer()
const at = (text: string, y: number) => ({ text, frame: { x: 0, y, width: 200, height: 20 } })
const card = [at('INÈS', 50), at('FAURE', 80), at('2 91 02 75 056 789 97', 110)]

test('the camera hands a card over once, and again to whoever comes back', async () => {
  const onScanSuccess = jest.fn(() => rootNavigation.navigate('Result'))
  const Landing = screenOf(() => (
    <SSNScan reader={textRecognition!} onScanSuccess={onScanSuccess} onUnavailable={() => {}} />
  ))
  const routes = { Landing: { load: Landing }, Result: screenSaying('Result') }
  await renderApp(testApp([], { features: [{ when: 'signedOut', routes }] }))

  for (const visit of [1, 2]) {
    await waitFor(() => expect(TextCamera).toHaveBeenCalled())
    const { onBlocks } = jest.mocked(TextCamera).mock.lastCall![0]
    act(() => {
      for (let frame = 0; frame < 12; frame++) onBlocks(card)
    })
    await screen.findByText('Result')
    expect(onScanSuccess).toHaveBeenCalledTimes(visit)
    jest.mocked(TextCamera).mockClear()
    act(() => rootNavigation.goBack())
  }
})
