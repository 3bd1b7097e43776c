import { waitFor } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { useCoverageContentQuery } from './coverage'

const server = withLocalServer()
const asked = () => server.requests.filter((request) => request.includes('coverage_content')).length

test('what the cover includes is asked for again once a new day may have changed it', async () => {
  const evening = new Date(2031, 5, 30, 22).getTime()
  const now = jest.spyOn(Date, 'now').mockReturnValue(evening)
  const { result, sdk } = renderApiHook(server, () => useCoverageContentQuery('es'), { as: 6101 })
  await waitFor(() => expect(result.current.data).toBeDefined())

  const open = () => renderApiHook(server, () => useCoverageContentQuery('es'), sdk).result
  now.mockReturnValue(evening + 3_600_000)
  open()
  expect(asked()).toBe(1)
  now.mockReturnValue(evening + 9 * 3_600_000)
  const next = open()
  await waitFor(() => expect(next.current.isFetching).toBe(false))
  expect(asked()).toBe(2)
})
