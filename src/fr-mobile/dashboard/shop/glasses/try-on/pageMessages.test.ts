import { Logger } from '@/foundation/logger'
import { handleMessageFromWebview, readPageMessage } from './pageMessages'

const levels = ['debug', 'info', 'warn', 'error'] as const
const FACE = 'data:image/jpeg;base64,/9j/face'

const message = (type: unknown, data?: unknown) => JSON.stringify({ type, data })

test.each([
  [message('vto-authorization', { status: 'denied' }), ['denied'], ['debug']],
  [message('vto-authorization', { status: 'granted' }), [], ['debug']],
  [message('vto-detection', { status: 'started', face: FACE }), ['detecting true'], []],
  [message('vto-detection', { status: 'stopped', face: FACE }), ['detecting false'], []],
  [message('vto-loading', { isLoading: true }), ['loading true'], []],
  [message('vto-loading', { isLoading: false }), ['loading false'], []],
  [message('vto-widget', { status: 'ready' }), [], ['debug']],
  [message('wv-console', { timestamp: 1, message: 'hello' }), [], ['debug']],
  [message('vto-snapshot', { face: FACE }), [], ['warn']],
  [message(FACE.repeat(9)), [], ['warn']],
  [message({ face: FACE }), [], ['warn']],
  [FACE, [], ['warn']],
  ['null', [], ['warn']],
  ['[{"type":"vto-authorization"}]', [], ['warn']],
])('%.60s tells %j and is logged as %j', (text, expected, logged) => {
  const told: string[] = []
  const lines = levels.map((level) => jest.spyOn(Logger, level).mockClear().mockReturnValue())
  const read = readPageMessage(text)
  if (read)
    handleMessageFromWebview(read, {
      onDenied: () => told.push('denied'),
      onDetectionChange: (isRunning) => told.push(`detecting ${isRunning}`),
      onFrameLoading: (isLoading) => told.push(`loading ${isLoading}`),
    })
  expect(told).toEqual(expected)
  expect(levels.filter((_, index) => lines[index]?.mock.calls.length)).toEqual(logged)
  expect(JSON.stringify(lines.map(({ mock }) => mock.calls))).not.toContain('/9j/face')
})
