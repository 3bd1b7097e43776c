import { waitFor } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { useAllStandaloneExerciseCategories, useStandaloneVideo } from './exercises'
import { usePreventionArticle } from './prevention'
import { useSpaces } from './spaces'

const server = withLocalServer()

test('hm', async () => {
  const { result } = renderApiHook(server, () => [
    useSpaces({}),
    useAllStandaloneExerciseCategories({}),
    useStandaloneVideo({ id: 'v-1' }),
    usePreventionArticle({ id: 'a-1' }),
  ])
  await waitFor(() => expect(result.current.every((one) => !one.isPending)).toBe(true))
  for (const one of result.current) if (one.error) console.log(one.error)
  console.log(
    JSON.stringify(
      result.current.map((one) => one.data),
      null,
      1,
    ).slice(0, 3000),
  )
})
