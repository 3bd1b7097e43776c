import { act } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { ApiError, NetworkError, UnconfirmedError } from './errors'
import { mutation, type IfLost } from './mutation'

const server = withLocalServer()

const [lost, slow] = [new NetworkError(), new NetworkError({ timedOut: true })]
const [gateway, refused] = [new ApiError(502), new ApiError(400)]

test.each<[IfLost, unknown[], unknown, number]>([
  ['again', [lost], 'done', 2],
  ['again', [gateway], 'done', 2],
  ['again', [lost, lost], lost, 2],
  ['again', [refused], refused, 1],
  ['again', [slow], slow, 1],
  ['settled', [lost], lost, 1],
  ['unknown', [lost], new UnconfirmedError(), 1],
  ['unknown', [gateway], new UnconfirmedError(), 1],
  ['unknown', [refused], refused, 1],
])(
  'a write that is "%s", and fails with %j, ends as %s after %i tries',
  async (ifLost, failures, end, tries) => {
    const send = jest.fn(async () => 'done')
    for (const failure of failures) send.mockRejectedValueOnce(failure as never)
    const { result } = renderApiHook(server, mutation({ ifLost, send }))
    const outcome = await act(() => result.current.mutateAsync().catch((error: unknown) => error))
    expect([outcome, send.mock.calls.length]).toEqual([end, tries])
  },
)
