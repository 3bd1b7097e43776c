import { deleteOnce } from './deleteOnce'
import { ApiError, NetworkError } from './errors'

const [lost, gone, refused] = [new NetworkError(), new ApiError(404), new ApiError(400)]

test.each([
  ['whose answer is lost is found done', [lost, gone], 'done', 2],
  ['whose answer a gateway has lost is found done', [new ApiError(502), gone], 'done', 2],
  ['of what an earlier try has deleted is done', [gone], 'done', 1],
  ['that is refused fails', [refused], refused, 1],
  ['without a network fails', [lost, lost], lost, 2],
])('a deletion %s', async (_, failures, outcome, requests) => {
  const del = jest.fn()
  for (const failure of failures) del.mockRejectedValueOnce(failure)
  const result = await deleteOnce({ api: { del } } as never, '/documents/1').then(
    () => 'done',
    (error: unknown) => error,
  )
  expect([result, del.mock.calls.length]).toEqual([outcome, requests])
})
