import { waitFor } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { useReachability } from './useReachability'

const server = withLocalServer()

test('the host answers for its API', async () => {
  const { result } = renderApiHook(server, useReachability)
  await waitFor(() => expect(result.current).toBe('reachable'))
})
