import { act, render } from '@testing-library/react-native'
import { useState } from 'react'
import { PdfView } from './PdfView'

interface Kit {
  scale: number
  onScaleChanged(scale: number): void
}
const mockDrawn = jest.fn()
jest.mock('react-native-pdf', () => ({
  __esModule: true,
  default: (props: Kit) => {
    mockDrawn(props)
    return null
  },
}))

test('the PDF kit gets each zoom that a button asks for, and none that a pinch has told', async () => {
  let press: (zoom: number) => void
  function Paper() {
    const [zoom, setZoom] = useState(1)
    press = setZoom
    return <PdfView {...{ zoom, onZoom: setZoom, onLoad() {}, onError() {} }} uri="file:///a.pdf" label="" />
  }
  render(<Paper />)
  await act(async () => {})
  const kit = (): Kit => mockDrawn.mock.lastCall?.[0]
  const steps: [by: 'pinch' | 'button', zoom: number, scale: number][] = [
    ['pinch', 1.2, 0],
    ['pinch', 1.4, 0],
    ['button', 1, 1],
    ['button', 1.4, 1.4],
    ['pinch', 5, 0],
    ['button', 3.5, 3.5],
  ]
  for (const [by, zoom, scale] of steps) {
    act(() => (by === 'pinch' ? kit().onScaleChanged(zoom) : press(zoom)))
    expect([by, zoom, kit().scale]).toEqual([by, zoom, scale])
  }
})
