import { act, waitFor } from '@testing-library/react-native'
import { renderApiHook } from './api'
import type { withLocalServer } from './server'

interface Read {
  isSuccess: boolean
  error: unknown
}
interface Write {
  mutateAsync: (variables: never) => Promise<unknown>
}

/** A service that is read: `[hook]`. One that writes: `[hook, variables]`. */
type Row = [useService: () => Read | Read[] | Write, variables?: unknown]

/** Runs each service without a screen once, as that member. The strict local server must accept what it sends. */
export function runServices(
  server: ReturnType<typeof withLocalServer>,
  as: number,
  services: Record<string, Row>,
) {
  test.each(Object.entries(services))('%s is accepted', async (_, [useService, variables]) => {
    const { result } = renderApiHook(server, useService, { as })
    if ('mutateAsync' in result.current) {
      const { mutateAsync } = result.current
      await act(() => mutateAsync(variables as never))
      return
    }
    await waitFor(() => {
      for (const { error, isSuccess } of [result.current as Read | Read[]].flat()) {
        expect({ error, isSuccess }).toEqual({ error: null, isSuccess: true })
      }
    })
  })
}
