import { act, waitFor } from '@testing-library/react-native'
import type { ApiSdk } from '@/api-sdk/core'
import { renderApiHook } from './api'
import type { withLocalServer } from './server'

interface Row {
  use: () => { mutate: (variables: never) => void }
  /** The variables, or a function that prepares them. */
  sent: object | ((sdk: ApiSdk) => Promise<object>)
  /** "POST /contracts": the request whose answer is lost. */
  request: string
  /** A path, and what the server then answers there. In a list, each entry counts. */
  held: [path: string, answer: object]
}

/** Each write reaches the server, which answers in vain: it counts as made, and is made once. */
export function loseAnswers(
  server: ReturnType<typeof withLocalServer>,
  as: number,
  rows: Record<string, Row>,
) {
  test.each(Object.entries(rows))('%s, once, though the answer is lost', async (_, row) => {
    const { result, sdk } = renderApiHook(server, row.use, { as })
    const sent = typeof row.sent === 'function' ? await row.sent(sdk) : row.sent
    const [method, path = ''] = row.request.split(' ')
    server.fault({ method, path, cut: 'after', times: 1 })
    act(() => result.current.mutate(sent as never))
    await waitFor(() => expect(result.current).toMatchObject({ isSuccess: true }))
    expect(server.requests.filter((request) => request === row.request)).toHaveLength(1)
    expect(await sdk.camelCaseApi.get(row.held[0])).toMatchObject(row.held[1])
  })
}
